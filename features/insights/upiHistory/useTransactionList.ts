import { createSessionStore } from '../../../core/stores/createSessionStore';
import { getTransactionList as askForPage } from '../../../shared/upi/bridge/upiRunners';
import { useUnreadResult } from '../../../shared/upi/payment/useUnreadResult';
import { formatTransactionList, type TransactionRow } from './formatTransactionList';
import { getCurrentYearMonthDates } from './historyFilters';

export interface TransactionFilter {
  /** Name of a month, such as "March". The filter uses the latest month with this name. */
  MONTH: string | null;
  STATUS: readonly string[] | null;
  ACCOUNT_TYPE: readonly string[] | null;
}

interface TransactionListData {
  transactionList: readonly TransactionRow[];
  transactionFilter: TransactionFilter;
  uiState: 'DEFAULT' | 'LOADING' | 'CONTENT' | 'ERROR';
  refreshing: boolean;
  /** True if the backend may have more pages. */
  shouldFetch: boolean;
  /** True if the next page couldn't be loaded, so that older payments are missing. */
  isCutShort: boolean;
  showFilterModal: boolean;
  /** Number of payments that are already loaded. */
  offset: number;
}

interface TransactionListStore extends TransactionListData {
  /** Loads the next page. */
  getTransactionList(): Promise<void>;
  /** Clears the list and loads the first page with the selected filter. */
  getFreshTransactionList(): Promise<void>;
  /** Clears the list and loads the first page if the customer has made a payment since the last load. */
  renewAfterPayment(): void;
  resetFilters(): void;
  /** Clears the list. The selected filter stays. */
  reset(): void;
  changeState(changes: Partial<TransactionListData>): void;
}

/**
 * Number of payments to fetch with each request. The number is high, because the SDK needs a long time for each
 * request.
 */
const PAGE_SIZE = 100;
const noFilter: TransactionFilter = { MONTH: null, STATUS: null, ACCOUNT_TYPE: null };
const noRows = {
  transactionList: [],
  uiState: 'DEFAULT',
  refreshing: false,
  shouldFetch: true,
  isCutShort: false,
  offset: 0,
} as const satisfies Partial<TransactionListData>;

function bodyFor({ MONTH, STATUS, ACCOUNT_TYPE }: TransactionFilter, offset: number) {
  return {
    offset: String(offset),
    limit: String(PAGE_SIZE),
    ...(MONTH && getCurrentYearMonthDates(MONTH)),
    ...(ACCOUNT_TYPE && { accountTypes: ACCOUNT_TYPE }),
    ...(STATUS && { statuses: STATUS }),
  };
}

/** Customer's UPI payments, with pagination and a filter. */
export const useTransactionList = createSessionStore<TransactionListStore>((set, get) => {
  /**
   * Identifies the current list of payments, so that late responses for an earlier list are ignored. `filter` applies
   * to all pages of the list.
   */
  let list = { filter: noFilter, payments: 0 };

  function reset(): void {
    list = { filter: noFilter, payments: 0 };
    set(noRows);
  }

  return {
    ...noRows,
    transactionFilter: noFilter,
    showFilterModal: false,

    async getTransactionList() {
      const { refreshing, shouldFetch, transactionFilter, offset } = get();
      if (refreshing || !shouldFetch) return;
      const own = list;
      const isFirst = offset === 0;
      // Copies the filter for all pages of the list, because the customer may select another filter without applying
      // it.
      if (isFirst)
        Object.assign(own, { filter: transactionFilter, payments: useUnreadResult.getState().count });
      set({ refreshing: true, isCutShort: false, ...(isFirst && { uiState: 'LOADING' }) });
      try {
        const page = await askForPage(bodyFor(own.filter, offset));
        if (own !== list) return;
        set({
          transactionList: [...get().transactionList, ...formatTransactionList(page)],
          uiState: 'CONTENT',
          refreshing: false,
          shouldFetch: page.length === PAGE_SIZE,
          offset: offset + page.length,
        });
      } catch {
        if (own === list)
          set({ refreshing: false, ...(isFirst ? { uiState: 'ERROR' } : { isCutShort: true }) });
      }
    },

    getFreshTransactionList() {
      reset();
      return get().getTransactionList();
    },

    renewAfterPayment() {
      const isOld = list.payments !== useUnreadResult.getState().count;
      if (get().uiState !== 'DEFAULT' && isOld) get().getFreshTransactionList();
    },

    resetFilters: () => set({ transactionFilter: noFilter }),
    reset,
    changeState: set,
  };
});
