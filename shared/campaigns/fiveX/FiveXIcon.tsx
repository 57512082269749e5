/*
 * Draws a card with the category's icon, its name, a pill with a coin and the points, and the text
 * about its rank. The number comes from `points` and not from `item`, so the parent chooses which
 * of the item's amounts the card shows. `accessible` on the outer view makes screen readers treat
 * the card as one element.
 */
import { StyleSheet, View } from 'react-native';
import { CategoryIcon } from '../../../ui/categories/CategoryIcon';
import { Coin } from '../../../ui/money/Coin';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { PointsText } from '../../rewards/points/PointsText';
import { FiveXLogo } from './FiveXLogo';
import type { TopCategory } from './format5xData';

/** Shows one of the customer's two top spending categories, which earn 5 times the reward points. */
export const FiveXIcon = ({ item, points }: { item: TopCategory; points: number }) => (
  <View style={styles.card} accessible>
    <View>
      <CategoryIcon category={item.category} isSquare />
      <View style={styles.badge}>
        <FiveXLogo size={28} />
      </View>
    </View>
    <VynText fontStyle="medium" numberOfLines={1}>
      {item.category}
    </VynText>
    <View style={styles.points}>
      <Coin />
      <PointsText points={points} size="xs" fontStyle="bold" numberOfLines={1} adjustsFontSizeToFit />
    </View>
    <VynText size="xxs" color={THEME.text_body_main}>
      {item.topText}
    </VynText>
  </View>
);

/**
 * At 48% each, two cards fit side by side and leave 4% of the row between them. The negative
 * offsets let the badge hang over the icon's lower right corner. `maxWidth` keeps the pill inside
 * the card, which gives long numbers a limit to shrink to.
 */
const styles = StyleSheet.create({
  card: {
    ...PANEL_STYLE,
    width: '48%',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    padding: DIMENSIONS.SPACING.sm,
  },
  badge: { position: 'absolute', right: -14, bottom: -6 },
  points: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: 16,
    backgroundColor: THEME.bg_primary_background,
  },
});
