import { createSessionStore } from '../../core/stores/createSessionStore';
import type { LatLng } from '../../platform/position';
import type { Brand, BrandShops, StorePin } from './Brand';

interface OfferAroundYou {
  /** Location of the customer. Null while it is unknown. */
  coordinates: LatLng | null;
  /** Address of the customer's location: a short version on one line, and the complete one. */
  currentAddress: { smallAddress: string; addressComponent: string } | null;

  // Search criteria:

  /** Centre of the search: the customer's location or another selected place. */
  selectedCoordinates: LatLng | null;
  selectedAddress: string;
  /** Code of the selected category. Null for all categories. */
  categoryCodes: string | null;
  searchedQuery: string;

  // Search results:

  /** Null until the results are loaded. */
  brandsList: readonly Brand[] | null;
  /** Number of the next page to load. */
  page: number;
  isLoadingPage: boolean;
  hasFailed: boolean;

  /** Stores of the brand that the customer opened last. */
  brandOfferDescriptionData: BrandShops | null;
  /** Brand whose stores are loading. */
  loadingBrand: string | null;
  /** Store that the customer selected last. */
  selectedStoreUuid: string | null;

  /** Radius of the map search around the customer, in kilometres. */
  radius: number;
  storePins: readonly StorePin[];

  /** Resets the whole store before a new search. */
  resetAroundYouData: () => void;
}

/** State that the pages with stores nearby share. The requests are in the files of these pages. */
export const useOfferAroundYouStore = createSessionStore<OfferAroundYou>((set, _get, store) => ({
  coordinates: null,
  currentAddress: null,
  selectedCoordinates: null,
  selectedAddress: '',
  categoryCodes: null,
  searchedQuery: '',
  brandsList: null,
  page: 1,
  isLoadingPage: false,
  hasFailed: false,
  brandOfferDescriptionData: null,
  loadingBrand: null,
  selectedStoreUuid: null,
  radius: 5,
  storePins: [],
  resetAroundYouData: () => set(store.getInitialState(), true),
}));
