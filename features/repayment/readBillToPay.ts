import { renew } from '../../core/requests/renew';
import { balances } from '../../shared/repayment/balances';
import {
  type BillLastStatus,
  dueOf,
  lastBill,
  lastBillWithOutstanding,
} from '../../shared/repayment/lastBill';
import { npaDetails } from '../../shared/repayment/npaDetails';
import { markBillPaid } from '../../shared/repayment/payment/markBillPaid';

const dueIn = ({ billedSummary }: BillLastStatus = {}) => billedSummary && dueOf(billedSummary);

/** The bill as it is now. Where it was paid elsewhere meanwhile, the home tab asks for it again, too. */
export async function readBillToPay(): Promise<BillLastStatus> {
  const bill = await lastBillWithOutstanding.readAgain();
  if (dueIn(lastBill.known()) !== dueIn(bill)) {
    markBillPaid();
    // What is owed in all stands on the same page.
    renew([balances, npaDetails]);
  }
  return bill;
}
