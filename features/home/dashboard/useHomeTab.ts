import { getProductType } from '../../../core/helpers/product';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { ProductType } from '../../../core/records/PRODUCT_CONSTANTS';
import { createSessionStore } from '../../../core/stores/createSessionStore';

interface HomeTab {
  productType: ProductType | null;
  getProductType: () => Promise<void>;
}

/** What the home tab keeps for itself. The backend's data lies with its owners, from which each section draws. */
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
