export const INVALID_AMOUNT = 'Please enter a valid amount';

interface Checked {
  /** Valid amount without commas, such as "100000". */
  amount?: string;
  /** Error message below the field. */
  error?: string;
  /** True if the text isn't a number. */
  isNoAmount?: boolean;
}

/** Validates an amount that the customer has typed, such as "1,00,000". */
export function checkAmount(typed: string): Checked {
  if (typed === '') return {};
  if (typed === '0') return { error: INVALID_AMOUNT };
  // An amount that is too long shows an error but is still converted.
  const error = typed.length > 10 ? 'Please enter an amount between 1 and 999999999' : undefined;
  const amount = typed.replaceAll(',', '');
  return /^\d+(\.\d{1,10})?$/.test(amount) ? { amount, error } : { error, isNoAmount: true };
}
