import { parseAmount } from '../../../core/helpers/money';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

const MIN_AMOUNT = 10;
const MAX_WITHOUT_LIMIT = 10_000;
const LAC = 100_000;

/** Removes "₹", commas and spaces from a typed amount, and all decimals after the second. */
const digitsOf = (typed: string): string => typed.replace(/[₹,\s]/g, '').replace(/(\.\d\d)\d+$/, '$1');

const shortened = (rupees: number): string => (rupees >= LAC ? `${rupees / LAC} L` : `${rupees / 1000} K`);

/** Returns the typed amount, or an error message if the amount is below the minimum or above twice the credit limit. */
export function checkCustomAmount(typed: string): { amount: string } | { fault: string } {
  const amount = digitsOf(typed);
  const rupees = parseAmount(amount);
  if (!(rupees >= MIN_AMOUNT)) return { fault: 'Minimum amount to pay is ₹10 ' };
  const limit = GLOBAL_DATA.cardLimit[0] ?? 0;
  if (limit === 0) return rupees > MAX_WITHOUT_LIMIT ? { fault: "Amount can't exceed ₹ 10K " } : { amount };
  return rupees > 2 * limit ? { fault: `Amount can't exceed ₹ ${shortened(2 * limit)} ` } : { amount };
}
