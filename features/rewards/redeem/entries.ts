import { required } from '../../../core/errors/basicValidators';
import { isUnsettled } from '../../../core/helpers/isUnsettled';
import { booleanAt, numberAt, objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { pointsFor } from '../../../shared/rewards/points/spendPoints';

/** Purchase that can be paid with reward points. */
export interface RedeemableTransaction {
  transactionId: string;
  /** Amount in rupees. */
  amount: number;
  redeemed: boolean;
  category?: string;
  merchant?: string;
  merchantLogo?: string;
  /** True if the purchase isn't settled yet. */
  isPending: boolean;
}

/** Item that the customer can redeem points for. */
export type Entry =
  | { kind: 'points'; amount: number }
  | ({ kind: 'transaction' } & RedeemableTransaction)
  /** Placeholder for larger amounts, for which the customer doesn't have enough points yet. */
  | { kind: 'locked' };

/** Returns the amounts in rupees that can be redeemed against the bill. */
export function tokensOf(answer: unknown): number[] {
  const tokens = (objectsAt('tokens', answer) ?? []).map((token) => numberAt('amount', token) ?? 0);
  const amounts = tokens.filter((amount) => amount > 0);
  return amounts.length > 0 ? amounts : [50, 100];
}

/**
 * Parses the purchases that can be paid with points. A missing list counts as empty; throws if the response isn't an
 * object.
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
 * Returns the amounts and purchases that the customer has enough points for. Returns an empty list if there are none or
 * the points are unknown.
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
