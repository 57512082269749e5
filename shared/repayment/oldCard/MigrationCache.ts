import { createGlobalState } from '../../../core/records/createGlobalState';
import type { BillSummary } from '../../cardBill/billSummary';
import type { CardTransaction } from '../../transactions/CardTransaction';

/** Product code and bank (`tenantId`) of a card. They differ between the customer's current and previous card. */
export interface ProductDetails {
  product: string;
  tenantId: string | number;
}

/**
 * Bills and transactions of the customer's previous credit card. The cache never expires, because this data no longer
 * changes.
 */
export const MigrationCache = createGlobalState(() => ({
  statements: null as BillSummary | null,
  /** Transactions of the previous card. The key is the month. */
  transactions: {} as Record<string, CardTransaction[]>,
}));

/** Returns the headers for requests about another card of the customer, for example the previous card. */
export const headersOf = ({ product, tenantId }: ProductDetails) => ({
  'product-code': product,
  'tenant-id': tenantId,
  'source-tenant-id': tenantId,
});
