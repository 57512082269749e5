import type { BillLastStatus } from '../../../../core/records/BILL_SUMMARY_DATA';
import type { MiniStatement } from '../../../../core/records/MINI_STATEMENT_DATA';
import type { ProductType } from '../../../../core/records/PRODUCT_CONSTANTS';
import { createStore } from '../../../../core/stores/createStore';

/** How much of the bill may become EMIs, and what must be paid first. */
export interface BalancePlan {
  maxEligibleAmt: number;
  downPaymentType?: string;
  downPaymentAmt?: number;
}

interface HomeTab {
  amountData: MiniStatement | null;
  showTransactionLoader: boolean;
  transactionFetchError: boolean;
  refreshing: boolean;
  showBalancePlaceholder: boolean;

  billLastStatus: BillLastStatus | null;
  /** Until the bill is known, and for a late one also what can be done about it. */
  showBillPlaceholder: boolean;
  repaymentEligibility: boolean;
  showSttlSummryBanner: boolean;

  /** Null until the answer; one that failed counts as no programme. */
  referralData: { referralActive: boolean | null } | null;
  productType: ProductType | null;

  /** Null: none is offered. */
  balanceEmiData: BalancePlan | null;
  showBalanceEmiDrawer: boolean;
  balanceEmiAmountEntered: string;

  showSessionExpiredModal: boolean;
}

/** What the home tab knows. Each load writes its own fields, each section reads what it draws. */
export const useHomeTab = createStore<HomeTab>(() => ({
  amountData: null,
  showTransactionLoader: true,
  transactionFetchError: false,
  refreshing: false,
  showBalancePlaceholder: false,

  billLastStatus: null,
  showBillPlaceholder: true,
  repaymentEligibility: false,
  showSttlSummryBanner: false,

  referralData: null,
  productType: null,

  balanceEmiData: null,
  showBalanceEmiDrawer: false,
  balanceEmiAmountEntered: '',

  showSessionExpiredModal: false,
}));
