import { createRecord } from '../../../core/records/createRecord';
import type { Shop } from '../Shop';

/** What the search near the customer has found last, for the page that lists all of it. */
export const physicalStoresCache = createRecord<{ physicalStores: readonly Shop[] }>(() => ({
  physicalStores: [],
}));
