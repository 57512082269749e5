import { EventLogger } from '../../../core/logging/EventLogger';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import type { OfferFilters } from './offerFilters';

interface OfferFiltersStore extends OfferFilters {
  /**
   * True if the customer has pressed the EMI banner, but the list of offers isn't in view yet. As soon as it is in
   * view, the EMI filter is turned on.
   */
  isBannerClicked: boolean;
  handleApplyFilters: (filters: OfferFilters) => void;
  handleClearFilters: () => void;
  handleEMIswitch: () => void;
  /** Call this function when the offers tab is scrolled. `isReached` is true if the list of offers is in view. */
  handleScroll: (isReached: boolean) => void;
}

const none = { categories: [], more: [] } satisfies OfferFilters;
const log = (action: string) => EventLogger.actionEvent({ action, pageName: 'OffersScreen' });

export const useOfferFilters = createSessionStore<OfferFiltersStore>((set, get) => {
  const setEmi = (isOn: boolean) => {
    const others = get().more.filter((each) => each !== 'EMI');
    set({ more: isOn ? [...others, 'EMI'] : others });
  };
  return {
    ...none,
    isBannerClicked: false,

    handleApplyFilters({ categories, more }) {
      EventLogger.actionEvent({ pageName: 'OfferScreen', action: 'OfferFilterApply' });
      set({ categories, more });
    },
    handleClearFilters: () => set(none),

    handleEMIswitch() {
      log('EMI_Switch_Toggled');
      setEmi(!get().more.includes('EMI'));
    },

    handleScroll(isReached) {
      const { isBannerClicked, more } = get();
      if (isReached && isBannerClicked) {
        log('EMI_Banner_Pressed');
        set({ isBannerClicked: false });
        setEmi(true);
      } else if (!isReached && !isBannerClicked && more.includes('EMI')) setEmi(false);
    },
  };
});
