import { httpStatusOf, showErrorToast } from '../../../core/errors/showErrorToast';
import { showStandardErrorToast } from '../../../core/errors/showStandardErrorToast';
import { balanceEmiPlan } from '../../../shared/emi/balanceEmiPlan';
import { eligibleTransactions } from '../../../shared/emi/eligibleTransactions';
import { emiCharges } from '../../../shared/emi/emiCharges';
import { emiSummary } from '../../../shared/emi/emiSummary';
import { emis } from '../../../shared/emi/emis';
import { loanOffer } from '../../../shared/loans/loanOffer';

/**
 * Queries of the "My EMI" page. `balanceEmiIntent` is missing, because it is only fetched when the customer presses
 * "Convert Bill to EMI".
 */
const shown = [emis, emiSummary, eligibleTransactions, emiCharges, balanceEmiPlan, loanOffer];

/** Loads all sections of the page in parallel. If there is no network, only one error message appears. */
export function refreshMyEmi(): void {
  let isTold = false;
  const tell = (error: unknown) => {
    if (isTold || httpStatusOf(error) !== undefined) return;
    isTold = true;
    showStandardErrorToast(error);
  };
  for (const query of shown) query.ensureData().catch(tell);
  // Shows a toast if the backend refuses the request for the EMI charges, because no section of the page shows this
  // error.
  emiCharges.ensureData().catch((error) => {
    if (httpStatusOf(error) !== undefined) showErrorToast(error, {}, 'Please try after some time', 'long');
  });
}

export function invalidateMyEmi(): void {
  for (const query of shown) query.invalidate();
}
