/*
 * Draws one category with its picture, points and name, plus a rank for the leading ones. The tile
 * doesn't compare categories: the rank follows from `place` alone, so the caller has to pass them
 * in ranking order.
 */
import { StyleSheet, View } from 'react-native';
import { PointsText } from '../../../shared/rewards/points/PointsText';
import type { CategoryPointDetail } from '../../../shared/rewards/points/summaries';
import { CategoryIcon } from '../../../ui/categories/CategoryIcon';
import { Image } from '../../../ui/Image';
import { Coin } from '../../../ui/money/Coin';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface CategoryTileProps {
  item: CategoryPointDetail;
  /** Position of the category in the list, starting at 0. */
  place: number;
}

/**
 * Exclusive limit for `place`, which starts at 0: places 0 to 12 carry the numbers 1 to 13, and
 * place 13 carries none.
 */
const RANKS = 13;

/**
 * Prefers the linked icon and otherwise draws one for the category. The first three ranks are
 * gold: place 2 shows a gold 3, while place 3 shows a 4 in the line colour.
 */
export function CategoryTile({ item: { category, iconLink, rewardPoints }, place }: CategoryTileProps) {
  // Missing points count as 0. Both 0 and a negative sum such as -20 turn the picture grey and
  // hide the rank, but only the negative sum also changes the colour of the points.
  const hasPoints = (rewardPoints ?? 0) > 0;
  return (
    <View style={styles.tile} accessible>
      <View style={[styles.picture, !hasPoints && styles.grey]}>
        {iconLink ? (
          <Image source={iconLink} contentFit="contain" style={styles.icon} />
        ) : (
          <CategoryIcon category={category} imageSizeType="big" />
        )}
      </View>
      {hasPoints && place < RANKS && (
        <View style={[styles.rank, place < 3 && styles.top]}>
          <VynText size="xxxs" fontStyle="bold">
            {place + 1}
          </VynText>
        </View>
      )}
      <View style={styles.pill}>
        <Coin size={14} />
        <PointsText
          points={rewardPoints}
          size="xxs"
          fontStyle="bold"
          color={(rewardPoints ?? 0) < 0 ? THEME.state_failed : 'black'}
          numberOfLines={1}
          adjustsFontSizeToFit
        />
      </View>
      <VynText size="xxs" fontStyle="medium" numberOfLines={1}>
        {category ?? '*******'}
      </VynText>
    </View>
  );
}

/**
 * Three tiles of 30% fit side by side and leave 10% for the space between them. The rank is
 * positioned absolutely, so tiles with and without one have the same layout. The negative margin
 * pulls the pill up towards the picture, against the gap of the column.
 */
const styles = StyleSheet.create({
  tile: { width: '30%', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  picture: {
    width: 72,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 36,
    backgroundColor: THEME.bg_white,
  },
  grey: { filter: 'grayscale(1)', opacity: 0.6 },
  icon: { width: 48, height: 48 },
  rank: {
    position: 'absolute',
    top: 0,
    right: 8,
    minWidth: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    backgroundColor: palette.line,
  },
  top: { backgroundColor: palette.gold },
  pill: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    marginTop: -12,
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: 2,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: THEME.rewards_yellow,
    backgroundColor: THEME.bg_white,
  },
});
