/*
 * Shows the customer's disputes in two sections, first those in progress and then the closed ones.
 * On focus it logs a page event and reloads the shared `disputes` list, and `isActive` then sorts
 * each dispute into one of the sections. The rows get the whole dispute plus `navigation`, which
 * they use to open the details page.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { disputes, isActive } from '../../../shared/transactions/disputes';
import { ListError } from '../../../ui/placeholders/ListError';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { ActiveDisputeRow } from './ActiveDisputeRow';
import { ClosedDisputeRow } from './ClosedDisputeRow';

export default function DisputeList() {
  const navigation = useNavigation();
  const { data, hasFailed } = disputes.useData();
  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName: 'DisputeList' });
    // Without this step, `fetchIfNeeded` could keep a cached list in which a dispute still has its
    // old status.
    disputes.invalidate();
    disputes.fetchIfNeeded();
  });

  // Both lists are filtered with the same test, once plain and once negated, so a dispute is in
  // exactly one of them. The order within `data` is kept.
  const active = data?.filter(isActive) ?? [];
  const closed = data?.filter((dispute) => !isActive(dispute)) ?? [];
  // Until there is `data`, both lists are empty too, so the "no disputes" message checks `data`
  // itself and can't appear while the list is loading. A section title is left out if its section
  // is empty.
  return (
    <ScreenWithHeader navigation={navigation} title="Disputes">
      <ScrollView contentContainerStyle={styles.page}>
        <QueryContent
          isWholePage
          what="your disputes"
          hasFailed={hasFailed}
          onRetry={disputes.fetchIfNeeded}
          placeholder={<VynLoader />}
        >
          {data && (
            <>
              {data.length === 0 && (
                <ListError
                  header="You have no disputes"
                  description="If a payment is wrong or not yours, open that payment and tap Support."
                />
              )}
              {active.length > 0 && <SectionTitle title="In progress" />}
              {active.map((dispute) => (
                <ActiveDisputeRow key={dispute.disputeNumber} {...dispute} navigation={navigation} />
              ))}
              {closed.length > 0 && <SectionTitle title="Closed" />}
              {closed.map((dispute) => (
                <ClosedDisputeRow key={dispute.disputeNumber} {...dispute} navigation={navigation} />
              ))}
            </>
          )}
        </QueryContent>
      </ScrollView>
    </ScreenWithHeader>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.l },
});
