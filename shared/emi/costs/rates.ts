import { shortMoney } from '../../../ui/money/getMoney';
import { type Charge, chargeTypes, type EmiPlan } from '../EmiPlan';

const MONTHLY = 'MPR';

/** Returns the monthly rate in percent, for example "1.50". Yearly rates are divided by 12. */
export const monthlyRate = (rate: number, basis?: string): string =>
  (basis === MONTHLY ? rate : rate / 12).toFixed(2);

/** Formats a charge: "₹ 199", "1.50% p.m." or "24.00%". Returns "–" if the value is NaN. */
export function chargeText(value: number, valueType?: string, percentageType?: string): string {
  if (Number.isNaN(value)) return '–';
  if (valueType === 'FLAT') return shortMoney(value);
  if (valueType !== '%') return String(value);
  return percentageType === undefined
    ? `${value.toFixed(2)}%`
    : `${monthlyRate(value, percentageType)}% p.m.`;
}

/**
 * Returns the monthly interest rate of the first plan under `key`, for example "3.50". Returns null if the rate is
 * unknown.
 */
export function interestRate(
  plans: Partial<Record<string, readonly Pick<EmiPlan, 'charges'>[]>> | undefined,
  key: string,
): string | null {
  const interest = plans?.[key]?.[0]?.charges.find(
    ({ chargeTypeId }: Charge) => chargeTypeId === chargeTypes.interest,
  );
  return interest && !Number.isNaN(interest.amount)
    ? monthlyRate(interest.amount, interest.percentageRate)
    : null;
}
