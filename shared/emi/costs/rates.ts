import { shortMoney } from '../../../ui/money/getMoney';
import { type Charge, chargeTypes, type EmiPlan } from '../EmiPlan';

const MONTHLY = 'MPR';

/** A yearly rate counts for a twelfth. */
export const monthlyRate = (rate: number, basis?: string): string =>
  (basis === MONTHLY ? rate : rate / 12).toFixed(2);

/** "₹ 199", "1.50% p.m." or "24.00%"; a dash where the backend says nothing. */
export function chargeText(value: number, valueType?: string, percentageType?: string): string {
  if (Number.isNaN(value)) return '–';
  if (valueType === 'FLAT') return shortMoney(value);
  if (valueType !== '%') return String(value);
  return percentageType === undefined
    ? `${value.toFixed(2)}%`
    : `${monthlyRate(value, percentageType)}% p.m.`;
}

/** What is left unpaid, or paid by the month, costs a month: "3.50". Null where the plans don't say. */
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
