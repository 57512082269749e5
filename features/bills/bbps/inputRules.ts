import { memoize } from '../../../core/helpers/memoize';
import type { CustomerParams } from '../../../shared/bills/Bill';
import type { BillerInput } from './billers';

/** As the biller wrote it. One that makes no sense holds nothing: the biller looks again anyway. */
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

/** Whether all is there that the biller wants to know. */
export const isComplete = (inputs: readonly BillerInput[], given: CustomerParams): boolean =>
  inputs.every((input) => {
    const text = given[input.paramName];
    return text !== undefined && (Boolean(input.values) || isValidInput(input, text));
  });
