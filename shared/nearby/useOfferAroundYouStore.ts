import { createSessionStore } from '../../core/stores/createSessionStore';
import type { LatLng } from '../../platform/position';
import type { Brand, BrandShops, StorePin } from './Brand';

interface OfferAroundYou {
  /** Customer's location. Null while unknown. */
  coordinates: LatLng | null;
  /** Address of the customer's location, as a short line and in full. */
  currentAddress: { smallAddress: string; addressComponent: string } | null;

  // Search criteria:

  /** Centre of the search: the customer's location, or a location that the customer has selected. */
  selectedCoordinates: LatLng | null;
  selectedAddress: string;
  /** Code of the selected category. Null for all categories. */
  categoryCodes: string | null;
  searchedQuery: string;

  // Search results:

  /**
   * Brands that the search has found. Null until the first search at the selected location has ended, and after a
   * failed search.
   */
  brandsList: readonly Brand[] | null;
  /** Number of the next page of brands to load. */
  page: number;
  isLoadingPage: boolean;
  hasFailed: boolean;

  /** Stores of the brand that the customer opened last. */
  brandOfferDescriptionData: BrandShops | null;
  /** Id of the brand whose stores are loading. Null if none are loading. */
  loadingBrand: string | null;
  selectedStoreUuid: string | null;

  /** Radius in which the map searches stores, in kilometres. */
  radius: number;
  storePins: readonly StorePin[];

  /** Clears the location, the search and its results. */
  resetAroundYouData: () => void;
}

/** State that the list and the map of nearby stores share. The requests are in `features/nearby`. */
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
