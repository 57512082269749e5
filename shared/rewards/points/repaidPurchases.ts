import { createSessionStore } from '../../../core/stores/createSessionStore';

/** Ids of purchases that points have repaid in this session. Lists that were read before don't know it. */
const useRepaidPurchases = createSessionStore<{ ids: ReadonlySet<string> }>(() => ({ ids: new Set() }));

export const markRepaid = (transactionId: string): void =>
  useRepaidPurchases.setState(({ ids }) => ({ ids: new Set(ids).add(transactionId) }));

interface Purchase {
  transactionId?: string;
  redeemed?: boolean;
}

/** Whether points have repaid it, as far as its record or this session knows. */
export const useIsRepaid = ({ redeemed, transactionId = '' }: Purchase): boolean =>
  useRepaidPurchases(({ ids }) => ids.has(transactionId)) || redeemed === true;
