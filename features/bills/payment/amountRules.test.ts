/*
 * Checks which text the amount field keeps after a change, which error an amount gives, and what a
 * bill that must be paid in full allows. The limits aren't written by hand: `bill` builds a
 * fetched bill, `amountRuleOf` derives the rule from it, and `amountFault` applies that rule.
 */
import type { AmountExactness, FetchedBill } from '../../../shared/bills/Bill';
import { amountFault, amountRuleOf, typedAmount } from './amountRules';

test.each([
  ['', '0', '0'],
  ['0', '05', '5'],
  ['5', '5,000', '5'],
  ['5', '12.50', '5'],
  ['500', '500.', '500.'],
  ['500.', '500.0', '500.0'],
  ['500.', '500.5', '500.'],
  ['250.50', '250.5', '250'],
  ['250', '', ''],
  // The customer has deleted the first digit to type a different digit.
  ['50000', '0000', '0000'],
])(
  'if the customer changes the bill amount from %j to %j, the amount field shows %j',
  (before, text, after) => {
    // The table lists the old text first, but `typedAmount` takes the new text first.
    expect(typedAmount(text, before)).toBe(after);
  },
);

const bill = (amount: string, rule: Partial<FetchedBill>): FetchedBill => ({
  billFetchInfo: { amount },
  details: {},
  ...rule,
});

// The first limit loses its zero paise ("250.00" → "250"), while "250.50" stays. The last two
// bills have no `amountExactness`, so their own `minAmount` and `maxAmount` apply.
test.each<[string, string, FetchedBill]>([
  ['99', 'Minimum amount required is ₹250', bill('250.00', { amountExactness: 'EXACT_AND_ABOVE' })],
  ['251', 'Maximum amount allowed is ₹250.50', bill('250.50', { amountExactness: 'EXACT_AND_BELOW' })],
  ['5', 'Minimum amount required is ₹10', bill('0', { minAmount: 10, maxAmount: 5000 })],
  ['6000', 'Maximum amount allowed is ₹5000', bill('0', { minAmount: 10, maxAmount: 5000 })],
])('typing the bill amount "%s" shows the error "%s"', (amount, fault, fetched) => {
  expect(amountFault(amount, amountRuleOf(fetched))).toBe(fault);
});

// A bill of "0" sets no minimum, so 1 is accepted. An amount equal to the limit is accepted too.
test.each<[string, string, AmountExactness]>([
  // Compares numbers. As texts, "1000" would be less than "250".
  ['1000', '250.00', 'EXACT_AND_ABOVE'],
  ['1', '0', 'EXACT_AND_ABOVE'],
  ['250', '250.00', 'EXACT_AND_BELOW'],
])(
  'typing the amount "%s" for a bill of ₹ %s shows no error if the biller accepts "%s"',
  (amount, due, amountExactness) => {
    const rule = amountRuleOf(bill(due, { amountExactness }));
    expect(amountFault(amount, rule)).toBeUndefined();
  },
);

test('if a bill can only be paid in full, the customer can’t change the amount', () => {
  // Unlike editable amounts, the fixed amount keeps its ".00".
  expect(amountRuleOf(bill('1499.00', { amountExactness: 'EXACT' }))).toEqual({
    isEditable: false,
    initialAmount: '1499.00',
  });
});
