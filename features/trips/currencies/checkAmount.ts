export const INVALID_AMOUNT = 'Please enter a valid amount';

interface Checked {
  /** Amount without commas, such as "100000". Undefined if the text isn't an amount. */
  amount?: string;
  error?: string;
  isNoAmount?: boolean;
}

/** Validates the text that the customer has typed as an amount, such as "1,00,000". */
export function checkAmount(typed: string): Checked {
  if (typed === '') return {};
  if (typed === '0') return { error: INVALID_AMOUNT };
  // An amount that is too long causes an error message, but is still converted to the other currency.
  const error = typed.length > 10 ? 'Please enter an amount between 1 and 999999999' : undefined;
  const amount = typed.replaceAll(',', '');
  return /^\d+(\.\d{1,10})?$/.test(amount) ? { amount, error } : { error, isNoAmount: true };
}
