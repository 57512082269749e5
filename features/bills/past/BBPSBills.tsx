/*
 * Lists past bill payments page by page and lets the customer pay one of them again from its card.
 * `allPastBills` supplies the loaded pages and the function that fetches the next one. All rows
 * share a single `usePayAgain`, whose `pay` and `paying` go straight to the cards, so one running
 * payment disables every card in the list.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { allPastBills, type PastBill } from '../../../shared/bills/pastBills';
import { ItemSeparator } from '../../../ui/ItemSeparator';
import { PagedList } from '../../../ui/PagedList';
import { ListError } from '../../../ui/placeholders/ListError';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { BillPage } from '../BillPage';
import { startBill } from '../bbps/useBBPSStore';
import { REMINDER_HEIGHT, ReminderCard } from './ReminderCard';
import { usePayAgain } from './usePayAgain';

/** Shows all past bill payments and recharges. */
export default function BBPSBills() {
  const pages = allPastBills.useData();
  const { pay, paying } = usePayAgain();
  allPastBills.useOpen('all');
  useEffect(() => EventLogger.pageEvent({ pageName: 'BBPSBills' }), []);
  // Starts without any bill when the page gets focus. The chosen bill is started later by
  // `payAgain`, after a press on its card.
  useFocusEffect(() => startBill());

  return (
    <BillPage title="My Payments">
      <PagedList<PastBill>
        pages={pages}
        fetchNextPage={allPastBills.fetchNextPage}
        what="your payments"
        idOf={({ orderNo }) => orderNo}
        rowHeight={REMINDER_HEIGHT}
        renderItem={({ item }) => (
          <View style={{ paddingBottom: DIMENSIONS.SPACING.sm }}>
            <ReminderCard bill={item} paying={paying} onPress={pay} />
          </View>
        )}
        header={<ItemSeparator />}
        none={
          <ListError
            header="You haven’t paid any bills yet"
            description="When you pay a bill, you’ll see it here."
          />
        }
      />
    </BillPage>
  );
}
