import { createSessionStore } from '../../../core/stores/createSessionStore';

/**
 * Ids of the purchases that the customer has repaid with reward points since login. Cached lists may still show these
 * purchases as unpaid.
 */
const useRepaidPurchases = createSessionStore<{ ids: ReadonlySet<string> }>(() => ({ ids: new Set() }));

export const markRepaid = (transactionId: string): void =>
  useRepaidPurchases.setState(({ ids }) => ({ ids: new Set(ids).add(transactionId) }));

interface Purchase {
  transactionId?: string;
  redeemed?: boolean;
}

export const useIsRepaid = ({ redeemed, transactionId = '' }: Purchase): boolean =>
  useRepaidPurchases(({ ids }) => ids.has(transactionId)) || redeemed === true;
