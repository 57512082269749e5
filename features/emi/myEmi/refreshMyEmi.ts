import { httpStatusOf, showErrorToast } from '../../../core/errors/showErrorToast';
import { showStandardErrorToast } from '../../../core/errors/showStandardErrorToast';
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
    if (isTold || httpStatusOf(error) !== undefined) return;
    isTold = true;
    showStandardErrorToast(error);
  };
  for (const query of shown) query.ensureData().catch(tell);
  // A refusal gets a toast only for the charges, because no section of the page shows that they are missing.
  emiCharges.ensureData().catch((error) => {
    if (httpStatusOf(error) !== undefined) showErrorToast(error, {}, 'Please try after sometime', 'long');
  });
}

export function invalidateMyEmi(): void {
  for (const query of shown) query.invalidate();
}
