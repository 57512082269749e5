import { balanceEmiPlan } from '../emi/balanceEmiPlan';
import { eligibleTransactions } from '../emi/eligibleTransactions';
import { miniStatement } from '../transactions/miniStatement';
import { balances } from './balances';
import { lastBill, lastBillWithOutstanding } from './lastBill';
import { lateBillHelp } from './lateBillHelp';
import { npaDetails } from './npaDetails';
import { repaymentOffers } from './repaymentOffers';
import { settlement } from './settlement';
import { billSummary } from './statements/billSummary';

/** All that changes when money comes in for the bill, goes out by the card, or becomes EMIs. */
export const billReadings = [
  balances,
  npaDetails,
  miniStatement,
  lastBill,
  lastBillWithOutstanding,
  billSummary,
  balanceEmiPlan,
  eligibleTransactions,
  repaymentOffers,
  settlement,
  lateBillHelp,
] as const;
