import { createGlobalState } from '../../core/records/createGlobalState';

/** Code of the store category that the list of nearby stores shows. Null shows all categories. */
export const AROUND_YOU_FILTER_DATA = createGlobalState<{ storeFilter: string | null }>(() => ({
  storeFilter: null,
}));
