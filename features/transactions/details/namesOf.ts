import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import type { CardTransaction } from '../../../shared/transactions/CardTransaction';

/** Between whom the money went. Only the primary card holder sees who in the family has spent it. */
export function namesOf({ type, merchant = '', cardHolder }: CardTransaction): { from: string; to?: string } {
  if (type === 'credit') return { from: merchant };
  const { firstName, realId } = cardHolder ?? {};
  if (!firstName || !realId || GLOBAL_DATA.relationshipLevel !== 0) return { from: '', to: merchant };
  const isOwn = realId === String(GLOBAL_DATA.cardHolderToken);
  return { from: (isOwn && GLOBAL_DATA.firstName) || firstName, to: merchant };
}
