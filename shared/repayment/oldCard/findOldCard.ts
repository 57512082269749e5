import { billSummary } from '../statements/billSummary';
import type { ProductDetails } from './MigrationCache';

/** Returns the customer's previous card. Returns undefined if there was none or its bank is unknown. */
export async function findOldCard(): Promise<ProductDetails | undefined> {
  // Uses the cached bills if possible, because the previous card never changes. They aren't cached if a link has opened
  // the page.
  const { migrationDetails } = billSummary.getData() ?? (await billSummary.ensureData());
  const { bank1ProductCode: product, bank1TenantId: tenantId } = migrationDetails ?? {};
  return product && tenantId !== undefined ? { product, tenantId } : undefined;
}
