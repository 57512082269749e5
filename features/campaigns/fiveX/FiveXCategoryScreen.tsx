/*
 * Lists the spending categories of the current month with a badge and a progress display for each.
 * The summaries are fetched if needed whenever the screen gets focus, and `fiveXMonth` splits the
 * current one into the listed categories, those that don't earn 5X and those with a points cap.
 * Pressing a cap in any row opens one shared modal. A failed request replaces the list only if
 * there is no data to show, while a month without purchases has its own message.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { CategoryProgress } from '../../../shared/campaigns/fiveX/CategoryProgress';
import { ExclusiveFiveXCategoryModal } from '../../../shared/campaigns/fiveX/ExclusiveFiveXCategoryModal';
import { fiveXMonth } from '../../../shared/campaigns/fiveX/fiveXMonth';
import { RankBadge } from '../../../shared/campaigns/fiveX/RankBadge';
import { type CategoryPointDetail, rangeSummaries } from '../../../shared/rewards/points/summaries';
import { InfoNoteContainer } from '../../../ui/boxes/InfoNoteContainer';
import { ListError } from '../../../ui/placeholders/ListError';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';

/**
 * An unlocked category wins over the amount spent. Otherwise, ₹2,400 spent gives "assigned" and 0
 * gives "not_assigned".
 */
const stateOf = ({ milestoneAchieved, totalTxnAmount }: CategoryPointDetail) =>
  milestoneAchieved ? 'unlocked' : totalTxnAmount > 0 ? 'assigned' : 'not_assigned';

/** Shows how much the customer has spent in each category this month, and how much more unlocks 5X reward points. */
export default function FiveXCategoryScreen() {
  const navigation = useNavigation();
  const { data, hasFailed } = rangeSummaries.useData();
  // `void` drops the promise, so the callback returns nothing to the effect.
  useFocusEffect(() => void rangeSummaries.fetchIfNeeded());
  // Also runs while `data` is undefined. Its lists must exist even then, because the footer reads
  // `nonRewardingCategories.length` on each render, including those that show the loading state.
  const { categoryPointDetails, nonRewardingCategories, maxPointsCappedCategories } = fiveXMonth(
    data?.current,
  );
  // Kept here rather than in the rows, because the modal shows the same capped categories
  // whichever row was pressed.
  const [isOpen, setIsOpen] = useState(false);
  // The order of `categoryPointDetails` matters: the first two rows get the top badge. A category
  // without a name uses its place as its key.
  return (
    <ScreenWithHeader
      navigation={navigation}
      title="Category Tracker"
      isLoading={!data && !hasFailed}
      isError={!data && hasFailed}
      errorConfig={{ onRetryPress: rangeSummaries.fetchIfNeeded }}
    >
      <FlatList
        data={categoryPointDetails}
        keyExtractor={({ category }, place) => category ?? String(place)}
        renderItem={({ item, index }) => (
          <View style={styles.row}>
            <RankBadge state={stateOf(item)} isTop={index < 2} />
            <CategoryProgress data={item} onCapPress={() => setIsOpen(true)} />
          </View>
        )}
        ListEmptyComponent={
          <ListError
            header="You haven’t made any purchases this month"
            description="Pay with your card, and you’ll see your spending categories here."
          />
        }
        ListFooterComponent={
          nonRewardingCategories.length > 0 ? (
            <InfoNoteContainer text={`Not eligible for 5X: ${nonRewardingCategories.join(', ')}`} />
          ) : null
        }
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
      <ExclusiveFiveXCategoryModal
        isVisible={isOpen}
        close={() => setIsOpen(false)}
        maxPointsCappedCategories={maxPointsCappedCategories}
      />
    </ScreenWithHeader>
  );
}

/**
 * The list's `gap` separates the rows and also the footer from the last row.
 */
const styles = StyleSheet.create({
  list: { width: '84%', alignSelf: 'center', gap: 24, paddingVertical: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 24 },
});
