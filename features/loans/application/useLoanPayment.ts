import { useRef, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { serverTime } from '../../../core/helpers/serverTime';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import type { IsSame } from '../../../core/requests/createStatusPoller';
import { toast } from '../../../platform/toast';
import type { LoanPlan } from '../../../shared/loans/loanOffer';
import { mayPay, type PayAgainQuestion } from '../../../shared/payOnce/mayPay';
import type { PageEnd } from '../../../shared/store/payment/GatewayPage';
import { fateOf } from '../myLoans/loanStatus';
import { type PendingLoan, pendingLoans } from '../myLoans/pendingLoans';
import { type CreatedLoan, createLoan } from './createLoan';
import type { LoanTerms } from './LoanTerms';

const tellRefusal = (reason = 'Something went wrong!') =>
  toast.show(`${reason} Nothing was charged.`, 'long');

const tellPageEnd = (statusValue: string) =>
  EventLogger.statusEvent({ statusKey: 'PaymentModal', statusValue });

/** Has one loan made and confirmed at a time. The application ends with it. */
export function useLoanPayment(plan: LoanPlan) {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const [question, show] = useState<PayAgainQuestion | null>(null);
  /** What is being confirmed on the gateway's page. */
  const [created, setCreated] = useState<{ loan: CreatedLoan; terms: LoanTerms }>();
  /** The numbers of those that were made here. */
  const made = useRef<string[]>([]);

  const openOutcome = (emiId: string, terms?: LoanTerms) =>
    navigation.replace('LoanTransferScreen', { emiId, terms });

  // What was confirmed before the app's last start is asked for here.
  pendingLoans.use(() => false);
  const isOwn = ({ id, paidAgain }: PendingLoan) => {
    if (created) return id === created.loan.emiId;
    // Somebody who is taking another one by now isn't disturbed.
    return made.current.includes(id) && !(isBusy && paidAgain);
  };
  // Also after "Cancel": the customer may have confirmed it in another app.
  pendingLoans.useEnd(isOwn, ({ issuerEmiRequestStatus }, { id }) => {
    // The gateway's page needn't lead back any more.
    if (created) return end('success');
    if (fateOf(issuerEmiRequestStatus) !== 'refused') return openOutcome(id);
    // What nobody has paid can be confirmed here. A question about it goes with this news.
    if (question) toast.show(`${question.name}: ${issuerEmiRequestStatus}`, 'long');
  });

  const confirm = (terms: LoanTerms) =>
    run(async () => {
      try {
        const { selectedAmount } = terms;
        const isSame: IsSame<PendingLoan> = ({ amount = selectedAmount }, is) =>
          is === 'open' || amount === selectedAmount;
        if (!(await mayPay(pendingLoans, isSame, show))) return;
        const loan = await createLoan(plan, terms);
        if ('refusal' in loan) return tellRefusal(loan.refusal);
        return () => {
          pendingLoans.add({ id: loan.emiId, since: serverTime(), amount: selectedAmount });
          made.current.push(loan.emiId);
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
      return navigation.whenFocused(() => openOutcome(loan.emiId, terms));
    }
    if (typeof how === 'string') return tellPageEnd('cancel');
    toast.show('Something went wrong', 'long');
    sendErrorToFirebase(`Error in the payment page of a loan: ${how.code ?? ''} ${how.description}`);
    navigation.whenFocused(() => navigation.replace('MyLoanDashboard'));
  };

  return { isBusy, question, created, confirm, end };
}
