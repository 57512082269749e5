import { createGlobalState } from '../../../core/records/createGlobalState';
import type { CardTransaction } from '../../transactions/CardTransaction';
import type { BillSummary } from '../statements/billSummaryOf';

/** Who answers for a card: a customer's earlier one has another product and another bank. */
export interface ProductDetails {
  product: string;
  tenantId: string | number;
}

/** What is known of the card that a customer had before this one. It never changes any more. */
export const MigrationCache = createGlobalState(() => ({
  statements: null as BillSummary | null,
  /** The old card's answers, by month. */
  transactions: {} as Record<string, CardTransaction[]>,
}));

/** The headers of a request that is about a customer's earlier card. */
export const headersOf = ({ product, tenantId }: ProductDetails) => ({
  'product-code': product,
  'tenant-id': tenantId,
  'source-tenant-id': tenantId,
});
