import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { Coin } from '../../../ui/money/Coin';
import { getMoney } from '../../../ui/money/getMoney';
import { SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { kindOf, type Prize } from './Prize';
import { PrizePicture } from './PrizePicture';

/** Shows a prize in large format: the number of points, or the prize's picture. */
export function HeaderImage({ prize }: { prize: Prize }): ReactElement | null {
  const { rewards, imageUrl } = prize;
  switch (kindOf(prize).shows) {
    case 'points': {
      const number = rewards === undefined ? '' : getMoney(rewards, true, true);
      return (
        <View style={styles.points}>
          <Coin size={64} />
          <VynText fontStyle="bold" color="white" numberOfLines={1} style={{ fontSize: sizeFor(number) }}>
            {number}
          </VynText>
        </View>
      );
    }
    case 'thing':
      return (
        <View style={styles.picture}>
          <PrizePicture url={imageUrl} width="100%" height="100%" />
        </View>
      );
    case null:
      return null;
  }
}

/** Returns a smaller font size for long numbers, so that lakhs of points fit beside the coin icon. */
const sizeFor = (number: string) => Math.min(60, (SCREEN_WIDTH - 120) / (0.6 * number.length));

const styles = StyleSheet.create({
  points: { height: 128, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  picture: { width: 160, height: 160, borderRadius: 10, overflow: 'hidden' },
});
