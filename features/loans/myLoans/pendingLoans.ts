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
  /** Rupees. Missing where an older version of the app has kept the loan. */
  amount?: number;
}

/** Loans that somebody may have confirmed on the gateway's page, until the backend has said what became of them. */
export const pendingLoans = createStatusPoller<PendingLoan, PlccIntent>({
  fetchStatus: ({ id }) => findLoanIntent(id),
  outcomeOf({ issuerEmiRequestStatus }) {
    const fate = fateOf(issuerEmiRequestStatus);
    if (!fate || fate === 'unpaid') return undefined;
    return fate === 'paidOut' ? 'made' : 'not made';
  },
  name({ amount }, loan) {
    const sum = amount ?? loan?.loanAmt;
    return sum ? `Your loan of ${getMoney(sum, true)}` : 'Your loan';
  },
  onSettled({ issuerEmiRequestStatus }) {
    refetchQueries([...billQueries, loans, loanOffer]);
    return issuerEmiRequestStatus;
  },
  keptAs: 'pendingLoans',
});
