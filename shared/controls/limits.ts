import { setInNested } from '../../core/helpers/lookups';
import { parseAmount } from '../../core/helpers/money';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { getMoney } from '../../ui/money/getMoney';
import type { LimitChanges, TransactionLimits } from '../card/details/cardChanges';

export const domains = ['domestic', 'international'] as const;
export type Domain = (typeof domains)[number];

/**
 * Limits for a single payment. `amountLimit` applies to all payments. The other limits apply to one payment channel
 * each.
 */
export interface CardLimits extends TransactionLimits {
  amountLimit?: number;
}

/**
 * Limits as the backend sends them. The backend requires `token` in a change request. `token` is undefined if the
 * customer can't change the limits.
 */
export interface VelocityProfile extends LimitChanges {
  token?: string;
}

interface Bounds {
  least?: number;
  /** Highest valid limit. The default is the customer's credit limit. */
  most?: number | null;
  /** Error texts. `tooLow` is also shown if the amount is invalid. */
  tooLow?: string;
  tooHigh?: (most: number) => string;
}

const UNKNOWN = 'We couldn’t check your credit limit. Please try again later.';

/**
 * Returns the error text for a limit as the customer types it, or "" if the limit is valid. A limit that exceeds the
 * maximum by less than one rupee is valid. While the credit limit is unknown, every limit is invalid.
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

/** Returns a note if the limit of a payment channel is higher than the per transaction limit, otherwise "". */
export const lowerLimitNote = (amount: number, { amountLimit }: CardLimits = {}): string =>
  amountLimit && amount > amountLimit
    ? `Payments above your per transaction limit of ${getMoney(amountLimit, true)} will still be declined.`
    : '';

interface EditedLimit {
  /** Path of the amount in the change request, for example "transactionLimits.domesticTransactionLimits.posLimit". */
  updatePath: string;
  amount?: string | number | null;
}

/**
 * Returns the body of the request that changes the limits. Limits without an amount are left out. If an amount is
 * invalid, the body is empty, so that no limit changes.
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
