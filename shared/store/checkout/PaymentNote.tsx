import { StyleSheet, View } from 'react-native';
import { Coin } from '../../../ui/money/Coin';
import { getMoney } from '../../../ui/money/getMoney';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Way } from './useCheckout';

interface PaymentNoteProps {
  way: Way;
  /** That the purchase brings. */
  earned?: number;
}

/** What follows from the way to pay. */
export const PaymentNote = ({ way, earned = 0 }: PaymentNoteProps) => (
  <View style={styles.column}>
    {way === 'emi' && (
      <VynText size="xxs" textAlign="left" color={THEME.text_body_main}>
        Your spend will auto convert to an EMI within 2-3 days of transaction.
      </VynText>
    )}
    {earned > 0 && (
      <View style={styles.line}>
        <VynText size="xxs">You will be earning</VynText>
        <VynText size="xxs" fontStyle="bold">
          (
        </VynText>
        <Coin size={12} />
        <VynText size="xxs" fontStyle="bold">
          {`${getMoney(earned, false, true)})`}
        </VynText>
        <VynText size="xxs">bonus points on this purchase.</VynText>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', gap: DIMENSIONS.SPACING.xs },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 3 },
});
