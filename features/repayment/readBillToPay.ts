import { type BillLastStatus, lastBillWithOutstanding } from '../../shared/cardBill/lastBill';
import { readBillAnew } from '../../shared/repayment/readBillAnew';

/** Refetches the bill, because the customer may have paid it elsewhere. */
export const readBillToPay = (): Promise<BillLastStatus> =>
  readBillAnew(lastBillWithOutstanding, lastBillWithOutstanding.fetch);
