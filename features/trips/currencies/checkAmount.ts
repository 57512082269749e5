export const INVALID_AMOUNT = 'Please enter a valid amount';

interface Checked {
  /** What can be asked about, as digits. */
  amount?: string;
  /** Stands under the field. */
  error?: string;
  /** Something was typed that is no amount at all. */
  isNoAmount?: boolean;
}

/** An amount as somebody typed it, "1,00,000" too. */
export function checkAmount(typed: string): Checked {
  if (typed === '') return {};
  if (typed === '0') return { error: INVALID_AMOUNT };
  // A long amount is complained of, and converted all the same.
  const error = typed.length > 10 ? 'Please enter an amount between 1 and 999999999' : undefined;
  const amount = typed.replaceAll(',', '');
  return /^\d+(\.\d{1,10})?$/.test(amount) ? { amount, error } : { error, isNoAmount: true };
}
