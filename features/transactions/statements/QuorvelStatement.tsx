/*
 * Builds the statement page from shared stores that it refreshes each time the page gains focus.
 * The bill comes first, inside QueryContent, which handles loading, failure and retry. The other
 * rows wait until a summary exists or a fetch has finished, then read their own stores or the same
 * summary. OwnBill wraps the whole content, so the hooks and requests in Statement start only if
 * OwnBill renders its children.
 */
import { useState } from 'react';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { hasFeature } from '../../../shared/card/manage/eligibilities';
import { billSummary } from '../../../shared/cardBill/billSummary';
import { balanceEmiPlan } from '../../../shared/emi/balanceEmiPlan';
import { BillCardLoader } from '../../../shared/home/dashboard/bill/BillCard';
import { refreshAutoPay } from '../../../shared/repayment/autoPay/openAutoPay';
import { OwnBill } from '../../../shared/repayment/bill/OwnBill';
import { JusPayHelper } from '../../../shared/repayment/payment/JusPayHelper';
import { usePaying } from '../../../shared/repayment/payment/usePaying';
import { usePaymentSdk } from '../../../shared/repayment/payment/usePaymentSdk';
import { RepaymentPage } from '../../../shared/repayment/RepaymentPage';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { RowPanel } from '../../../ui/boxes/RowPanel';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { AutoPayTile } from './AutoPayTile';
import { CurrentBill } from './CurrentBill';
import { FdStatmentContainer } from './FdStatmentContainer';
import { getCustomerBillSummary } from './getCustomerBillSummary';
import { OldStatementContainer } from './OldStatementContainer';
import { PreviousSection } from './PreviousSection';
import { PreviousStatements } from './PreviousStatements';
import { StatementEmi } from './StatementEmi';
import { TipModal } from './TipModal';

const title = 'Statement';

/** Opens the payment SDK's own page, on which the customer deletes saved cards. */
const removeSavedCards = () =>
  usePaymentSdk.getState().run({
    start: JusPayHelper.initiate,
    prepare: JusPayHelper.cardDelete,
    follow: async () => {},
  });

/**
 * Statement page, with the current bill, Auto-Pay, EMIs and the previous statements. Customers without a bill of their
 * own, such as add-on card holders, see a message from `OwnBill` instead.
 */
const QuorvelStatement = () => (
  <OwnBill title={title}>
    <Statement />
  </OwnBill>
);
export default QuorvelStatement;

function Statement() {
  const navigation = useNavigation();
  // Follows the payment SDK's progress. The stage is null while nothing runs, and any other value
  // shows the row for removing saved cards as loading.
  const { stage } = usePaying(navigation);
  const { data: summary, hasFailed } = billSummary.useData();
  // Lets the lower rows appear even if a finished fetch brought no summary. It is never set back
  // to false, so later refreshes don't hide the rows. The retry in QueryContent doesn't set it,
  // but a summary that arrives that way shows the rows by itself.
  const [hasFetched, setHasFetched] = useState(false);
  // Guards both the EMI request in refresh and the EMI row. Keep the two together: the row reads
  // the balanceEmiPlan store that the request fills.
  const mayHaveEmis = hasFeature('EMI');
  const [isPreviousOpen, setIsPreviousOpen] = useState(false);

  // Shared by the focus effect and by pulling down. Both requests start without waiting for each
  // other, so a slow EMI plan doesn't delay the bill.
  const refresh = () => {
    getCustomerBillSummary().then(() => setHasFetched(true));
    // The empty catch stops a failed plan from becoming an unhandled rejection. The rest of the
    // page doesn't depend on the plan.
    if (mayHaveEmis) balanceEmiPlan.fetch().catch(() => {});
  };
  // Runs on each focus, not just on the first, so coming back from a payment or from the Auto-Pay
  // page asks for the bill and the Auto-Pay status again.
  useFocusEffect(() => {
    analytics.event('Page_QuorvelStatement');
    refresh();
    refreshAutoPay();
  });

  // Migration details in the summary mark a customer who had another card. Without a summary this
  // is false, and both rows for the old card stay hidden.
  const hadOtherCard = Boolean(summary?.migrationDetails);
  return (
    <RepaymentPage title={title} onRefresh={refresh}>
      <QueryContent
        what="your statement"
        hasFailed={hasFailed}
        onRetry={getCustomerBillSummary}
        placeholder={<BillCardLoader />}
      >
        {summary && <CurrentBill summary={summary} navigation={navigation} />}
      </QueryContent>
      {/* These rows appear after the bill, which would otherwise push them down while the customer taps a row. */}
      {(summary || hasFetched) && (
        <>
          <RowPanel>
            <AutoPayTile bill={summary?.billedSummary} navigation={navigation} />
            {mayHaveEmis && <StatementEmi navigation={navigation} />}
          </RowPanel>
          {summary?.previousStatements && (
            <PreviousSection isOpen={isPreviousOpen} onPress={() => setIsPreviousOpen(!isPreviousOpen)}>
              <PreviousStatements statements={summary.previousStatements} navigation={navigation} />
            </PreviousSection>
          )}
          <OldStatementContainer
            show={hadOtherCard}
            onPress={() => navigation.navigate('OldBankStatements')}
          />
          <FdStatmentContainer
            show={hadOtherCard}
            onPress={() => navigation.navigate('OldFdDetailsScreen')}
          />
          <ActionRow
            icon="credit-card"
            title="Remove saved cards"
            text="Remove the cards that you saved for bill payments"
            isLoading={stage !== null}
            onPress={removeSavedCards}
          />
        </>
      )}
      <TipModal notes={summary?.notes ?? []} />
    </RepaymentPage>
  );
}
