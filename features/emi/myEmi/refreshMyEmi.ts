import { httpStatusOf, showErrorToast } from '../../../core/errors/showErrorToast';
import { showStandardErrorToast } from '../../../core/errors/showStandardErrorToast';
import { balanceEmiPlan } from '../../../shared/emi/balanceEmiPlan';
import { eligibleTransactions } from '../../../shared/emi/eligibleTransactions';
import { emiCharges } from '../../../shared/emi/emiCharges';
import { emiSummary } from '../../../shared/emi/emiSummary';
import { emis } from '../../../shared/emi/emis';
import { loanOffer } from '../../../shared/loans/loanOffer';

/**
 * Queries of the "My EMI" page. A pending conversion of the bill is only checked when the customer presses "Convert
 * Bill to EMI".
 */
const shown = [emis, emiSummary, eligibleTransactions, emiCharges, balanceEmiPlan, loanOffer];

/** Loads all sections in parallel. Shows only one error message if there is no network. */
export function refreshMyEmi(): void {
  let isTold = false;
  const tell = (error: unknown) => {
    if (isTold || httpStatusOf(error) !== undefined) return;
    isTold = true;
    showStandardErrorToast(error);
  };
  for (const query of shown) query.ensureData().catch(tell);
  // If the backend refuses the request for the charges, a toast shows the error, because no section of the page would
  // show it.
  emiCharges.ensureData().catch((error) => {
    if (httpStatusOf(error) !== undefined) showErrorToast(error, {}, 'Please try after sometime', 'long');
  });
}

export function invalidateMyEmi(): void {
  for (const query of shown) query.invalidate();
}
