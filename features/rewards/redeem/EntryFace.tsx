import { StyleSheet, View } from 'react-native';
import { pointsFor } from '../../../shared/rewards/points/spendPoints';
import { CategoryIcon } from '../../../ui/categories/CategoryIcon';
import { Icon } from '../../../ui/icons/Icon';
import { Coin } from '../../../ui/money/Coin';
import { getMoney } from '../../../ui/money/getMoney';
import { SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Entry } from './entries';

/** Shortens multiples of 100 from 1,000 points: 1500 → "1.5k". Other numbers are written in full: 1510 → "1,510". */
export const shortPoints = (points: number) =>
  points >= 1000 && points % 100 === 0 ? `${points / 1000}k` : getMoney(points, true, true);

/** Round icon for something that the customer can pay with reward points: an amount of the bill, or a purchase. */
export const EntryFace = ({ entry, size }: { entry: Entry; size: number }) => (
  <View style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }]}>
    {entry.kind === 'points' && (
      <>
        <Coin size={size * 0.32} />
        <VynText fontStyle="bold">{shortPoints(pointsFor(entry.amount))}</VynText>
      </>
    )}
    {entry.kind === 'locked' && <Icon name="lock" size={size * 0.4} color={THEME.text_gray} />}
    {entry.kind === 'transaction' && (
      <CategoryIcon
        category={entry.category ?? 'Other'}
        merchantLogo={entry.merchantLogo}
        imageSizeType="big"
        borderWidth={entry.isPending ? 1 : 3}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_2,
  },
});
