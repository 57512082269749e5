import { wholeRupeesOf } from '../../../../core/helpers/money';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { checkLimit } from '../../limits';
import { transactionTypes } from './swipeToPayEnums';
import type { Transaction } from './Transaction';

/** Limits that block a purchase, as the backend returns them. All amounts are in rupees. */
export interface VelocityLimit {
  /** True if the customer can increase the limit that blocks the purchase. */
  canShowTransactionLimit: boolean;
  /** Current per transaction limit. */
  amountLimit?: number;
  transactionLimitType: string;
  /** Minimum for the new limit according to the backend. 0 if the backend sends no minimum. */
  transactionLimitGreaterValue: number;
  /** Token for the request that changes the limits. */
  token?: string;
}

export interface LimitEntry {
  isError: boolean;
  errorMsg: string;
  value: string;
}

export const noLimit = (): LimitEntry => ({ isError: false, errorMsg: '', value: '' });

/**
 * Returns the minimum for the new limit, in rupees: the amount of the purchase, or `transactionLimitGreaterValue` if it
 * is higher. For a purchase in another currency, only `transactionLimitGreaterValue` counts, because limits are in
 * rupees.
 */
export function leastLimit(
  { amount, currency }: Pick<Transaction, 'amount' | 'currency'>,
  { transactionLimitGreaterValue }: Pick<VelocityLimit, 'transactionLimitGreaterValue'>,
): number {
  return Math.max(currency === 'INR' ? amount : 0, transactionLimitGreaterValue || 0);
}

/** Validates the typed limit, which must be at least `minimum`. Paise are ignored, because limits are whole rupees. */
export function checkForLimit(value: string, minimum: number): LimitEntry {
  const tooLow = `Amount should be greater than ${minimum.toFixed(2)}`;
  const errorMsg = checkLimit(wholeRupeesOf(value), { least: minimum, tooLow });
  return { isError: errorMsg !== '', errorMsg, value };
}

/**
 * Returns the initial value of the limit field: `least` rounded up to a multiple of ten, but at most the credit limit.
 * Returns undefined if the credit limit is unknown or lower than `least`.
 */
export function proposedLimit(least: number): string | undefined {
  const round = Math.ceil(least / 10) * 10;
  const proposed = Math.min(round, Math.trunc(GLOBAL_DATA.cardLimit[0] ?? 0));
  return proposed >= least ? String(proposed) : undefined;
}

const names: Record<string, string | undefined> = {
  DOMESTIC_LIMIT: 'limit for online payments in India',
  INTERNATIONAL_LIMIT: 'limit for online payments abroad',
  AMOUNT_DOMESTIC_LIMIT: 'per transaction limit and limit for online payments in India',
  AMOUNT_INTERNATIONAL_LIMIT: 'per transaction limit and limit for online payments abroad',
};

/** Returns the name of the limit that blocks the purchase, for example "per transaction limit". */
export const limitName = ({ transactionLimitType }: Pick<VelocityLimit, 'transactionLimitType'>): string =>
  names[transactionLimitType] ?? 'per transaction limit';

/**
 * Returns the request body that increases the limits which block the purchase. `reqBody` is null if the limit type is
 * unknown.
 */
export function getTransactionLimit(
  newLimit: number,
  { transactionLimitType, amountLimit }: Pick<VelocityLimit, 'transactionLimitType' | 'amountLimit'>,
): { isSuccess: boolean; reqBody: object | null } {
  const built = (reqBody: object) => ({ isSuccess: true, reqBody });
  const channel = (domain: 'domestic' | 'international') => ({
    transactionLimits: { [`${domain}TransactionLimits`]: { ecomLimit: newLimit } },
  });
  // The limit of a payment channel can't be higher than the per transaction limit (`amountLimit`). If necessary, both
  // limits are increased.
  const raised = amountLimit && newLimit > amountLimit ? { amountLimit: newLimit } : {};

  if (newLimit > 0) {
    switch (transactionLimitType) {
      case transactionTypes.AMOUNT_LIMIT:
        return built({ amountLimit: newLimit });
      case transactionTypes.AMOUNT_DOMESTIC_LIMIT:
        return built({ ...channel('domestic'), amountLimit: newLimit });
      case transactionTypes.AMOUNT_INTERNATIONAL_LIMIT:
        return built({ ...channel('international'), amountLimit: newLimit });
      case transactionTypes.DOMESTIC_LIMIT:
        return built({ ...channel('domestic'), ...raised });
      case transactionTypes.INTERNATIONAL_LIMIT:
        return built({ ...channel('international'), ...raised });
    }
  }
  return { isSuccess: false, reqBody: null };
}
