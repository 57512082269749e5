/*
 * Sorts the categories of one month by points and shows them as tiles, at first no more than
 * `FEW`. `QueryContent` gets the error state, the retry and the placeholder. The text about having
 * no points needs a summary without categories, so it doesn't appear while the summary is missing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { categoriesIn } from '../../../shared/rewards/points/summaries';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { CategoryTile } from './CategoryTile';

interface PointsSummaryProps {
  /** Untyped response of the backend with the points of the selected month. */
  summary: unknown;
  hasFailed: boolean;
  onRetry: () => void;
}

/**
 * With six categories all are shown and there is no button. With seven, six are shown and the
 * button reveals the last.
 */
const FEW = 6;

/** Shows the reward points of a month by spending category. The category with the most points comes first. */
export function PointsSummary({ summary, hasFailed, onRetry }: PointsSummaryProps) {
  // `NewRewards` uses the selected month as `key`, so choosing another month collapses the list
  // again.
  const [showAllCategories, setShowAllCategories] = useState(false);
  // A category without `rewardPoints` counts as 0: 50, undefined and 120 become 120, 50 and
  // undefined. `sort` reorders the array in place, so `categoriesIn` has to return one that may be
  // changed.
  const categories = categoriesIn(summary).sort((a, b) => (b.rewardPoints ?? 0) - (a.rewardPoints ?? 0));
  const shown = showAllCategories ? categories : categories.slice(0, FEW);
  return (
    <QueryContent
      what="your points"
      hasFailed={hasFailed}
      onRetry={onRetry}
      placeholder={<Skeleton style={styles.placeholder} />}
    >
      {summary ? (
        <View style={styles.section}>
          {categories.length === 0 && (
            <VynText color={THEME.text_body_main}>You have no points from purchases for this month.</VynText>
          )}
          <View style={styles.tiles}>
            {shown.map((item, place) => (
              <CategoryTile key={item.category ?? place} item={item} place={place} />
            ))}
          </View>
          {categories.length > FEW && (
            <UnderlineButton
              text={showAllCategories ? 'Show fewer categories' : 'Show all categories'}
              onPress={() => setShowAllCategories(!showAllCategories)}
            />
          )}
        </View>
      ) : null}
    </QueryContent>
  );
}

const styles = StyleSheet.create({
  placeholder: { width: DIMENSIONS.CONTAINER_WIDTH, height: 220, alignSelf: 'center', borderRadius: 20 },
  section: { alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  tiles: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: '5%',
    rowGap: DIMENSIONS.SPACING.r,
  },
});
