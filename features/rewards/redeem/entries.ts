import { required } from '../../../core/errors/basicValidators';
import { isUnsettled } from '../../../core/helpers/isUnsettled';
import { booleanAt, numberAt, objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { pointsFor } from '../../../shared/rewards/points/spendPoints';

/** A purchase that points can repay. */
export interface RedeemableTransaction {
  transactionId: string;
  /** Rupees, as everywhere here. */
  amount: number;
  redeemed: boolean;
  category?: string;
  merchant?: string;
  merchantLogo?: string;
  /** Not settled yet. */
  isPending: boolean;
}

/** One thing that points can be spent on. */
export type Entry =
  | { kind: 'points'; amount: number }
  | ({ kind: 'transaction' } & RedeemableTransaction)
  /** Stands for the larger amounts, until there are points for them. */
  | { kind: 'locked' };

/** The amounts that the backend offers beside the purchases. */
export function tokensOf(answer: unknown): number[] {
  const tokens = (objectsAt('tokens', answer) ?? []).map((token) => numberAt('amount', token) ?? 0);
  const amounts = tokens.filter((amount) => amount > 0);
  return amounts.length > 0 ? amounts : [50, 100];
}

/** An answer without a list has none; one of another kind says nothing. */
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

/** What these points can be spent on; nothing where they are too few. Purchases are repaid with the customer's own alone. */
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
