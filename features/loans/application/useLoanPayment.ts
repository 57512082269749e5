import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { serverTime } from '../../../core/helpers/serverTime';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { toast } from '../../../platform/toast';
import type { LoanPlan } from '../../../shared/loans/loanOffer';
import { requestOrder } from '../../../shared/store/payment/requestTimes';
import { useGatewayOrder } from '../../../shared/store/payment/useGatewayOrder';
import { fateOf } from '../myLoans/loanStatus';
import { pendingLoans } from '../myLoans/pendingLoans';
import { createLoan } from './createLoan';
import { fetchSameLoans } from './fetchSameLoans';
import type { LoanTerms } from './LoanTerms';

const showRefusal = (reason = 'Something went wrong!') =>
  toast.show(`${reason} Your card was not charged.`, 'long');

/** Analytics name for each way in which the payment gateway's page can close. */
const pageEnds = { success: 'success', fail: 'failure', cancel: 'cancel', left: 'cancel' };

/**
 * Creates a loan and opens the payment gateway's page, where the customer confirms the loan. Afterwards, the result
 * page replaces the loan application.
 */
export function useLoanPayment(plan: LoanPlan, terms: LoanTerms) {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const { mayPay, begin, ...gateway } = useGatewayOrder({
    kind: 'loan',
    pending: pendingLoans,
    isInTheWay: ({ paidAgain }) => isBusy && paidAgain !== undefined,
    unpaid: ({ issuerEmiRequestStatus: status }) => (fateOf(status) === 'refused' ? status : undefined),
    openOutcome(emiId, pageEnd) {
      if (typeof pageEnd !== 'object') return navigation.replace('LoanTransferScreen', { emiId, terms });
      // Polls the status of the loan and shows the result in a toast, because the page `MyLoanDashboard` doesn't poll.
      pendingLoans.follow(emiId).catch(() => {});
      navigation.replace('MyLoanDashboard');
    },
    onPageEnd(pageEnd) {
      if (typeof pageEnd === 'string')
        EventLogger.statusEvent({ statusKey: 'PaymentModal', statusValue: pageEnds[pageEnd] });
    },
  });

  const confirm = () =>
    run(async () => {
      try {
        const { selectedAmount } = terms;
        const goesOn = await mayPay(
          ({ amount = selectedAmount }, is) => is === 'open' || amount === selectedAmount,
          () => fetchSameLoans(selectedAmount),
        );
        if (!goesOn) return;
        const loan = await requestOrder(() => createLoan(plan, terms));
        if ('refusal' in loan) return showRefusal(loan.refusal);
        return () => begin({ id: loan.emiId, since: serverTime(), amount: selectedAmount }, loan.html);
      } catch (error) {
        // An error here means that the payment page hasn't opened, so the card wasn't charged.
        if (!isSessionExpired(error)) showRefusal();
      }
    });

  return { isBusy, ...gateway, confirm };
}
