import { handleAmountWithCommasAndCurrency } from '../../../core/helpers/money';
import { getProductType } from '../../../core/helpers/product';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { ProductType } from '../../../core/records/PRODUCT_CONSTANTS';
import { createStore } from '../../../core/stores/createStore';
import { balanceEmiPlan } from '../../emi/balanceEmiPlan';

interface HomeTab {
  productType: ProductType | null;
  /** The sheet for how much of the bill is to be paid in parts, and the amount in it as written. */
  showBalanceEmiDrawer: boolean;
  balanceEmiAmountEntered: string;
  getProductType: () => Promise<void>;
  handleConvertBalanceEmiDrawer: (showBalanceEmiDrawer: boolean) => void;
  processTextTwo: (typed: string) => void;
}

const written = (amount: string | number) =>
  handleAmountWithCommasAndCurrency(String(amount), Number.POSITIVE_INFINITY);

/** What the home tab keeps for itself. The company's data lies with its owners, from which each section draws. */
export const useHomeTab = createStore<HomeTab>((set) => ({
  productType: null,
  showBalanceEmiDrawer: false,
  balanceEmiAmountEntered: '',

  async getProductType() {
    try {
      set({ productType: await getProductType() });
    } catch (error) {
      EventLogger.errorEvent({ pageName: 'DashboardHome', methodName: 'getProductType', error });
    }
  },

  /** Each opening starts with the whole amount that may be converted. */
  handleConvertBalanceEmiDrawer(showBalanceEmiDrawer) {
    EventLogger.actionEvent({ action: 'BalanceEmiDrawerClick', pageName: 'DashboardHome' });
    const balanceEmiAmountEntered = written(balanceEmiPlan.known()?.maxEligibleAmt ?? '');
    set({ showBalanceEmiDrawer, balanceEmiAmountEntered });
  },

  processTextTwo: (typed) => set({ balanceEmiAmountEntered: written(typed) }),
}));
