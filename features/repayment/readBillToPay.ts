import { type BillLastStatus, lastBillWithOutstanding } from '../../shared/repayment/lastBill';
import { readBillAnew } from '../../shared/repayment/readBillAnew';

/** Refetches the bill, because it may have been paid elsewhere. */
export const readBillToPay = (): Promise<BillLastStatus> =>
  readBillAnew(lastBillWithOutstanding, lastBillWithOutstanding.fetch);
