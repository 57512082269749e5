import { createRecord } from '../../core/records/createRecord';

/** The kind of shops that the search around the customer is for; null for all. */
export const AROUND_YOU_FILTER_DATA = createRecord<{ storeFilter: string | null }>(() => ({
  storeFilter: null,
}));
