import { arrayAt, numberAt, objectsAt, stringAt } from '../../core/helpers/lookups';
import { amountAt } from '../../core/helpers/money';
import { amountOrNaN } from './amounts';

/** Charge of an EMI, for example its interest or processing fee. */
export interface Charge {
  displayText?: string;
  displaySubText?: string;
  amount: number;
  /** Maximum of a percentage charge, in rupees. */
  maxAmount?: number;
  /** "%" if `amount` is a percentage, "FLAT" if it is in rupees. */
  amountType?: string;
  /** Says whether a percentage in `amount` is a monthly rate ("MPR") or a yearly rate (all other values). */
  percentageRate?: string;
  chargeTypeId?: number;
}

/** Values of `chargeTypeId`. */
export const chargeTypes = { interest: -1, processing: 8, foreclosure: 9 } as const;

/** Conditions for converting an amount to EMIs. */
export interface EmiPlan {
  charges: Charge[];
  minInstalmentAmount: number;
  minTxnAmount: number;
  /** Available tenures, in ascending order. Their unit is `tenureUnit`. */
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
  ) as number[]; // This cast is safe, because the filter only keeps numbers.

export const emiPlanOf = (record: unknown): EmiPlan => ({
  charges: chargesOf(record),
  minInstalmentAmount: amountOrNaN('minInstalmentAmount', record),
  minTxnAmount: amountOrNaN('minTxnAmount', record),
  tenures: numbersAt('tenures', record),
  tenureUnit: stringAt('tenureUnit', record) ?? '',
});
