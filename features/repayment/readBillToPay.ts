import { type BillLastStatus, lastBillWithOutstanding } from '../../shared/repayment/lastBill';
import { readBillAnew } from '../../shared/repayment/readBillAnew';

/** The bill as it is now: it may have been paid elsewhere. */
export const readBillToPay = (): Promise<BillLastStatus> =>
  readBillAnew(lastBillWithOutstanding, lastBillWithOutstanding.fetch);
