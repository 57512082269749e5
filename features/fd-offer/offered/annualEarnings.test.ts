/*
 * Checks the calculation with one plain deposit and one whose credit limit must be rounded.
 */
import { annualEarnings } from './annualEarnings';

test('the yearly earnings of a fixed deposit contain its interest and the rewards of the card', () => {
  const earnings = annualEarnings({ fdAmount: 5000, multiplier: 1.1, interestRate: 6.5, tenure: 1 });
  expect(earnings).toMatchObject({ fdInterest: 325, creditLimit: '5500.00' });
  expect(earnings.annualEarning).toBeCloseTo(641.8, 6);
  // 5001 * 1.125 is exactly 5626.125, a tie that toFixed rounds up.
  const odd = annualEarnings({ fdAmount: 5001, multiplier: 1.125, interestRate: 0, tenure: 0 });
  expect(odd.creditLimit).toBe('5626.13');
});
