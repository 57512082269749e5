import { GLOBAL_DATA } from './GLOBAL_DATA';
import { setMigrationOffer } from './migrationOffer';

/** The session speaks of no card any more, nor of a move to another one: the router works out which one it is. */
export function forgetProduct(): void {
  Object.assign(GLOBAL_DATA, { product: null, tenantId: null, bankCode: null });
  setMigrationOffer(false);
}
