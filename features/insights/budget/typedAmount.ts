import { formatAmountInput, wholeRupeesOf } from '../../../core/helpers/money';

const MOST_DIGITS = 7;

/** What the field of a budget shows after a change. One that makes it more than a budget can be changes nothing. */
export function typedAmount(typed: string, before: string): string {
  const text = formatAmountInput(typed, before);
  return wholeRupeesOf(text).length > MOST_DIGITS ? before : text;
}

export const TOO_LITTLE = 'Please enter amount greater than 0';
