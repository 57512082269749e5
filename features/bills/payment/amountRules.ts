import { isChangedWithin } from '../../../core/helpers/money';
import type { FetchedBill } from '../../../shared/bills/Bill';

interface AmountRule {
  isEditable: boolean;
  initialAmount: string;
  minAmount?: string;
  maxAmount?: string;
}

/** Removes leading zeros and zero paise: "0500.00" → "500". Other paise stay. */
export const withoutZeros = (amount: string): string => amount.replace(/\.0*$/, '').replace(/^0+(?=\d)/, '');

export function amountRuleOf({
  billFetchInfo: { amount },
  amountExactness,
  ...own
}: FetchedBill): AmountRule {
  // Removes the paise from the initial amount if they are zero, because customers type whole rupees.
  const initialAmount = Number(amount) > 0 ? withoutZeros(amount) : '';
  switch (amountExactness) {
    case 'EXACT':
      return { isEditable: false, initialAmount: amount };
    case 'EXACT_AND_ABOVE':
      return { isEditable: true, initialAmount, minAmount: initialAmount || undefined };
    case 'EXACT_AND_BELOW':
      return { isEditable: true, initialAmount, maxAmount: initialAmount || undefined };
    default:
      return {
        isEditable: true,
        initialAmount,
        minAmount: own.minAmount?.toString(),
        maxAmount: own.maxAmount?.toString(),
      };
  }
}

/**
 * Returns the error message if the amount is too low or too high. Returns undefined for all other amounts and for an
 * empty text.
 */
export function amountFault(amount: string, { minAmount, maxAmount }: AmountRule): string | undefined {
  if (amount === '') return undefined;
  if (minAmount && Number(amount) < Number(minAmount)) return `Minimum amount required is ₹${minAmount}`;
  if (maxAmount && Number(amount) > Number(maxAmount)) return `Maximum amount allowed is ₹${maxAmount}`;
}

/**
 * Returns the text of the amount field after a change, without leading zeros. Returns the old text if the new text
 * isn't an amount in whole rupees. Zero paise are allowed, because typing "500.00" would otherwise result in "50000".
 */
export function typedAmount(text: string, before: string): string {
  // The field may contain the paise of the fetched bill amount. If the customer deletes a character, all paise are
  // removed, because customers can only type whole rupees.
  const isShorter = text.length < before.length;
  const whole = isShorter ? text.replace(/\..*$/, '') : text;
  const rupees = isChangedWithin(text, before) ? whole : whole.replace(/^0+(?=\d)/, '');
  return /^\d*(\.0*)?$/.test(rupees) ? rupees : before;
}
