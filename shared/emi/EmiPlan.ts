import { arrayAt, numberAt, objectsAt, stringAt } from '../../core/helpers/lookups';
import { amountAt } from '../../core/helpers/money';
import { amountOrNaN } from './amounts';

/** One line of what an EMI costs. */
export interface Charge {
  displayText?: string;
  displaySubText?: string;
  amount: number;
  /** What a rate comes to at most, in rupees. */
  maxAmount?: number;
  /** "%" for a rate, "FLAT" for rupees. */
  amountType?: string;
  /** What a rate is for: "MPR" a month, anything else a year. */
  percentageRate?: string;
  chargeTypeId?: number;
}

/** By their `chargeTypeId`. */
export const chargeTypes = { interest: -1, processing: 8, foreclosure: 9 } as const;

/** What a card may be paid off by, and for how much. */
export interface EmiPlan {
  charges: Charge[];
  minInstalmentAmount: number;
  minTxnAmount: number;
  /** The shortest first. */
  tenures: number[];
  tenureUnit: string;
}

export const chargesOf = (record: unknown): Charge[] =>
  (objectsAt('charges', record) ?? []).map((charge) => ({
    displayText: stringAt('displayText', charge),
    displaySubText: stringAt('displaySubText', charge),
    amount: amountOrNaN('amount', charge),
    maxAmount: amountAt('maxAmount', charge),
    amountType: stringAt('amountType', charge),
    percentageRate: stringAt('percentageRate', charge),
    chargeTypeId: numberAt('chargeTypeId', charge),
  }));

export const numbersAt = (path: string, record: unknown): number[] =>
  (arrayAt(path, record) ?? []).filter(
    (item) => typeof item === 'number' && Number.isFinite(item),
  ) as number[]; // Just looked at.

export const emiPlanOf = (record: unknown): EmiPlan => ({
  charges: chargesOf(record),
  minInstalmentAmount: amountOrNaN('minInstalmentAmount', record),
  minTxnAmount: amountOrNaN('minTxnAmount', record),
  tenures: numbersAt('tenures', record),
  tenureUnit: stringAt('tenureUnit', record) ?? '',
});
