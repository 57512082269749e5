import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { numberWithCommas } from '../../../core/helpers/money';
import { Coin } from '../../../ui/money/Coin';
import { VynText } from '../../../ui/VynText';
import { BonanzaBanner } from './BonanzaBanner';

/** Shows how many points the customer has won at the Christmas festival. Used after the points have been credited. */
export const BonanzaEarningsBanner = memo(function BonanzaEarningsBanner({ points }: { points: number }) {
  return (
    <BonanzaBanner title="Congratulations" text="Your Christmas Bonanza Earnings">
      <View style={styles.points}>
        <Coin size={20} />
        <VynText fontStyle="bold" color="white">
          {`${numberWithCommas(points)} Points credited`}
        </VynText>
      </View>
    </BonanzaBanner>
  );
});

const styles = StyleSheet.create({ points: { flexDirection: 'row', alignItems: 'center', gap: 6 } });
