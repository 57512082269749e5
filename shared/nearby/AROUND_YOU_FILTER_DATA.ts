import { createGlobalState } from '../../core/records/createGlobalState';

/** Store category that filters the stores nearby. Null shows all categories. */
export const AROUND_YOU_FILTER_DATA = createGlobalState<{ storeFilter: string | null }>(() => ({
  storeFilter: null,
}));
