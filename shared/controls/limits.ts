import { setInNested } from '../../core/helpers/lookups';
import { parseAmount } from '../../core/helpers/money';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { getMoney } from '../../ui/money/getMoney';
import type { LimitChanges, TransactionLimits } from '../card/details/cardChanges';

export const domains = ['domestic', 'international'] as const;
export type Domain = (typeof domains)[number];

/**
 * Limits for a single payment. `amountLimit` applies to every payment, the other limits to the payments of a channel.
 */
export interface CardLimits extends TransactionLimits {
  amountLimit?: number;
}

/**
 * Limits as the backend sends them. `token` identifies them in a change request and is undefined if the customer can't
 * change limits.
 */
export interface VelocityProfile extends LimitChanges {
  token?: string;
}

interface Bounds {
  least?: number;
  /** Highest valid limit. The default is the customer's credit limit. */
  most?: number | null;
  /** Error texts. `tooLow` is also the error for an invalid amount. */
  tooLow?: string;
  tooHigh?: (most: number) => string;
}

const UNKNOWN = 'We couldn’t check your credit limit. Please try again later.';

/**
 * Returns the error text for a limit as the customer types it, or "" if the limit is valid. Paise above the highest
 * limit are ignored. No limit is valid while the credit limit is unknown.
 */
export function checkLimit(typed: string, bounds: Bounds = {}): string {
  const {
    least = 0,
    most = GLOBAL_DATA.cardLimit[0],
    tooLow = 'Please enter valid amount',
    tooHigh = (highest) => `Limit amount cannot be more than ${getMoney(highest, true)}`,
  } = bounds;
  const amount = parseAmount(typed);
  if (!(amount > 0) || amount < least) return tooLow;
  if (!most) return UNKNOWN;
  return Math.trunc(amount) > most ? tooHigh(most) : '';
}

/** Returns a note if the limit of a channel is higher than the limit per transaction, otherwise "". */
export const lowerOneCounts = (amount: number, { amountLimit }: CardLimits = {}): string =>
  amountLimit && amount > amountLimit
    ? `Your per transaction limit is ${getMoney(amountLimit, true)}. The lower of the two limits will apply.`
    : '';

interface EditedLimit {
  /** Path of the amount in the change request, for example "transactionLimits.domesticTransactionLimits.posLimit". */
  updatePath: string;
  amount?: string | number | null;
}

/**
 * Returns the body of the request that changes the limits. Limits without an amount are left out. If any amount is
 * invalid, the body is empty, so that nothing changes.
 */
export function limitChangesOf(limits: readonly EditedLimit[]): LimitChanges {
  const changes: LimitChanges = {};
  for (const { updatePath, amount } of limits) {
    if (!amount) continue;
    const value = parseAmount(String(amount));
    if (!Number.isFinite(value)) return {};
    setInNested(updatePath, value, changes);
  }
  return changes;
}
