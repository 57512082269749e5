import type { FetchedBill } from '../../../shared/bills/Bill';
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
])('changing a bill amount from %j to %j shows %j', (before, text, after) => {
  expect(typedAmount(text, before)).toBe(after);
});

const bill = (amount: string, rule: Partial<FetchedBill>): FetchedBill => ({
  billFetchInfo: { amount },
  details: {},
  ...rule,
});

test.each<[FetchedBill, string, string | undefined]>([
  // Compares numbers. As texts, "1000" would be less than "250".
  [bill('250.00', { amountExactness: 'EXACT_AND_ABOVE' }), '1000', undefined],
  [bill('250.00', { amountExactness: 'EXACT_AND_ABOVE' }), '99', 'Minimum amount required is ₹250'],
  [bill('250.50', { amountExactness: 'EXACT_AND_BELOW' }), '251', 'Maximum amount required is ₹250.50'],
  [bill('0', { minAmount: 10, maxAmount: 5000 }), '5', 'Minimum amount required is ₹10'],
  [bill('0', { minAmount: 10, maxAmount: 5000 }), '6000', 'Maximum amount required is ₹5000'],
  [bill('0', { amountExactness: 'EXACT_AND_ABOVE' }), '1', undefined],
])('for the bill %j, paying ₹ %s is allowed or shows the right error', (fetched, amount, fault) => {
  expect(amountFault(amount, amountRuleOf(fetched))).toBe(fault);
});

test('the customer can’t change the amount of a bill that must be paid exactly', () => {
  expect(amountRuleOf(bill('1499.00', { amountExactness: 'EXACT' }))).toEqual({
    isEditable: false,
    initialAmount: '1499.00',
  });
});
