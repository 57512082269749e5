import { setInNested } from '../../core/helpers/lookups';
import { parseAmount } from '../../core/helpers/money';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { getMoney } from '../../ui/money/getMoney';
import type { LimitChanges, TransactionLimits } from '../card/details/cardChanges';

export const domains = ['domestic', 'international'] as const;
export type Domain = (typeof domains)[number];

/** How much one payment may be: at most, and by channel. */
export interface CardLimits extends TransactionLimits {
  amountLimit?: number;
}

/** As it answers them; the token names them in a change. A customer without a profile has none to change. */
export interface VelocityProfile extends LimitChanges {
  token?: string;
}

interface Bounds {
  /** What the limit has to reach. */
  least?: number;
  /** The customer's credit limit, where nothing else is said. */
  most?: number | null;
  /** Said of an amount that is none, or too low, and of one that is too high. */
  tooLow?: string;
  tooHigh?: (most: number) => string;
}

const UNKNOWN = 'We couldn’t check your credit limit. Please try again later.';

/**
 * What is wrong with a limit as it is typed; empty when it can be saved. Paise above the highest one don't count. While
 * nobody knows the highest one, none can be saved.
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

/** For the limit of a channel that is above the one of every payment; empty where it isn't. */
export const lowerOneCounts = (amount: number, { amountLimit }: CardLimits = {}): string =>
  amountLimit && amount > amountLimit
    ? `Your per transaction limit is ${getMoney(amountLimit, true)}. The lower limit will apply.`
    : '';

interface EditedLimit {
  /** Where the amount stands in a change: "transactionLimits.domesticTransactionLimits.posLimit". */
  updatePath: string;
  amount?: string | number | null;
}

/** The change that sets the limits. One without an amount isn't set; with one that is no number, none is. */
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
