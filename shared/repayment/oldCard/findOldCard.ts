import { billSummary } from '../../cardBill/billSummary';
import type { ProductDetails } from './MigrationCache';

/**
 * Returns the customer's previous card. Returns undefined if the customer had no other card, or if its bank is unknown.
 */
export async function findOldCard(): Promise<ProductDetails | undefined> {
  // Uses the cached bills if possible, because the data of the previous card never changes. The bills aren't cached yet
  // if a deep link has opened the page.
  const { migrationDetails } = billSummary.getData() ?? (await billSummary.ensureData());
  const { bank1ProductCode: product, bank1TenantId: tenantId } = migrationDetails ?? {};
  return product && tenantId !== undefined ? { product, tenantId } : undefined;
}
