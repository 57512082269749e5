import { EventLogger } from '../../../core/logging/EventLogger';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import type { OfferFilters } from './offerFilters';

interface OfferFiltersStore extends OfferFilters {
  /** True after a press on the EMI banner, until the offers are scrolled into view. Then the EMI filter is applied. */
  isBannerClicked: boolean;
  handleApplyFilters: (filters: OfferFilters) => void;
  handleClearFilters: () => void;
  handleEMIswitch: () => void;
  /** Called when the page is scrolled. `isReached` is true if the offers are in view. */
  handleScroll: (isReached: boolean) => void;
}

const none = { categories: [], more: [] } satisfies OfferFilters;
const log = (action: string) => EventLogger.actionEvent({ action, pageName: 'OffersScreen' });

/** Store with the filters for the list of offers. */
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
