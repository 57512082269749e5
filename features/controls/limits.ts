import { setInNested } from '../../core/helpers/lookups';

export const domains = ['domestic', 'international'] as const;
export type Domain = (typeof domains)[number];

/** Rupees by channel: "ecomLimit", "posLimit" and the like. */
export type ChannelLimits = Record<string, number | undefined>;

export interface TransactionLimits {
  domesticTransactionLimits?: ChannelLimits;
  internationalTransactionLimits?: ChannelLimits;
}

/** How much one payment may be: at most, and by channel. */
export interface CardLimits extends TransactionLimits {
  amountLimit?: number;
}

/** As the backend takes them. */
export interface LimitChanges {
  amountLimit?: number;
  transactionLimits?: TransactionLimits;
}

/** As it answers them; the token names them in a change. */
export interface VelocityProfile extends LimitChanges {
  token: string;
}

/** Said instead of saving a limit that is none. */
export const NO_AMOUNT = 'Please enter valid amount';

/** An amount as somebody typed it: "1,00,000" and "1240.50" are numbers, everything else is NaN. */
export function readTypedAmount(typed: string): number {
  const text = typed.replace(/[,\s]/g, '');
  return /^(\d+\.?\d*|\.\d+)$/.test(text) ? Number(text) : Number.NaN;
}

/** For a field of whole rupees, while somebody types: what stands behind a point are paise. */
export const wholeRupees = (typed: string): string => typed.split('.')[0].replace(/\D/g, '');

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
    const value = readTypedAmount(String(amount));
    if (!Number.isFinite(value)) return {};
    setInNested(updatePath, value, changes);
  }
  return changes;
}
