import { createStore } from '../../core/stores/createStore';

interface OfferAroundYou {
  /** The category that the stores are filtered by; null for all. */
  categoryCodes: string | null;
  /** The next search starts clean. */
  resetAroundYouData: () => void;
}

/** What the screens with the stores around the customer share. */
export const useOfferAroundYouStore = createStore<OfferAroundYou>((set, _get, store) => ({
  categoryCodes: null,
  resetAroundYouData: () => set(store.getInitialState(), true),
}));
