/*
 * Maps each dashboard action to the function that runs when its button is pressed. Only the
 * management handler uses the store it receives: it waits for the SDK's page, resets the store if
 * the answer has the status "Exit", and then starts a reload. The others start a payment or
 * balance check, or open a screen or list.
 */
import { NavigationService } from '../../../core/navigation/NavigationService';
import { RupayActivation } from '../../card/rupay/RupayActivation';
import { checkUpiStatus } from '../bridge/checkUpiStatus';
import { showUpiErrorToast } from '../bridge/runOnSdk';
import { removeVpaAccounts } from '../bridge/sessionToken';
import { type DashboardAction, dashboardActions, processTypes } from '../bridge/upiEnums';
import { getUpiManagementUI, getUpiUiTransactionHistory } from '../bridge/upiRunners';
import { scanAndPay, sendMoneyUi } from '../payment/payOnSdkPage';
import { useCheckBalance } from '../useCheckBalance';
import type { PendingListType } from './UpiManagement';

const openPending = (pendingListType: PendingListType) => async () =>
  RupayActivation.eventSubscriber.emitEvent(processTypes.PENDING_TRANSACTIONS, { pendingListType });

interface Refresh {
  fetchLatestUpiState(): Promise<void>;
  resetAll(): Promise<void>;
}

/** Reloads the whole UPI state, because the customer can change anything on the SDK's management page. */
export async function refreshAfterManagement({ fetchLatestUpiState }: Pick<Refresh, 'fetchLatestUpiState'>) {
  removeVpaAccounts();
  // The store reloads only after this check has finished. If the check rejects, the reload is
  // skipped and the caller gets the error.
  await checkUpiStatus({ getNewSessionTokenState: true });
  await fetchLatestUpiState();
}

async function onManagementPress(store: Refresh): Promise<void> {
  // A failed call becomes undefined, which skips the reset but still reaches the reload below.
  const answer = await getUpiManagementUI().catch(() => undefined);
  if (answer?.payload?.status === 'Exit') await store.resetAll();
  refreshAfterManagement(store);
}

/**
 * Takes `open` uncalled, so that it runs on each press and not while `handlers` is being built. A
 * rejection goes to the error toast.
 */
const showFailure = (open: () => Promise<unknown>) => () => open().catch(showUpiErrorToast);

/** Functions that run when the customer presses a button of the UPI section. */
export const handlers: Readonly<Record<DashboardAction, (store: Refresh) => Promise<unknown>>> = {
  [dashboardActions.SCAN_AND_PAY]: () => scanAndPay(),
  [dashboardActions.SCAN_QR]: () => scanAndPay(),
  [dashboardActions.UI_SEND_MONEY]: () => sendMoneyUi(),
  [dashboardActions.UI_UPI_TRANSACTION_HISTORY]: showFailure(getUpiUiTransactionHistory),
  [dashboardActions.COLLECT_REQUEST]: openPending('TRANSACTION'),
  [dashboardActions.COLLECT_MANDATE]: openPending('MANDATE'),
  [dashboardActions.LINK_RUPAY]: async () => new NavigationService().navigate('LinkRupay'),
  [dashboardActions.CHECK_BALANCE]: () => useCheckBalance.getState().startProcess(),
  [dashboardActions.MANAGEMENT]: onManagementPress,
};
