import { createGlobalState } from '../../../core/records/createGlobalState';
import type { Shop } from '../Shop';

/** Nearby stores from the last search. `EmiStoreList` shows all of them. */
export const physicalStoresCache = createGlobalState<{ physicalStores: readonly Shop[] }>(() => ({
  physicalStores: [],
}));
