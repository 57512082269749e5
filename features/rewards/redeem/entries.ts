import { required } from '../../../core/errors/basicValidators';
import { isUnsettled } from '../../../core/helpers/isUnsettled';
import { booleanAt, numberAt, objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { pointsFor } from '../../../shared/rewards/points/spendPoints';

/** Purchase that the customer can repay with reward points. */
export interface RedeemableTransaction {
  transactionId: string;
  /** Amount in rupees, not in points. */
  amount: number;
  redeemed: boolean;
  category?: string;
  merchant?: string;
  merchantLogo?: string;
  /** True if the bank hasn't settled the purchase yet. */
  isPending: boolean;
}

/**
 * Something that the customer can pay with reward points: a part of the bill ("points") or a purchase ("transaction").
 */
export type Entry =
  | { kind: 'points'; amount: number }
  | ({ kind: 'transaction' } & RedeemableTransaction)
  /** Placeholder for amounts that cost more points than the customer has. */
  | { kind: 'locked' };

/**
 * Returns the amounts in rupees that the customer can pay towards the bill with points. If the response contains no
 * amounts, returns ₹ 50 and ₹ 100.
 */
export function tokensOf(answer: unknown): number[] {
  const tokens = (objectsAt('tokens', answer) ?? []).map((token) => numberAt('amount', token) ?? 0);
  const amounts = tokens.filter((amount) => amount > 0);
  return amounts.length > 0 ? amounts : [50, 100];
}

/**
 * Parses the purchases that the customer can repay with reward points. If the response has no list of purchases,
 * returns an empty list.
 */
export function transactionsOf(answer: unknown): RedeemableTransaction[] {
  const details = objectAt('transactionDetails', required(objectAt('', answer), 'record'));
  return (objectsAt('transactionsSummary', details) ?? []).flatMap((record) => {
    const transactionId = stringAt('transactionId', record);
    const amount = numberAt('amount', record);
    if (!transactionId || !amount || amount <= 0) return [];
    return {
      transactionId,
      amount,
      redeemed: booleanAt('redeemed', record) ?? true,
      category: stringAt('category', record),
      merchant: stringAt('merchant', record),
      merchantLogo: stringAt('merchantLogo', record),
      isPending: isUnsettled(stringAt('state', record)),
    };
  });
}

const MAX_PURCHASES = 6;

/**
 * Returns the bill amounts and the purchases that the customer has enough points to pay. Returns an empty list if the
 * number of points is unknown.
 */
export function entriesFor(
  points: number | null,
  tokens: readonly number[],
  transactions: readonly RedeemableTransaction[],
): Entry[] {
  if (points === null) return [];
  const isCovered = (amount: number) => pointsFor(amount) <= points;
  const amounts = tokens.filter(isCovered).map((amount) => ({ kind: 'points', amount }) as const);
  const locked = tokens.every(isCovered) ? [] : [{ kind: 'locked' } as const];
  const purchases = transactions
    .slice(0, MAX_PURCHASES)
    .filter(({ redeemed, amount }) => !redeemed && isCovered(amount))
    .map((transaction) => ({ kind: 'transaction', ...transaction }) as const);
  return amounts.length + purchases.length > 0 ? [...amounts, ...locked, ...purchases] : [];
}
