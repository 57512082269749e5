import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { RepaymentOfferState } from '../RepaymentOfferState';

/** Money came in for the bill, or may have: whoever shows what is owed asks for it again. */
export function markBillPaid(): void {
  GLOBAL_DATA.callMiniStatementApi[0] = true;
  GLOBAL_DATA.callBillingApiInMyQuorvel[0] = true;
  RepaymentOfferState.refreshBalanceApi = true;
}
