import { createSessionStore } from '../../../core/stores/createSessionStore';

/**
 * Ids of purchases that were repaid with points in this session. Cached lists may still show these purchases as unpaid.
 */
const useRepaidPurchases = createSessionStore<{ ids: ReadonlySet<string> }>(() => ({ ids: new Set() }));

export const markRepaid = (transactionId: string): void =>
  useRepaidPurchases.setState(({ ids }) => ({ ids: new Set(ids).add(transactionId) }));

interface Purchase {
  transactionId?: string;
  redeemed?: boolean;
}

/** Returns true if the purchase was repaid with points. */
export const useIsRepaid = ({ redeemed, transactionId = '' }: Purchase): boolean =>
  useRepaidPurchases(({ ids }) => ids.has(transactionId)) || redeemed === true;
