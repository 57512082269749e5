import { loanOffer } from '../../loans/loanOffer';
import { balanceEmiPlan } from '../balanceEmiPlan';
import { eligibleTransactions } from '../eligibleTransactions';
import { emiCharges } from '../emiCharges';
import { emiSummary } from '../emiSummary';
import { emis } from '../emis';

/** What My EMI shows. An earlier conversion that waits for its payment is asked for when the bill is pressed. */
const shown = [emis, emiSummary, eligibleTransactions, emiCharges, balanceEmiPlan, loanOffer];

/** All at once: each section fills when its own answer comes. */
export function refreshMyEmi(): void {
  for (const reading of shown) reading.refresh();
}

export function markMyEmiOld(): void {
  for (const reading of shown) reading.markOld();
}
