import { changeToIndianCommaCurrency, parseAmount } from '../helpers/money';
import { type FieldResult, resultOf, type ValidationResult } from './ValidationResult';

interface Limits {
  limit: number | string;
  minLimit: number;
  maxLimit: number;
}

/** Converts a limit to a whole number. NaN counts as 0, because a slider without a value returns NaN. */
const wholeNumberOf = (limit: number | string) =>
  Number.isNaN(limit) ? 0 : Number.parseInt(String(limit), 10);

function rangeError(name: string, { limit, minLimit, maxLimit }: Limits): string | null {
  const amount = wholeNumberOf(limit);
  if (amount >= minLimit && amount <= maxLimit) return null;
  const [min, max] = [minLimit, maxLimit].map(changeToIndianCommaCurrency);
  return `${name} has to be between ₹ ${min} and ₹ ${max}`;
}

export function fdLimitValidator(limits: Limits): FieldResult {
  const isOdd = wholeNumberOf(limits.limit) % 100 !== 0;
  return resultOf(
    'fdError',
    rangeError('FD amount', limits) ?? (isOdd ? 'FD amount has to be a multiple of 100' : null),
  );
}

export function familyLimitValidator(limits: Limits): FieldResult {
  return resultOf('familyLimitError', rangeError('Family monthly limit', limits));
}

/** Validates the highest amount that a merchant may debit for a subscription. */
export function subscriptionMaxLimit(amount: string): ValidationResult {
  const isAmount = parseAmount(amount) > 0;
  return { isError: !isAmount, errMsg: isAmount ? '' : 'Please enter an amount above 0' };
}
