import { createPending } from '../../../core/requests/createPending';
import type { Pending } from '../../../core/requests/pendingItems';
import { renew } from '../../../core/requests/renew';
import { billReadings } from '../../../shared/cardBill/billReadings';
import { loanOffer } from '../../../shared/loans/loanOffer';
import { getMoney } from '../../../ui/money/getMoney';
import { findLoanIntent, type PlccIntent } from './loanIntents';
import { fateOf } from './loanStatus';
import { loans } from './loans';

export interface PendingLoan extends Pending {
  /** Rupees. Missing where an older version of the app has kept the loan. */
  amount?: number;
}

/** Loans that somebody may have confirmed on the gateway's page, until the company has said what became of them. */
export const pendingLoans = createPending<PendingLoan, PlccIntent>({
  ask: ({ id }) => findLoanIntent(id),
  judge({ issuerEmiRequestStatus }) {
    const fate = fateOf(issuerEmiRequestStatus);
    if (!fate || fate === 'unpaid') return undefined;
    return fate === 'paidOut' ? 'made' : 'not made';
  },
  name({ amount }, loan) {
    const sum = amount ?? loan?.loanAmt;
    return sum ? `Your loan of ${getMoney(sum, true)}` : 'Your loan';
  },
  end({ issuerEmiRequestStatus }) {
    renew([...billReadings, loans, loanOffer]);
    return issuerEmiRequestStatus;
  },
  keptAs: 'pendingLoans',
});
