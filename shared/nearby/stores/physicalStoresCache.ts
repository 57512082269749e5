import { createGlobalState } from '../../../core/records/createGlobalState';
import type { Shop } from '../Shop';

/** Stores that the last search has found. `EmiStoreList` shows all of them. */
export const physicalStoresCache = createGlobalState<{ physicalStores: readonly Shop[] }>(() => ({
  physicalStores: [],
}));
