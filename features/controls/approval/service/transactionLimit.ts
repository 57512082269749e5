import { wholeRupees } from '../../limits';
import { transactionTypes } from './swipeToPayEnums';
import type { Transaction } from './Transaction';

/** What the backend says of the limits that a purchase meets. All amounts are in rupees. */
export interface VelocityLimit {
  /** The purchase is above a limit that the customer may raise. */
  canShowTransactionLimit: boolean;
  amountLimit?: number;
  transactionLimitType: string;
  /** The least that lets the purchase through. */
  transactionLimitGreaterValue: number;
  /** Names the limits that are changed. */
  token?: string;
}

/** A new limit as it is typed, and what is wrong with it. */
export interface LimitEntry {
  isError: boolean;
  errorMsg: string;
  value: string;
}

export const noLimit = (): LimitEntry => ({ isError: false, errorMsg: '', value: '' });

/** In rupees. The amount of a purchase in another currency says nothing about it. */
export function leastLimit(
  { amount, currency }: Pick<Transaction, 'amount' | 'currency'>,
  { transactionLimitGreaterValue }: Pick<VelocityLimit, 'transactionLimitGreaterValue'>,
): number {
  return Math.max(currency === 'INR' ? amount : 0, transactionLimitGreaterValue || 0);
}

/** A limit has to let the purchase through. */
export function checkForLimit(typed: string, minimum: number | string): LimitEntry {
  const value = wholeRupees(typed);
  const isError = value === '' || Number(value) < Number(minimum);
  const errorMsg = isError ? `Amount should be greater than ${Number(minimum).toFixed(2)}` : '';
  return { isError, errorMsg, value };
}

/** The body that sets the limits in the purchase's way. No body for a limit of a kind that isn't known. */
export function getTransactionLimit(
  newLimit: number,
  { transactionLimitType, amountLimit }: Pick<VelocityLimit, 'transactionLimitType' | 'amountLimit'>,
): { isSuccess: boolean; reqBody: object | null } {
  const built = (reqBody: object) => ({ isSuccess: true, reqBody });
  const channel = (domain: 'domestic' | 'international') => ({
    transactionLimits: { [`${domain}TransactionLimits`]: { ecomLimit: newLimit } },
  });
  // The limit of one channel can't be above the card's own.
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
