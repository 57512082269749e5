import { createSessionStore } from '../../../core/stores/createSessionStore';
import { getTransactionList as askForPage } from '../../../shared/upi/bridge/upiRunners';
import { useUnreadResult } from '../../../shared/upi/payment/useUnreadResult';
import { formatTransactionList, type TransactionRow } from './formatTransactionList';
import { getCurrentYearMonthDates } from './historyFilters';

export interface TransactionFilter {
  /** By its name: the latest one. */
  MONTH: string | null;
  STATUS: readonly string[] | null;
  ACCOUNT_TYPE: readonly string[] | null;
}

interface TransactionListData {
  transactionList: readonly TransactionRow[];
  transactionFilter: TransactionFilter;
  uiState: 'DEFAULT' | 'LOADING' | 'CONTENT' | 'ERROR';
  /** A page is on its way. */
  refreshing: boolean;
  /** There are more. */
  shouldFetch: boolean;
  /** The next page couldn't be read: what is shown isn't all there is. */
  isCutShort: boolean;
  showFilterModal: boolean;
  /** How many the provider has listed. */
  offset: number;
}

interface TransactionListStore extends TransactionListData {
  /** Loads the next page. */
  getTransactionList(): Promise<void>;
  /** Begins again, with the filter as it is now. */
  getFreshTransactionList(): Promise<void>;
  /** Begins again where a payment has ended since. */
  renewAfterPayment(): void;
  resetFilters(): void;
  /** Forgets the rows; the filter stays. */
  reset(): void;
  changeState(changes: Partial<TransactionListData>): void;
}

/** A customer who scrolls on stands still at the end of each page until the next one has come by way of the SDK. */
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

/** The customer's UPI payments, page by page. */
export const useTransactionList = createSessionStore<TransactionListStore>((set, get) => {
  /** The list that is shown: its pages all go by one filter, and a page for an earlier list is dropped. */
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
      // What is chosen later counts once it is applied.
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
