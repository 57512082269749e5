import { useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { toast } from '../../../platform/toast';
import type { LoanPlan } from '../../../shared/loans/loanOffer';
import { usePayOnce } from '../../../shared/payOnce/usePayOnce';
import type { PageEnd } from '../../../shared/store/payment/GatewayPage';
import { getMoney } from '../../../ui/money/getMoney';
import { fateOf } from '../myLoans/loanStatus';
import { pendingLoans } from '../myLoans/pendingLoans';
import { type CreatedLoan, createLoan } from './createLoan';
import type { LoanTerms } from './LoanTerms';

const anyLoan = () => true;

const tellRefusal = (reason = 'Something went wrong!') =>
  toast.show(`${reason} Nothing was charged.`, 'long');

const tellPageEnd = (statusValue: string) =>
  EventLogger.statusEvent({ statusKey: 'PaymentModal', statusValue });

/** Has one loan made and confirmed at a time, and none while another one is open. The application ends with it. */
export function useLoanPayment(plan: LoanPlan) {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const { askBefore, question } = usePayOnce(pendingLoans);
  /** What is being confirmed on the gateway's page. */
  const [created, setCreated] = useState<{ loan: CreatedLoan; terms: LoanTerms }>();

  const openOutcome = (emiId: string, terms?: LoanTerms) =>
    navigation.replace('LoanTransferScreen', { emiId, terms });

  // What was confirmed before the app's last start is asked for here.
  pendingLoans.use(anyLoan);
  pendingLoans.useEnd(
    ({ id }) => !created || id === created.loan.emiId,
    ({ emiId, issuerEmiRequestStatus }) => {
      // Confirmed elsewhere: the gateway's page needn't lead back any more.
      if (created) return end('success');
      // What nobody has paid can be confirmed here.
      if (!['unpaid', 'refused'].includes(fateOf(issuerEmiRequestStatus) ?? '')) openOutcome(emiId);
    },
  );

  const confirm = (terms: LoanTerms) =>
    run(async () => {
      try {
        const earlier = await askBefore(anyLoan);
        if (earlier?.is === 'made') {
          const amount = getMoney(earlier.state.loanAmt, true);
          toast.show(`You have taken a loan of ${amount} already. Nothing more was charged.`, 'long');
        }
        if (earlier) return () => openOutcome(earlier.item.id);
        const loan = await createLoan(plan, terms);
        if ('refusal' in loan) return tellRefusal(loan.refusal);
        return () => {
          pendingLoans.add({ id: loan.emiId, since: Date.now() });
          setCreated({ loan, terms });
        };
      } catch (error) {
        // Nothing is charged for a loan whose page nobody has seen.
        if (!isSessionExpired(error)) tellRefusal();
      }
    });

  const end = (how: PageEnd) => {
    if (!created) return;
    const { loan, terms } = created;
    setCreated(undefined);
    const leadsOn = how === 'success' || how === 'fail';
    // The next page asks what became of it. A customer who isn't led there reads it wherever they are.
    if (!leadsOn || !navigation.isFocused()) pendingLoans.follow(loan.emiId).catch(() => {});
    if (leadsOn) {
      tellPageEnd(how === 'success' ? 'success' : 'failure');
      return navigation.whenInFront(() => openOutcome(loan.emiId, terms));
    }
    if (typeof how === 'string') return tellPageEnd('cancel');
    toast.show('Something went wrong', 'long');
    sendErrorToFirebase(`Error in the payment page of a loan: ${how.code ?? ''} ${how.description}`);
    navigation.whenInFront(() => navigation.replace('MyLoanDashboard'));
  };

  return { isBusy, question, created, confirm, end };
}
