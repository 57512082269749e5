import { createGlobalState } from '../../../core/records/createGlobalState';
import type { Shop } from '../Shop';

/** Stores that the last search found. The page with all results reads them. */
export const physicalStoresCache = createGlobalState<{ physicalStores: readonly Shop[] }>(() => ({
  physicalStores: [],
}));
