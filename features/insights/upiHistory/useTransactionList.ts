import { createSessionStore } from '../../../core/stores/createSessionStore';
import { getTransactionList as askForPage } from '../../../shared/upi/bridge/upiRunners';
import { useUnreadResult } from '../../../shared/upi/payment/useUnreadResult';
import { formatTransactionList, type TransactionRow } from './formatTransactionList';
import { getCurrentYearMonthDates } from './historyFilters';

export interface TransactionFilter {
  /** Name of a month, such as "March". Means the latest month with this name. */
  MONTH: string | null;
  STATUS: readonly string[] | null;
  ACCOUNT_TYPE: readonly string[] | null;
}

interface TransactionListData {
  transactionList: readonly TransactionRow[];
  transactionFilter: TransactionFilter;
  uiState: 'DEFAULT' | 'LOADING' | 'CONTENT' | 'ERROR';
  /** True while a page is loading. */
  refreshing: boolean;
  /** True if there are more pages. */
  shouldFetch: boolean;
  /** True if the next page couldn't be loaded, so that the list is incomplete. */
  isCutShort: boolean;
  showFilterModal: boolean;
  /** Number of payments that are already loaded. */
  offset: number;
}

interface TransactionListStore extends TransactionListData {
  /** Loads the next page. */
  getTransactionList(): Promise<void>;
  /** Loads the first page again with the current filter. */
  getFreshTransactionList(): Promise<void>;
  /** Loads the first page again if a payment has ended since the last load. */
  renewAfterPayment(): void;
  resetFilters(): void;
  /** Clears the list but keeps the filter. */
  reset(): void;
  changeState(changes: Partial<TransactionListData>): void;
}

/** Number of payments per page. The SDK loads pages slowly, so larger pages mean fewer waits while scrolling. */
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

/** Customer's UPI payments, loaded page by page. */
export const useTransactionList = createSessionStore<TransactionListStore>((set, get) => {
  /** Identifies the current list. All its pages use one filter, and pages of an earlier list are ignored. */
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
      // The filter is fixed when the first page loads. Later changes only take effect when the customer applies them.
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
