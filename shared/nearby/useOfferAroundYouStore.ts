import { createSessionStore } from '../../core/stores/createSessionStore';
import type { LatLng } from '../../platform/position';
import type { Brand, BrandShops, StorePin } from './Brand';

interface OfferAroundYou {
  /** Where the customer is; null while that isn't known. */
  coordinates: LatLng | null;
  /** In one line, and with everything that the backend knows of it. */
  currentAddress: { smallAddress: string; addressComponent: string } | null;

  // What is looked for:

  /** Around this place: where the customer is, or another one that was chosen. */
  selectedCoordinates: LatLng | null;
  selectedAddress: string;
  /** One category, or null for all. */
  categoryCodes: string | null;
  searchedQuery: string;

  // What was found:

  /** Null while it isn't known. */
  brandsList: readonly Brand[] | null;
  /** The next one to ask for. */
  page: number;
  isLoadingPage: boolean;
  hasFailed: boolean;

  /** The brand that was opened last, with its shops. */
  brandOfferDescriptionData: BrandShops | null;
  /** The brand whose shops are asked for. */
  loadingBrand: string | null;
  /** The shop that the customer has chosen last. */
  selectedStoreUuid: string | null;

  /** On the map all shops within so many kilometres of the customer show. */
  radius: number;
  storePins: readonly StorePin[];

  /** The next search starts clean. */
  resetAroundYouData: () => void;
}

/** What the pages with the shops around the customer share. Its requests are with those pages. */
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
