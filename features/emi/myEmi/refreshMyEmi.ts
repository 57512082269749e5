import { statusOf } from '../../../core/errors/tellFailure';
import { tellServiceFailure } from '../../../core/errors/tellServiceFailure';
import { balanceEmiPlan } from '../../../shared/emi/balanceEmiPlan';
import { eligibleTransactions } from '../../../shared/emi/eligibleTransactions';
import { emiCharges } from '../../../shared/emi/emiCharges';
import { emiSummary } from '../../../shared/emi/emiSummary';
import { emis } from '../../../shared/emi/emis';
import { loanOffer } from '../../../shared/loans/loanOffer';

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
