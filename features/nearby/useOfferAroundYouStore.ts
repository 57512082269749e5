import { createStore } from '../../core/stores/createStore';

interface OfferAroundYou {
  /** The category that the stores are filtered by; null for all. */
  categoryCodes: string | null;
}

/** What the screens with the stores around the customer share. */
export const useOfferAroundYouStore = createStore<OfferAroundYou>(() => ({ categoryCodes: null }));
