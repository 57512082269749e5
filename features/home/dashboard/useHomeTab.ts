import { getProductType } from '../../../core/helpers/product';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { ProductType } from '../../../core/records/PRODUCT_CONSTANTS';
import { createStore } from '../../../core/stores/createStore';

interface HomeTab {
  productType: ProductType | null;
  getProductType: () => Promise<void>;
}

/** What the home tab keeps for itself. The company's data lies with its owners, from which each section draws. */
export const useHomeTab = createStore<HomeTab>((set) => ({
  productType: null,

  async getProductType() {
    try {
      set({ productType: await getProductType() });
    } catch (error) {
      EventLogger.errorEvent({ pageName: 'DashboardHome', methodName: 'getProductType', error });
    }
  },
}));
