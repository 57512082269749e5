import { createGlobalState } from '../../../core/records/createGlobalState';
import type { CardTransaction } from '../../transactions/CardTransaction';
import type { BillSummary } from '../statements/billSummaryOf';

/** Product and bank of a card. The customer's previous card has a different product and bank. */
export interface ProductDetails {
  product: string;
  tenantId: string | number;
}

/** Data of the customer's previous card. The cache never expires, because this data no longer changes. */
export const MigrationCache = createGlobalState(() => ({
  statements: null as BillSummary | null,
  /** Transactions by month. */
  transactions: {} as Record<string, CardTransaction[]>,
}));

/** Returns the request headers for another card of the customer, for example the previous one. */
export const headersOf = ({ product, tenantId }: ProductDetails) => ({
  'product-code': product,
  'tenant-id': tenantId,
  'source-tenant-id': tenantId,
});
