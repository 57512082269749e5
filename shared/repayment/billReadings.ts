import type { AnyReading } from '../../core/requests/renew';
import { miniStatement } from '../transactions/miniStatement';
import { balances } from './balances';
import { lastBill, lastBillWithOutstanding } from './lastBill';
import { lateBillHelp } from './lateBillHelp';
import { npaDetails } from './npaDetails';
import { repaymentOffers } from './repaymentOffers';
import { settlement } from './settlement';
import { billSummary } from './statements/billSummary';

/**
 * All that changes when money comes in for the bill, goes out by the card, or becomes EMIs. Subjects that build on
 * repayments add their own as they load.
 */
export const billReadings: AnyReading[] = [
  balances,
  npaDetails,
  miniStatement,
  lastBill,
  lastBillWithOutstanding,
  billSummary,
  repaymentOffers,
  settlement,
  lateBillHelp,
];
