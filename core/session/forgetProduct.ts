import { GLOBAL_DATA } from './GLOBAL_DATA';
import { setMigrationOffer } from './migrationOffer';

/**
 * Removes the card product and a migration offer from the session, so that the app's start page determines the
 * customer's product again.
 */
export function forgetProduct(): void {
  Object.assign(GLOBAL_DATA, { product: null, tenantId: null, bankCode: null });
  setMigrationOffer(false);
}
