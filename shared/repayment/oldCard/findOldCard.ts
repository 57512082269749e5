import { billSummary } from '../statements/billSummary';
import type { ProductDetails } from './MigrationCache';

/** The card that the customer had before this one; undefined for whoever had none, or where its bank isn't known. */
export async function findOldCard(): Promise<ProductDetails | undefined> {
  // The old card never changes any more. The statement page knows it already; a link may lead past that.
  const { migrationDetails } = billSummary.getData() ?? (await billSummary.ensureData());
  const { bank1ProductCode: product, bank1TenantId: tenantId } = migrationDetails ?? {};
  return product && tenantId !== undefined ? { product, tenantId } : undefined;
}
