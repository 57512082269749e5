import { createQuorvelUPIError } from '../../../core/errors/errorFactory';
import { errorNames } from '../../../core/errors/QuorvelError';
import { groupIndian, isChangedWithin } from '../../../core/helpers/money';
import { getMoney } from '../../../ui/money/getMoney';

// The rules of every field in which somebody types an amount for UPI. An amount text is what such a field shows:
// "1,23,456.78", without the currency's sign.

/** The most that any bank lets go in one payment. */
const BANK_LIMIT = 1_00_000;
const MOST_TYPED = 1_00_00_000;
const LEAST = 1;

interface Bounds {
  min?: number;
  max?: number;
}

/** The digits and the decimal point of what somebody typed. */
export function getAmountFromStr(typed: string): string {
  const [whole, ...rest] = typed.replace(/[^\d.]/g, '').split('.');
  return rest.length > 0 ? `${whole}.${rest.join('')}` : whole;
}

/**
 * The amount text of what was typed over the one `before`; a third decimal is dropped, a point just typed stays.
 */
export function convertAmtStr(amount: string, before = ''): string {
  if (isChangedWithin(amount, before) && /^[\d,]*(\.\d{0,2})?$/.test(amount)) return amount;
  const [whole, paise] = getAmountFromStr(amount).split('.');
  const rupees = groupIndian(whole.replace(/^0+(?=\d)/, '') || '0');
  return paise === undefined ? rupees : `${rupees}.${paise.slice(0, 2)}`;
}

/** The same for a field with a cap; what lies over it is refused. */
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

/** The rupees that an amount text stands for; 0 for an empty one. */
export const getAmountNumber = (text: string): number => Number(getAmountFromStr(text)) || 0;

/** Why the amount can't be paid; the caller's own bounds come before the general ones. */
export function getAmountError(
  text: string,
  { min, max }: Bounds = {},
): { error: true; errorText: string } | { error: false; errorText: false } {
  const amount = getAmountNumber(text);
  const refuse = (errorText: string) => ({ error: true, errorText }) as const;
  const tooLittle = (least: number) => refuse(`Please make payment of ${getMoney(least, true)} atleast.`);
  if (min && amount < min) return tooLittle(min);
  if (max && amount > max) return refuse(`Payment can't be more than ${getMoney(max, true)}.`);
  if (amount > BANK_LIMIT)
    return refuse(
      `You have exceeded the bank limit ${getMoney(BANK_LIMIT, true)} for this payment. Retry with a smaller amount.`,
    );
  return amount < LEAST ? tooLittle(LEAST) : { error: false, errorText: false };
}
