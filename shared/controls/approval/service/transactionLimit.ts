import { wholeRupeesOf } from '../../../../core/helpers/money';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { checkLimit } from '../../limits';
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

/** A limit is set in whole rupees, and has to let the purchase through. */
export function checkForLimit(value: string, minimum: number): LimitEntry {
  const tooLow = `Amount should be greater than ${minimum.toFixed(2)}`;
  const errorMsg = checkLimit(wholeRupeesOf(value), { least: minimum, tooLow });
  return { isError: errorMsg !== '', errorMsg, value };
}

/** The limit to begin from: a round one, up to what a limit can be. Undefined where none lets the purchase through. */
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

/** Which limits stand in the purchase's way: "per transaction limit". */
export const limitName = ({ transactionLimitType }: Pick<VelocityLimit, 'transactionLimitType'>): string =>
  names[transactionLimitType] ?? 'per transaction limit';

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
