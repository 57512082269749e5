import { createRecord } from '../../../core/records/createRecord';
import type { CardTransaction } from '../../transactions/CardTransaction';
import type { BillSummary } from '../statements/billSummaryOf';

/** Who answers for a card: a customer's earlier one has another product and another bank. */
export interface ProductDetails {
  product: string;
  tenantId: string | number;
}

export interface MigrationDetails {
  bank1ProductCode?: string;
  bank1TenantId?: string | number;
  /** Those in which the old card was used. */
  months?: Record<string, { startDate: string; endDate: string }>;
}

/** What is known of the card that a customer had before this one. It never changes any more. */
export const MigrationCache = createRecord(() => ({
  statements: null as BillSummary | null,
  /** The old card's answers, by month. */
  transactions: {} as Record<string, CardTransaction[]>,
  /** As the new card's bill names them; null for who had no other card. */
  migrationDetails: null as MigrationDetails | null,
}));

/** The old card, where its bank is known. */
export function oldCard(): ProductDetails | undefined {
  const { bank1ProductCode: product, bank1TenantId: tenantId } = MigrationCache.migrationDetails ?? {};
  return product && tenantId !== undefined ? { product, tenantId } : undefined;
}

/** The headers of a request that is about a customer's earlier card. */
export const headersOf = ({ product, tenantId }: ProductDetails) => ({
  'product-code': product,
  'tenant-id': tenantId,
  'source-tenant-id': tenantId,
});
