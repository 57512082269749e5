import { getProductType } from '../../../core/helpers/product';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { ProductType } from '../../../core/records/PRODUCT_CONSTANTS';
import { createSessionStore } from '../../../core/stores/createSessionStore';

interface HomeTab {
  productType: ProductType | null;
  getProductType: () => Promise<void>;
}

/**
 * Stores the customer's card type for the home tab. All other backend data is in queries, which the sections of the tab
 * read directly.
 */
export const useHomeTab = createSessionStore<HomeTab>((set) => ({
  productType: null,

  async getProductType() {
    try {
      set({ productType: await getProductType() });
    } catch (error) {
      EventLogger.errorEvent({ pageName: 'DashboardHome', methodName: 'getProductType', error });
    }
  },
}));
