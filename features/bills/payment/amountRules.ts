import { isChangedWithin } from '../../../core/helpers/money';
import type { FetchedBill } from '../../../shared/bills/Bill';

/** What a bill allows to be paid. */
interface AmountRule {
  isEditable: boolean;
  /** With what the field begins. */
  first: string;
  minAmount?: string;
  maxAmount?: string;
}

/** "0500.00" is 500; other paise stay. */
export const withoutZeros = (amount: string): string => amount.replace(/\.0*$/, '').replace(/^0+(?=\d)/, '');

export function amountRuleOf({
  billFetchInfo: { amount },
  amountExactness,
  ...own
}: FetchedBill): AmountRule {
  // Whole rupees are typed, so they begin as such.
  const first = Number(amount) > 0 ? withoutZeros(amount) : '';
  switch (amountExactness) {
    case 'EXACT':
      return { isEditable: false, first: amount };
    case 'EXACT_AND_ABOVE':
      return { isEditable: true, first, minAmount: first || undefined };
    case 'EXACT_AND_BELOW':
      return { isEditable: true, first, maxAmount: first || undefined };
    default:
      return {
        isEditable: true,
        first,
        minAmount: own.minAmount?.toString(),
        maxAmount: own.maxAmount?.toString(),
      };
  }
}

/** Why the amount can't be paid, if it can't. */
export function amountFault(amount: string, { minAmount, maxAmount }: AmountRule): string | undefined {
  if (amount === '') return undefined;
  if (minAmount && Number(amount) < Number(minAmount)) return `Minimum amount required is ₹${minAmount}`;
  if (maxAmount && Number(amount) > Number(maxAmount)) return `Maximum amount required is ₹${maxAmount}`;
}

/**
 * What the field shows after a change: whole rupees without leading zeros. A point stays, with its zeros, which would be
 * rupees without it. Anything else changes nothing.
 */
export function typedAmount(text: string, before: string): string {
  // Paise come from the bill alone, and go with the first key that takes away.
  const isShorter = text.length < before.length;
  const whole = isShorter ? text.replace(/\..*$/, '') : text;
  const rupees = isChangedWithin(text, before) ? whole : whole.replace(/^0+(?=\d)/, '');
  return /^\d*(\.0*)?$/.test(rupees) ? rupees : before;
}
