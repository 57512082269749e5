import { formatAmountInput, wholeRupeesOf } from '../../../core/helpers/money';

const MOST_DIGITS = 7;

/**
 * Formats the text of an amount field while the customer types. Returns the previous text if the new amount has more
 * than 7 digits.
 */
export function typedAmount(typed: string, before: string): string {
  const text = formatAmountInput(typed, before);
  return wholeRupeesOf(text).length > MOST_DIGITS ? before : text;
}

export const TOO_LITTLE = 'Please enter amount greater than 0';
