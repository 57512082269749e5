import { createPending, type Pending, UNPAID_ENDS_AFTER } from '../../../core/requests/createPending';
import { renew } from '../../../core/requests/renew';
import { loanOffer } from '../../../shared/loans/loanOffer';
import { billReadings } from '../../../shared/repayment/billReadings';
import { getMoney } from '../../../ui/money/getMoney';
import { findLoanIntent, type PlccIntent } from './loanIntents';
import { fateOf } from './loanStatus';
import { loans } from './loans';

/** Loans that somebody may have confirmed on the gateway's page, until the company has said what became of them. */
export const pendingLoans = createPending<Pending, PlccIntent>({
  ask: ({ id }) => findLoanIntent(id),
  judge({ issuerEmiRequestStatus }, _, age) {
    const fate = fateOf(issuerEmiRequestStatus);
    if (fate === 'paidOut') return 'made';
    if (fate === 'unpaid') return age > UNPAID_ENDS_AFTER ? 'not made' : undefined;
    return fate && 'not made';
  },
  end({ issuerEmiRequestStatus, loanAmt }) {
    renew([...billReadings, loans, loanOffer]);
    if (fateOf(issuerEmiRequestStatus) === 'unpaid') return undefined;
    return `Your loan of ${getMoney(loanAmt, true)}: ${issuerEmiRequestStatus}`;
  },
  keptAs: 'pendingLoans',
});
