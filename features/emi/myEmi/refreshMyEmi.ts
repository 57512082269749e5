import { statusOf } from '../../../core/errors/tellFailure';
import { tellServiceFailure } from '../../../core/errors/tellServiceFailure';
import { loanOffer } from '../../loans/loanOffer';
import { balanceEmiPlan } from '../balanceEmiPlan';
import { eligibleTransactions } from '../eligibleTransactions';
import { emiCharges } from '../emiCharges';
import { emiSummary } from '../emiSummary';
import { emis } from '../emis';

/** What My EMI shows. An earlier conversion that waits for its payment is asked for when the bill is pressed. */
const shown = [emis, emiSummary, eligibleTransactions, emiCharges, balanceEmiPlan, loanOffer];

/** All at once: each section fills when its own answer comes. Without a network all fail, which is told once. */
export function refreshMyEmi(): void {
  let isTold = false;
  const tell = (error: unknown) => {
    if (isTold || statusOf(error) !== undefined) return;
    isTold = true;
    tellServiceFailure(error);
  };
  for (const reading of shown) reading.get().catch(tell);
}

export function markMyEmiOld(): void {
  for (const reading of shown) reading.markOld();
}
