/*
 * Renders the legal notices held by the shared `legalNotices` query. Each run of the focus effect
 * logs a page view and refetches, while `useData` supplies the data and the failure flag for the
 * page.
 */
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { RepaymentPage } from '../../../shared/repayment/RepaymentPage';
import { ListError } from '../../../ui/placeholders/ListError';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { legalNotices } from './legalNotices';
import { NoticeGroups } from './NoticeGroups';

/** Lists all legal notices about overdue bills. */
export default function LRNScreen() {
  const { data: notices, hasFailed } = legalNotices.useData();
  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName: 'Legal_Notice' });
    // The rejection is dropped because `hasFailed` already drives the error display. Without the
    // catch it would be an unhandled rejection.
    legalNotices.fetch().catch(() => {});
  });
  // Missing data renders no content, whereas an empty list of groups shows the "no legal notices"
  // message.
  return (
    <RepaymentPage title="Legal Documents">
      <QueryContent
        what="your legal notices"
        hasFailed={hasFailed}
        onRetry={legalNotices.fetchIfNeeded}
        placeholder={<Skeleton style={{ height: 72 }} />}
      >
        {notices && (
          <>
            {notices.groups.length === 0 && <ListError header="You have no legal notices." description="" />}
            <NoticeGroups groups={notices.groups} dueId={notices.dueId} />
          </>
        )}
      </QueryContent>
    </RepaymentPage>
  );
}
