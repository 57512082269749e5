/*
 * Feeds one table of bills through `summaryOf` and then `minimumDueOf`, and checks the resulting
 * state, the amount left and the unpaid minimum together. Each row lists only the fields that
 * differ from an open bill of 7520 rupees with a minimum of 376.
 */
import { minimumDueOf, summaryOf } from './lastBill';

test.each<[string, Record<string, unknown>, string, number | undefined, number]>([
  [
    'covered by a refund, after an earlier bill was overdue for two months',
    { remainingDue: 0, everB2: true },
    'FULLY_PAID',
    0,
    0,
  ],
  ['with less than the minimum left after a refund', { remainingDue: 100.5 }, 'GENERATED', 100.5, 100.5],
  [
    'that is partly paid and has no `remainingDue`',
    { statementState: 'PARTIALLY_PAID', remainingDue: null, repayments: 300.1 },
    'PARTIALLY_PAID',
    7219.9,
    75.9,
  ],
  [
    'whose amounts are strings',
    { tad: '45900', mad: '2295', remainingDue: '25900', repayments: '2000' },
    'GENERATED',
    25900,
    295,
  ],
  ['with a credit', { tad: -20, mad: 0, remainingDue: undefined }, 'GENERATED_NO_DUES', 0, 0],
  [
    'that may have a settlement',
    { statementState: 'OVERDUE', everB2: true, remainingDue: 0 },
    'OVERDUE',
    0,
    0,
  ],
  [
    'of a customer who has stopped paying and may have a settlement',
    { statementState: 'OVERDUE', everNPA: true, remainingDue: 0 },
    'OVERDUE',
    0,
    0,
  ],
  [
    'that is fully paid and has no `remainingDue`',
    { statementState: 'FULLY_PAID', remainingDue: undefined, repayments: 7000 },
    'FULLY_PAID',
    undefined,
    0,
  ],
])(
  'the state, the remaining amount and the minimum amount due are calculated correctly for a bill %s',
  (_, changes, state, left, minimum) => {
    // The spread lets a row blank out a field: `remainingDue: null` replaces 7520, so the partly
    // paid row has to derive 7520 − 300.1 = 7219.9, with a minimum of 376 − 300.1 = 75.9.
    const open = { statementState: 'GENERATED', tad: 7520, mad: 376, repayments: 0, remainingDue: 7520 };
    const bill = summaryOf({ ...open, ...changes });
    // The minimum is computed from the parsed bill, so 100.5 left caps the minimum of 376.
    expect([bill.statementState, bill.remainingDue, minimumDueOf(bill)]).toEqual([state, left, minimum]);
  },
);
