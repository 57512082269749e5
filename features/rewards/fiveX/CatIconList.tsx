import { StyleSheet, View } from 'react-native';
import type { CategorySlot } from '../../../shared/campaigns/fiveX/format5xData';
import { PointsText } from '../../../shared/rewards/points/PointsText';
import { CategoryIcon } from '../../../ui/categories/CategoryIcon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Coin } from '../../../ui/money/Coin';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface CatIconListProps {
  topCategories: readonly CategorySlot[];
  /** Shape of the category icons. If "square", the list also shows the points of each category. */
  type: 'round' | 'square';
}

/** Shows the three spending categories that unlock 5X reward points. */
export const CatIconList = ({ topCategories, type }: CatIconListProps) => (
  <View style={styles.row}>
    {topCategories.map((item, place) => (
      <CatIcon key={place} item={item} type={type} />
    ))}
  </View>
);

function CatIcon({ item, type }: { item: CategorySlot; type: CatIconListProps['type'] }) {
  const { category, isCategory, isUnlocked, actualPoints } = item;
  const look = isUnlocked
    ? { name: 'star', color: palette.ink, backgroundColor: palette.gold }
    : { name: 'schedule', color: THEME.text_gray, backgroundColor: THEME.bg_grey };
  return (
    <View accessible style={styles.slot}>
      {isCategory ? (
        <CategoryIcon category={category} isSquare={type === 'square'} />
      ) : (
        <RoundIcon size={ICON_HEIGHT} {...look} />
      )}
      <VynText size="xxs" fontStyle="medium" numberOfLines={1}>
        {category}
      </VynText>
      {isCategory && type === 'square' && (
        <View style={styles.points}>
          <Coin size={14} />
          <PointsText points={actualPoints * 5} size="xxs" fontStyle="bold" numberOfLines={1} />
        </View>
      )}
    </View>
  );
}

/** Height of the category icons, in points. `FiveXBanner` draws a progress line behind the middle of the icons. */
export const ICON_HEIGHT = 55;
const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', justifyContent: 'space-between' },
  slot: { width: '30%', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  points: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
});
