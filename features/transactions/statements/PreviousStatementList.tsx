/*
 * Lists the previous statements of the summary in the route parameters. It passes no
 * productDetails, so the statements opened from here are downloaded as those of the current card.
 */
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { RepaymentPage } from '../../../shared/repayment/RepaymentPage';
import { Redirect } from '../../../ui/Redirect';
import { PreviousStatements } from './PreviousStatements';

export default function PreviousStatementList() {
  const navigation = useNavigation();
  const summary = useParams('PreviousStatementList')?.billSummary;
  useFocusEffect(() => EventLogger.pageEvent({ pageName: 'BillingDetails' }));
  // Must follow the hooks above, which React needs to run on each render, even on one that
  // redirects.
  if (!summary) return <Redirect to="QuorvelStatement" />;
  return (
    <RepaymentPage title="Previous Statement">
      <PreviousStatements statements={summary.previousStatements} navigation={navigation} />
    </RepaymentPage>
  );
}
