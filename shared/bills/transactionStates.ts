/*
 * Holds the texts and tag tones for the progress of an order, in one table for recharges and one
 * for bills. `statesOf` builds both once, when the module loads. `transactionStates` returns a
 * whole table, in which the caller looks up the stage and status.
 */
import type { TagTone } from '../../ui/Tag';
import { BBPS_CATEGORY_ENUMS } from './BBPS_CATEGORY_ENUMS';

interface TransactionState {
  description: string;
  tone: TagTone;
  /**
   * Left out for PURCHASED_SUCCESS and REFUND_SUCCESS, which have nothing left to explain.
   */
  noteDescription?: string;
}

const PAID_ONCE = 'There is no need to pay again.';
const MONEY_COMES_BACK = 'Your money is on its way back to where it came from.';

/**
 * `what` starts a longer text, as in "Recharge failed", while `done` is used as it is. INITIATE
 * keys describe the customer's payment and PURCHASED keys what it pays for, so INITIATE_SUCCESS
 * still reads "Recharge pending".
 */
const statesOf = (what: string, done: string): Readonly<Record<string, TransactionState>> => ({
  INITIATE_PENDING: {
    tone: 'open',
    description: 'Payment pending',
    noteDescription:
      'Your bank has not confirmed the payment yet. If you have paid, there is no need to pay again.',
  },
  INITIATE_SUCCESS: {
    tone: 'open',
    description: `${what} pending`,
    noteDescription: `Your payment has arrived. ${PAID_ONCE}`,
  },
  INITIATE_FAIL: {
    tone: 'bad',
    description: 'Payment failed',
    noteDescription: 'If money was taken, it goes back to where it came from.',
  },
  PURCHASED_PENDING: {
    tone: 'open',
    description: `${what} pending`,
    noteDescription: `Your payment has arrived. ${PAID_ONCE}`,
  },
  PURCHASED_SUCCESS: { tone: 'good', description: done },
  PURCHASED_FAIL: { tone: 'bad', description: `${what} failed`, noteDescription: MONEY_COMES_BACK },
  REFUND_PENDING: { tone: 'open', description: 'Refund on its way', noteDescription: MONEY_COMES_BACK },
  REFUND_SUCCESS: { tone: 'good', description: 'Refunded' },
  REFUND_FAIL: {
    tone: 'bad',
    description: 'Refund delayed',
    noteDescription: 'We could not return your money yet. Please write to us.',
  },
});

const recharge = statesOf('Recharge', 'Recharge successful');
/**
 * Also covers MOBILE_POSTPAID and a missing category.
 */
const bill = statesOf('Bill payment', 'Bill paid');

/** How a bill or a recharge stands, by its order's stage and status: "PURCHASED_SUCCESS". */
export const transactionStates = (subCategory: string | undefined) =>
  subCategory === BBPS_CATEGORY_ENUMS.MOBILE_PREPAID ? recharge : bill;
