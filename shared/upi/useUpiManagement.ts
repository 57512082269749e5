/*
 * Keeps the state of the UPI section on the home page and runs the actions that start there. A
 * refresh drops the cached session, then loads the next step and the UPI identity in parallel; an
 * identity load that is overtaken while it waits for the session hands over to the newest one.
 * Button presses pass the checks for a running action and for the lock before they reach a
 * handler. `startProcess` runs a flow on the SDK's pages and brings the customer back afterwards.
 * Two sheets open in response to state changes, not to direct calls.
 */
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { createSessionStore } from '../../core/stores/createSessionStore';
import { createMethods, type StoreAccess, stateChangeOf } from '../../core/stores/storeHelpers';
import { openLazySheetWhen } from '../../ui/sheets/lazySheets';
import { RupayActivation } from '../card/rupay/RupayActivation';
import type { SdkRequest } from '../paymentSdk/sdkMessages';
import { getPermissions } from './bridge/getPermissions';
import { askSdk } from './bridge/runOnSdk';
import { upiSession } from './bridge/sessionToken';
import { type DashboardAction, processTypes } from './bridge/upiEnums';
import * as requests from './bridge/upiRequests';
import { getRupayUPIState } from './bridge/upiTiles';
import { useExploreDashboard } from './explore/useExploreDashboard';
import { useUpiLite } from './lite/useUpiLite';
import { handlers, refreshAfterManagement } from './management/actionHandlers';
import { identityOf, noIdentity } from './management/identityOf';
import {
  getPendingTransactionList,
  handleAutopayRequest,
  handlePaymentRequest,
} from './management/pendingRequests';
import type { UpiManagement, UpiManagementData } from './management/UpiManagement';
import { actionsFor } from './management/upiActions';
import { scanAndPay, sendMoneyUi } from './payment/payOnSdkPage';
import { returnFromUpi } from './returnFromUpi';
import { useQuorvelUpi } from './useQuorvelUpi';
import { useUpiLock } from './useUpiLock';
import { useUpiPayment } from './useUpiPayment';

/**
 * `resetState` puts this same object into the store again, so its nested objects and its empty
 * list must be replaced, never changed in place.
 */
const initialState: UpiManagementData = {
  uiState: 'DEFAULT',
  runningAction: null,
  upiButtonAction: undefined,
  dashboardActions: actionsFor(),
  upiDashboardUiState: 'HIDDEN',
  ...noIdentity,
  reactivationUiState: 'HIDDEN',
  pendingListType: 'TRANSACTION',
  pendingTransactionList: [],
  pendingTransactionUiState: 'LOADING',
};

type Store = StoreAccess<UpiManagement>;

/**
 * The promise of the latest `getUpiNumber` call, kept even after it has settled. A load compares
 * its own promise with this one to find out whether it has been overtaken.
 */
let newestQuery: Promise<void> | undefined;

/**
 * Loads the UPI ID and UPI number, and then the balance and the pending requests. A newer call replaces an older call
 * that is still loading, because the SDK drops requests if too many are waiting.
 */
const getUpiNumber = (store: Store) => (): Promise<void> => {
  // `own` has no value yet while `readIdentity` runs up to its first `await`, so `isNewest` may
  // only be called after that.
  const own = readIdentity(store, () => newestQuery === own);
  newestQuery = own;
  return own;
};

async function readIdentity({ set, get }: Store, isNewest: () => boolean): Promise<void> {
  try {
    const session = await upiSession.ensureData();
    // Returns the newest promise, so that the older caller also waits until the newest data is
    // there. With calls A, B and C, both A and B end when C ends.
    if (!isNewest()) return newestQuery;
    if (session.status !== 'LINKED') {
      // `noIdentity` overwrites the UPI ID and number of an earlier load, which would otherwise
      // stay visible after deregistration.
      set(() => ({ ...noIdentity, upiDashboardUiState: 'HIDDEN' }));
      await useExploreDashboard.getState().putInDashboardExplore();
      return;
    }
    set(() => ({ ...identityOf(session, GLOBAL_DATA.mobileNumber), upiDashboardUiState: 'CONTENT' }));
    // Not awaited, so UPI Lite doesn't delay the pending requests below, which run one after the
    // other.
    useUpiLite.getState().getUpiLiteState();
    await get().handlePaymentRequest();
    await get().handleAutopayRequest();
  } catch {
    if (!isNewest()) return newestQuery;
    // Keeps content that is already on the page and hides the section only if it was still
    // loading. The error ends here, so callers of `getUpiNumber` don't see it.
    set(({ upiDashboardUiState: shown }) => ({
      upiDashboardUiState: shown === 'LOADING' ? 'HIDDEN' : shown,
    }));
  }
}

const showNextStep =
  ({ set }: Store) =>
  async (): Promise<void> => {
    // `undefined` means that the next step hasn't been loaded yet, and `null` that it was loaded
    // and there is none.
    const upiButtonAction = (await getRupayUPIState()) ?? null;
    const { LINK_RUPAY } = actionsFor(upiButtonAction);
    // Takes over only LINK_RUPAY and reads the other actions from the current state, because
    // `getUpiNumber` runs in parallel and may have changed them, for example the dot on
    // COLLECT_REQUEST.
    set(({ dashboardActions }) => ({
      upiButtonAction,
      dashboardActions: { ...dashboardActions, LINK_RUPAY },
    }));
  };

const fetchLatestUpiState =
  ({ get }: Store) =>
  async (): Promise<void> => {
    // Must come first, because the loads below would otherwise reuse the cached session.
    upiSession.invalidate();
    await Promise.all([get().showNextStep(), get().getUpiNumber()]);
  };

/** Returns true if UPI is locked. In this case, also starts a UPI flow, which shows the customer why UPI is locked. */
function isLocked(): boolean {
  if (!useUpiLock.getState().disableUPIUseState) return false;
  RupayActivation.eventSubscriber.emitEvent(processTypes.MANAGEMENT);
  return true;
}

/**
 * Runs the action of a button in the UPI section. Ignores the button while another action is running. Otherwise,
 * tapping "Scan QR" twice would open a second scanner after the first payment.
 */
const onActionButtonPress =
  ({ set, get }: Store) =>
  async (id: string): Promise<void> => {
    // `isLocked` comes last because it also starts a flow, which an ignored press or an unknown id
    // must not do. `Object.hasOwn` rejects inherited names such as `toString`.
    if (get().runningAction || !Object.hasOwn(handlers, id) || isLocked()) return;
    const runningAction = id as DashboardAction;
    set(() => ({ runningAction }));
    try {
      await handlers[runningAction](get());
    } finally {
      // Also runs if the handler throws. Otherwise, the buttons would stay blocked.
      set(() => ({ runningAction: null }));
    }
  };

/** Requests that open the SDK's pages. */
const sdkPages: Readonly<Record<string, () => Promise<SdkRequest>>> = {
  MANAGEMENT: requests.getUpiManagement,
  UI_UPI_TRANSACTION_HISTORY: requests.getUpiUiTransactionHistoryPayload,
  INTENT: () => requests.getIncomingIntent({ intentData: useUpiPayment.getState().paymentData.intentUrl }),
};

const startProcess =
  ({ get }: Store): UpiManagement['startProcess'] =>
  async (navigation, { processType, signal }) => {
    // Waits until the page is focused, because a push notification may have opened another page above it.
    const goBack = () => navigation.whenFocused(() => returnFromUpi(navigation));
    if (processType === processTypes.SCAN_AND_PAY || processType === processTypes.UI_SEND_MONEY) {
      const pay = processType === processTypes.SCAN_AND_PAY ? scanAndPay : sendMoneyUi;
      const hasPaid = await pay(signal);
      // After a payment, the customer stays on the result page. After an abort, they have already
      // gone to another page.
      if (!hasPaid && !signal?.aborted) goBack();
      return;
    }
    const isKnown = Object.hasOwn(sdkPages, processType);
    const prepared = sdkPages[isKnown ? processType : 'MANAGEMENT']();
    const { payload } = await askSdk(prepared, (event) => event, { signal });
    // Clears the section before going back, so that the home page doesn't show the old UPI ID.
    if (payload?.status === 'Exit') await get().resetAll();
    goBack();
    // Also refreshes after an unknown flow, because that flow has shown the management page.
    if (!isKnown || processType === processTypes.MANAGEMENT) refreshAfterManagement(get());
  };

const startReactivation =
  ({ set }: Store) =>
  async (): Promise<boolean> => {
    set(() => ({ reactivationUiState: 'LOADING' }));
    await requests.updateUpiStatus({ status: 'INACTIVE' });
    const { isAllGranted, statusModalState } = await getPermissions();
    if (!isAllGranted) useQuorvelUpi.getState().changeState({ permissionModalState: statusModalState });
    // SIM_VERIFICATION opens the ReactivationSheet through the condition at the end of this
    // module.
    set(() => ({ reactivationUiState: isAllGranted ? 'SIM_VERIFICATION' : 'NOPERMISSION' }));
    return isAllGranted;
  };

const resetState =
  ({ set }: Store) =>
  (): void =>
    set(() => initialState);

const resetAll =
  ({ get }: Store) =>
  async (): Promise<void> => {
    get().resetState();
    await useExploreDashboard.getState().getDashboardButtons();
  };

/** Store for the UPI section of the home page. */
export const useUpiManagement = createSessionStore<UpiManagement>((set, get) => ({
  ...initialState,
  ...createMethods(
    { set, get },
    {
      changeState: stateChangeOf<UpiManagementData>,
      getUpiNumber,
      showNextStep,
      fetchLatestUpiState,
      onActionButtonPress,
      startProcess,
      startReactivation,
      getPendingTransactionList,
      handlePaymentRequest,
      handleAutopayRequest,
      resetState,
      resetAll,
    },
  ),
}));

/**
 * Adds the two names to the interface of the sheets module, so that `openLazySheetWhen` accepts
 * them. This has no effect at runtime.
 */
declare module '../../ui/sheets/lazySheets' {
  interface LazySheetNames {
    ReactivationSheet: true;
    SdkStatusBar: true;
  }
}

openLazySheetWhen(
  'ReactivationSheet',
  useUpiManagement,
  ({ reactivationUiState }) => reactivationUiState === 'SIM_VERIFICATION',
);
openLazySheetWhen('SdkStatusBar', useUpiManagement, ({ runningAction }) => runningAction !== null);
