/*
 * Draws a header and the first `listSize` categories of a month, each with a rank badge and its
 * progress.
 */
import { StyleSheet, View } from 'react-native';
import { CategoryProgress } from '../../../../shared/campaigns/fiveX/CategoryProgress';
import type { FiveXRewardSummary } from '../../../../shared/campaigns/fiveX/fiveXMonth';
import { RankBadge } from '../../../../shared/campaigns/fiveX/RankBadge';
import { FiveXHeader } from './FiveXHeader';

interface RewardCategoryWiseListProps {
  /**
   * `categoryPointDetails` must already be sorted with the best category first. Nothing is sorted
   * here: the position in the list becomes the rank, so places 0, 1 and 2 get ranks 1, 2 and 3,
   * and only the first two count as top.
   */
  rewardData: FiveXRewardSummary;
  /**
   * An upper limit. A month with fewer categories shows fewer rows, without placeholders.
   */
  listSize: number;
  onCapPress: () => void;
}

/** Shows the spending categories in which the customer has earned the most points in a month. */
export const RewardCategoryWiseList = ({ rewardData, listSize, onCapPress }: RewardCategoryWiseListProps) => (
  <View style={styles.list}>
    <FiveXHeader summary={rewardData} />
    {rewardData.categoryPointDetails.slice(0, listSize).map((data, place) => (
      <View key={data.category ?? place} style={styles.row}>
        <RankBadge
          state={
            rewardData.bonusUnlocked ? 'unlocked' : data.totalTxnAmount > 0 ? 'assigned' : 'not_assigned'
          }
          isTop={place < 2}
          rank={place + 1}
        />
        <CategoryProgress data={data} onCapPress={onCapPress} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 18 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
});
