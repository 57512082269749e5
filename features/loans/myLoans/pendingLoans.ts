import { createStatusPoller } from '../../../core/requests/createStatusPoller';
import type { Pending } from '../../../core/requests/pendingItems';
import { refetchQueries } from '../../../core/requests/refetchQueries';
import { billQueries } from '../../../shared/cardBill/billQueries';
import { loanOffer } from '../../../shared/loans/loanOffer';
import { getMoney } from '../../../ui/money/getMoney';
import { findLoanIntent, type PlccIntent } from './loanIntents';
import { fateOf } from './loanStatus';
import { loans } from './loans';

interface PendingLoan extends Pending {
  /** Loan amount in rupees. Undefined if the loan was stored by an older version of the app. */
  amount?: number;
}

/** Returns a name for a loan that messages can use: "Your loan of ₹ 20,000". */
export const nameOfLoan = (amount?: number): string =>
  amount ? `Your loan of ${getMoney(amount, true)}` : 'Your loan';

/**
 * Loans that the customer may have confirmed on the payment gateway's page. Each loan is polled until the backend
 * returns a final status.
 */
export const pendingLoans = createStatusPoller<PendingLoan, PlccIntent>({
  fetchStatus: ({ id }) => findLoanIntent(id),
  outcomeOf({ issuerEmiRequestStatus }) {
    const fate = fateOf(issuerEmiRequestStatus);
    if (!fate || fate === 'unpaid') return undefined;
    return fate === 'paidOut' ? 'made' : 'not made';
  },
  name: ({ amount }, loan) => nameOfLoan(amount ?? loan?.loanAmt),
  onSettled({ issuerEmiRequestStatus }) {
    refetchQueries([...billQueries, loans, loanOffer]);
    return issuerEmiRequestStatus;
  },
  keptAs: 'pendingLoans',
});
