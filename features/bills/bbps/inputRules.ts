import { memoize } from '../../../core/helpers/memoize';
import type { CustomerParams } from '../../../shared/bills/Bill';
import type { BillerInput } from './billers';

/**
 * Parses a biller's regular expression. Returns null if the expression is invalid. The app then accepts any text,
 * because the biller validates the text too.
 */
const patternOf = memoize((regex: string): RegExp | null => {
  try {
    return new RegExp(regex);
  } catch {
    return null;
  }
});

export const isValidInput = ({ regex, minLength, maxLength }: BillerInput, text: string): boolean =>
  text.length >= minLength &&
  text.length <= (maxLength ?? text.length) &&
  (!regex || (patternOf(regex)?.test(text) ?? true));

export const isComplete = (inputs: readonly BillerInput[], given: CustomerParams): boolean =>
  inputs.every((input) => {
    const text = given[input.paramName];
    return text !== undefined && (Boolean(input.values) || isValidInput(input, text));
  });
