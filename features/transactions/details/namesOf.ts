import { isMainHolder } from '../../../core/session/cardHolder';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import type { CardTransaction } from '../../../shared/transactions/CardTransaction';

/**
 * Returns the sender and the recipient of the money. Only the main card holder sees the name of the family member who
 * has paid.
 */
export function namesOf({ type, merchant = '', cardHolder }: CardTransaction): { from: string; to?: string } {
  if (type === 'credit') return { from: merchant };
  const { firstName, realId } = cardHolder ?? {};
  if (!firstName || !realId || !isMainHolder()) return { from: '', to: merchant };
  const isOwn = realId === String(GLOBAL_DATA.cardHolderToken);
  return { from: (isOwn && GLOBAL_DATA.firstName) || firstName, to: merchant };
}
