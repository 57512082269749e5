import { errorNames } from '../../../core/errors/QuorvelError';
import { stringAt } from '../../../core/helpers/lookups';
import type { StoreAccess } from '../../../core/stores/storeHelpers';
import { formatMandateList } from '../bridge/formatMandateList';
import { type DashboardAction, dashboardActions } from '../bridge/upiEnums';
import { getPendingMandates, getPendingTransactions } from '../bridge/upiRunners';
import { dashboardActionsList } from '../home/payItems';
import { useDashboardStore } from '../home/useDashboardStore';
import type { UpiManagementData } from './UpiManagement';

type Store = StoreAccess<UpiManagementData>;
const TransactionListUpdateTypes = { Add: 'Add', Update: 'Update' } as const;

/** How each list of pending requests is loaded and which button opens it. */
const lists = {
  TRANSACTION: {
    action: dashboardActions.COLLECT_REQUEST,
    id: 'gatewayTransactionId',
    load: getPendingTransactions,
  },
  MANDATE: {
    action: dashboardActions.COLLECT_MANDATE,
    id: 'gatewayMandateId',
    load: async () =>
      formatMandateList(await getPendingMandates({ status: 'PENDING', offset: '0', limit: '100' })),
  },
} as const;

/**
 * Adds a button for pending requests to the payment shortcuts on the home page, in front of all others. The button
 * stays until the shortcuts are reset.
 */
function addShortcut(action: keyof typeof dashboardActionsList): void {
  const { dashboardItems, changeState } = useDashboardStore.getState();
  if (!dashboardItems || dashboardItems.items.some(({ redirectValue }) => redirectValue === action)) return;
  changeState({
    dashboardItems: { ...dashboardItems, items: [dashboardActionsList[action], ...dashboardItems.items] },
  });
}

function markButton({ set }: Store, id: DashboardAction, showDot: boolean): void {
  set(({ dashboardActions: actions }) => {
    const button = actions[id];
    return button ? { dashboardActions: { ...actions, [id]: { ...button, showDot } } } : {};
  });
}

/** Shows or hides the notification dot of a button, depending on whether requests are pending. Never rejects. */
const followRequests =
  (action: keyof typeof dashboardActionsList, load: () => Promise<unknown>) =>
  (store: Store) =>
  async (): Promise<void> => {
    try {
      await load();
      addShortcut(action);
      markButton(store, action, true);
    } catch {
      markButton(store, action, false);
    }
  };
export const handlePaymentRequest = followRequests(lists.TRANSACTION.action, getPendingTransactions);
export const handleAutopayRequest = followRequests(lists.MANDATE.action, () =>
  getPendingMandates({ status: 'PENDING' }),
);

/** Returns true if the error means that no requests are pending. The SDK returns an error for an empty list. */
const isNobodyAsking = (error: unknown) => {
  const name = stringAt('name', error);
  return name === errorNames.MissingValues || name === errorNames.UnknownValue;
};

/**
 * Loads the pending collect requests or mandates, depending on `pendingListType`. With the type "Update", only removes
 * the request `updateId` from the list, after the customer has approved or declined it.
 */
export const getPendingTransactionList =
  (store: Store) =>
  async (
    type: keyof typeof TransactionListUpdateTypes = 'Add',
    { updateId }: { updateId?: unknown } = {},
  ): Promise<void> => {
    const { set, get } = store;
    const { pendingTransactionList: before, pendingListType } = get();
    const { action, id, load } = lists[pendingListType];
    if (type === 'Update') {
      const pendingTransactionList = before.filter((request) => request[id] !== updateId);
      set(() => ({ pendingTransactionList, pendingTransactionUiState: 'CONTENT' }));
      markButton(store, action, pendingTransactionList.length > 0);
      return;
    }
    set(() => ({ pendingTransactionUiState: 'LOADING', pendingTransactionList: [] }));
    const answer = await load().then(
      (pendingTransactionList) => ({ pendingTransactionList, pendingTransactionUiState: 'CONTENT' as const }),
      (error) => ({ pendingTransactionUiState: isNobodyAsking(error) ? 'CONTENT' : 'ERROR' }) as const,
    );
    // Ignores the response if the customer has selected another type of pending requests while the list was loading.
    if (get().pendingListType === pendingListType) set(() => answer);
  };
