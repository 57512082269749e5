import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { isRouteName } from '../../../core/navigation/navigate';
import { toast } from '../../../platform/toast';
import { RupayActivation } from '../../card/rupay/RupayActivation';
import { useCheckBalance } from '../balance/useCheckBalance';
import { checkUpiStatus } from '../bridge/checkUpiStatus';
import { getUiScanAndPay, getUiSendMoney, type PaymentResult, type PayOptions } from '../bridge/payments';
import { tellUpiFailure } from '../bridge/runOnSdk';
import { removeVpaAccounts } from '../bridge/sessionToken';
import { type DashboardAction, dashboardActions, payType, processTypes } from '../bridge/upiEnums';
import { getUpiManagementUI, getUpiUiTransactionHistory } from '../bridge/upiRunners';
import { useUpiLite } from '../lite/useUpiLite';
import { OpenDashboardUtils } from '../openDashboard/OpenDashboardUtils';
import type { Onward } from '../payment/PaymentRequest';
import { useUnreadResult } from '../payment/useUnreadResult';
import { useQuorvelUpi } from '../useQuorvelUpi';
import { useUpiPayment } from '../useUpiPayment';
import type { PendingListType } from './UpiManagement';

/** Where the customer was before UPI's pages. */
export function returnFromUpi(navigation: Pick<AppNavigator, 'navigate'> = new NavigationService()): void {
  const { returnScreen } = useQuorvelUpi.getState();
  const isElsewhere = isRouteName(returnScreen) && returnScreen !== 'HomeScreen';
  // A flow that a notification started knows no other page, and not everybody has the home tab.
  navigation.navigate(isElsewhere ? returnScreen : OpenDashboardUtils.getReturnScreen());
}

const STATUS_PAGE = 'UpiTransactionStatus';

/** Tells how a payment ended that was still open: on its page, or in a word to whoever has gone on. */
function tellLate(transactionData: PaymentResult, onward?: Onward): void {
  const service = new NavigationService();
  const { status, payeeName = 'your payee' } = transactionData;
  // The first page of a stack goes by the stack's name.
  if (['UPI', STATUS_PAGE].includes(service.currentRouteName ?? ''))
    service.navigate(STATUS_PAGE, { transactionData, onward });
  else if (status === 'SUCCESS') toast.show(`Your payment to ${payeeName} was successful`, 'long');
  else if (status === 'FAIL') toast.show(`Your payment to ${payeeName} failed`, 'long');
}

/** Lets the customer pay on one of the SDK's pages and tells how it ended; false when nothing was paid. */
function payOnSdkPage(
  pay: (options: PayOptions) => Promise<PaymentResult>,
  signal?: AbortSignal,
): Promise<boolean> {
  const { requestNo } = useUpiPayment.getState();
  return new Promise((resolve) => {
    let isTold = false;
    const tell = (transactionData: PaymentResult) => {
      // A link may have brought another payment meanwhile, which waits below.
      const isLast = useUpiPayment.getState().requestNo === requestNo;
      const onward: Onward | undefined = isLast ? undefined : { wayBack: 'below' };
      if (isTold) return tellLate(transactionData, onward);
      isTold = true;
      useUnreadResult.setState({ isUnread: true });
      new NavigationService().navigate(STATUS_PAGE, { transactionData, onward });
      useUpiLite.getState().getUpiLiteState();
      resolve(true);
    };
    pay({ onPending: tell, signal }).then(tell, (error) => {
      tellUpiFailure(error);
      resolve(isTold);
    });
  });
}

export const scanAndPay = (signal?: AbortSignal) => payOnSdkPage(getUiScanAndPay, signal);
export const sendMoneyUi = (signal?: AbortSignal) => {
  useUpiPayment.getState().beginPayment({ paymentData: { paymentType: payType.P2P_PAY } });
  return payOnSdkPage(getUiSendMoney, signal);
};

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
