import { createGlobalState } from '../../core/records/createGlobalState';

/** The kind of shops that the search around the customer is for; null for all. */
export const AROUND_YOU_FILTER_DATA = createGlobalState<{ storeFilter: string | null }>(() => ({
  storeFilter: null,
}));
