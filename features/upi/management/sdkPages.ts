import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { isRouteName } from '../../../core/navigation/navigate';
import { RupayActivation } from '../../card/rupay/RupayActivation';
import { useCheckBalance } from '../balance/useCheckBalance';
import { checkUpiStatus } from '../bridge/checkUpiStatus';
import { getUiScanAndPay, getUiSendMoney, type PaymentResult } from '../bridge/payments';
import { tellUpiFailure } from '../bridge/runOnSdk';
import { removeVpaAccounts } from '../bridge/sessionToken';
import { type DashboardAction, dashboardActions, payType, processTypes } from '../bridge/upiEnums';
import { getUpiManagementUI, getUpiUiTransactionHistory } from '../bridge/upiRunners';
import { useUpiLite } from '../lite/useUpiLite';
import { useQuorvelUpi } from '../useQuorvelUpi';
import { useUpiPayment } from '../useUpiPayment';
import type { PendingListType } from './UpiManagement';

/** Where the customer was before UPI's pages. */
export function returnFromUpi(navigation: Pick<AppNavigator, 'navigate'> = new NavigationService()): void {
  const { returnScreen } = useQuorvelUpi.getState();
  navigation.navigate(isRouteName(returnScreen) ? returnScreen : 'HomeScreen');
}

/** Lets the customer pay on one of the SDK's pages and tells how it ended; false when nothing was paid. */
async function payOnSdkPage(pay: () => Promise<PaymentResult>): Promise<boolean> {
  try {
    const transactionData = await pay();
    useUpiLite.getState().getUpiLiteState();
    new NavigationService().navigate('UpiTransactionStatus', { transactionData });
    return true;
  } catch (error) {
    tellUpiFailure(error);
    return false;
  }
}

export const scanAndPay = () => payOnSdkPage(getUiScanAndPay);
export const sendMoneyUi = () =>
  payOnSdkPage(async () => {
    const result = await getUiSendMoney();
    useUpiPayment.getState().startPayment({ paymentData: { paymentType: payType.P2P_PAY } });
    return result;
  });

const openPending = (pendingListType: PendingListType) => async () =>
  RupayActivation.eventSubscriber.emitEvent(processTypes.PENDING_TRANSACTIONS, { pendingListType });

interface Refresh {
  fetchLatestUpiState(): Promise<void>;
  resetAll(): Promise<void>;
}

/** After the SDK's management page nothing that was known of UPI need hold. */
export async function refreshAfterManagement({ fetchLatestUpiState }: Pick<Refresh, 'fetchLatestUpiState'>) {
  removeVpaAccounts();
  await checkUpiStatus({ getNewSessionTokenState: true });
  await fetchLatestUpiState();
}

export async function onManagementPress(store: Refresh): Promise<void> {
  const answer = await getUpiManagementUI().catch(() => undefined);
  if (answer?.payload?.status === 'Exit') await store.resetAll();
  refreshAfterManagement(store);
}

const showFailure = (open: () => Promise<unknown>) => () => open().catch(tellUpiFailure);

/** What each button of the UPI home does. */
export const handlers: Readonly<Record<DashboardAction, (store: Refresh) => Promise<unknown>>> = {
  [dashboardActions.SCAN_AND_PAY]: scanAndPay,
  [dashboardActions.SCAN_QR]: scanAndPay,
  [dashboardActions.UI_SEND_MONEY]: sendMoneyUi,
  [dashboardActions.UI_UPI_TRANSACTION_HISTORY]: showFailure(getUpiUiTransactionHistory),
  [dashboardActions.COLLECT_REQUEST]: openPending('TRANSACTION'),
  [dashboardActions.COLLECT_MANDATE]: openPending('MANDATE'),
  [dashboardActions.LINK_RUPAY]: async () => new NavigationService().navigate('LinkRupay'),
  [dashboardActions.CHECK_BALANCE]: () => useCheckBalance.getState().startProcess(),
  [dashboardActions.MANAGEMENT]: onManagementPress,
};
