import { createQuorvelUPIError } from '../../../core/errors/errorFactory';
import { errorNames } from '../../../core/errors/QuorvelError';
import { groupIndian, isChangedWithin } from '../../../core/helpers/money';
import { getMoney } from '../../../ui/money/getMoney';

// Rules of all UPI amount fields. An "amount text" is the formatted text of the field, without the currency sign:
// "1,23,456.78".

/** Maximum amount of a UPI payment in rupees, for all banks. */
const BANK_LIMIT = 1_00_000;
const MOST_TYPED = 1_00_00_000;
const LEAST = 1;

interface Bounds {
  min?: number;
  max?: number;
}

/** Removes everything except digits and the decimal point: "₹ 1,234.5" → "1234.5". */
export function getAmountFromStr(typed: string): string {
  const [whole, ...rest] = typed.replace(/[^\d.]/g, '').split('.');
  return rest.length > 0 ? `${whole}.${rest.join('')}` : whole;
}

/** Formats a typed amount: "123456.789" → "1,23,456.78". `before` is the previous text of the field. */
export function convertAmtStr(amount: string, before = ''): string {
  if (isChangedWithin(amount, before) && /^[\d,]*(\.\d{0,2})?$/.test(amount)) return amount;
  const [whole, paise] = getAmountFromStr(amount).split('.');
  const rupees = groupIndian(whole.replace(/^0+(?=\d)/, '') || '0');
  return paise === undefined ? rupees : `${rupees}.${paise.slice(0, 2)}`;
}

/**
 * Formats a typed amount like `convertAmtStr`: "123456.789" → "1,23,456.78". Throws if the amount is above `maxAmount`.
 */
export function getAmText(
  typed: string,
  { maxAmount = MOST_TYPED, before }: { maxAmount?: number; before?: string } = {},
): string {
  if (Math.trunc(getAmountNumber(typed)) > maxAmount) {
    const message = `Payment can't be more than ${getMoney(maxAmount, true)}`;
    throw createQuorvelUPIError(message, errorNames.ValidatorFailed);
  }
  return convertAmtStr(typed, before);
}

/** Converts an amount text to rupees. Returns 0 for an empty text. */
export const getAmountNumber = (text: string): number => Number(getAmountFromStr(text)) || 0;

/**
 * Returns the error text if the amount is outside the limits. `min` and `max` are checked before the general limits.
 */
export function getAmountError(
  text: string,
  { min, max }: Bounds = {},
): { error: true; errorText: string } | { error: false; errorText: false } {
  const amount = getAmountNumber(text);
  const refuse = (errorText: string) => ({ error: true, errorText }) as const;
  const tooLittle = (least: number) => refuse(`Please make a payment of at least ${getMoney(least, true)}.`);
  if (min && amount < min) return tooLittle(min);
  if (max && amount > max) return refuse(`Payment can't be more than ${getMoney(max, true)}.`);
  if (amount > BANK_LIMIT)
    return refuse(
      `You have exceeded the bank limit ${getMoney(BANK_LIMIT, true)} for this payment. Retry with a smaller amount.`,
    );
  return amount < LEAST ? tooLittle(LEAST) : { error: false, errorText: false };
}
