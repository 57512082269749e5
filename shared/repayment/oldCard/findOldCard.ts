import { billSummary } from '../statements/billSummary';
import { MigrationCache, oldCard, type ProductDetails } from './MigrationCache';

/** The card that the customer had before this one; undefined for who had none. */
export async function findOldCard(): Promise<ProductDetails | undefined> {
  // The statement page knows already; a link may lead past it.
  if (!MigrationCache.migrationDetails) await billSummary.get();
  return oldCard();
}
