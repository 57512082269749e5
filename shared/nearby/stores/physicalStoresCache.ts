import { createGlobalState } from '../../../core/records/createGlobalState';
import type { Shop } from '../Shop';

/** What the search near the customer has found last, for the page that lists all of it. */
export const physicalStoresCache = createGlobalState<{ physicalStores: readonly Shop[] }>(() => ({
  physicalStores: [],
}));
