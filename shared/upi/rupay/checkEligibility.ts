/*
 * Decides which page or dialog a UPI button leads to. `checkEligibility` registers a new `UpiFlow`
 * in the store and runs it; the flow then offers the RuPay card, moves UPI to this phone, or asks
 * the SDK for the phone's state and opens the UPI pages. The store's `currentFlow` is the only
 * sign that a flow is still wanted, so the flow compares itself with it after waiting and before
 * it changes a dialog or opens a page. Errors from the steps end in `fail`, which shows the error
 * dialog.
 */
import { createQuorvelUPIError } from '../../../core/errors/errorFactory';
import { errorNames } from '../../../core/errors/QuorvelError';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import type { StoreAccess } from '../../../core/stores/storeHelpers';
import { RupayActivation } from '../../card/rupay/RupayActivation';
import { QuorvelUPISDK } from '../../paymentSdk/QuorvelUPISDK';
import { readSdkEvent, type SdkEvent } from '../../paymentSdk/sdkMessages';
import { checkUpiStatus } from '../bridge/checkUpiStatus';
import { getPermissions } from '../bridge/getPermissions';
import { initUpiSdk } from '../bridge/initUpiSdk';
import { replaceVpaAccounts, vpaAccountsIn } from '../bridge/linkedAccounts';
import { dashboardActions, processTypes } from '../bridge/upiEnums';
import { getSessionToken } from '../bridge/upiRequests';
import { markRead, openAfterResult } from '../payment/useUnreadResult';
import { useQuorvelUpi } from '../useQuorvelUpi';
import { useUpiLock } from '../useUpiLock';
import { useUpiManagement } from '../useUpiManagement';
import { defaultErrorMessage, MODAL_STATE, type ModalState } from './rupayStates';
import type { RupayActivationState } from './useRupayActivation';

const { sessionTokenState, errorCodes } = QuorvelUPISDK;

/** UPI flows that begin by fetching the UPI state of this phone, because their first page depends on this state. */
const onPhone: readonly string[] = [
  processTypes.SETUP,
  processTypes.SCAN_AND_PAY,
  processTypes.UI_UPI_TRANSACTION_HISTORY,
  processTypes.MANAGEMENT,
  processTypes.INTENT,
  processTypes.UI_SEND_MONEY,
  processTypes.LINK_RUPAY,
  processTypes.PENDING_TRANSACTIONS,
  dashboardActions.CHECK_BALANCE,
];

type Navigation = Pick<ScreenNavigation, 'navigate' | 'push'>;

/**
 * Runs a UPI flow from the press of a button until a page opens. The flow is cancelled if a newer flow starts or the
 * status dialog closes.
 */
class UpiFlow {
  /**
   * True during the second attempt to start the flow. The SDK may report missing permissions although they are granted,
   * so the flow is started once more.
   */
  private isRestarted = false;

  constructor(
    private readonly processType: string,
    private readonly navigation: Navigation,
    private readonly store: StoreAccess<RupayActivationState>,
  ) {}

  /**
   * The steps are awaited inside the `try`. Without `await`, a rejected step would bypass `fail`
   * and leave the loading dialog open.
   */
  async run(): Promise<void> {
    const { processType } = this;
    try {
      if (this.isLocked()) return;
      if (processType === processTypes.RUPAY_SETUP || processType === processTypes.RUPAY_UPI_SETUP)
        await this.offerRupayCard();
      else if (processType === processTypes.REACTIVATE_UPI) await this.startReactivation();
      else if (onPhone.includes(processType)) await this.askPhone(processType);
      else {
        const message = `Unknown processType -> ${processType} found in checkEligibility!`;
        throw createQuorvelUPIError(message, errorNames.MissingValues);
      }
    } catch (error) {
      this.fail(error);
    }
  }

  /**
   * Compares instances and not process types, so a second press of the same button also cancels
   * the first flow.
   */
  private isCurrent(): boolean {
    return this.store.get().currentFlow === this;
  }

  /**
   * Does nothing for a cancelled flow, which therefore can't replace the dialog of a newer flow.
   */
  private show(statusModalState: ModalState, more: Partial<RupayActivationState> = {}): void {
    if (this.isCurrent()) this.store.set(() => ({ statusModalState, ...more }));
  }

  /**
   * Logs the error even if the flow has been cancelled; only the dialog is skipped then.
   */
  private fail(error: unknown, errorMessage = defaultErrorMessage): void {
    this.show(MODAL_STATE.ERROR, { errorMessage });
    EventLogger.errorLog({ showMessage: false, type: EventLogger.errorTypes.ERROR, error });
  }

  /**
   * Also shows the reason for the lock, so callers only have to stop if the result is true.
   */
  private isLocked(): boolean {
    const { disableUPIUseState } = useUpiLock.getState();
    if (disableUPIUseState) this.show(disableUPIUseState);
    return Boolean(disableUPIUseState);
  }

  /**
   * Opens the activation page if the customer has or can get a RuPay card. Otherwise `RUPAY_SETUP`
   * ends with a dialog, while `RUPAY_UPI_SETUP` goes on to set up UPI without the card.
   */
  private async offerRupayCard(): Promise<void> {
    const isWaiting = (await RupayActivation.getRupayCard()) === 'INACTIVE';
    // An inactive card only needs its activation, so the eligibility request is skipped for it.
    const canHaveIt = isWaiting || (await RupayActivation.checkEligibility()).status;
    if (!this.isCurrent()) return;
    if (canHaveIt) {
      this.show(MODAL_STATE.HIDDEN);
      this.store.get().continueAfterActivation();
      this.navigation.navigate('RupayActivation');
    } else if (this.processType === processTypes.RUPAY_SETUP) this.show(MODAL_STATE.NOT_ELIGIBLE);
    else await this.askPhone(processTypes.SETUP);
  }

  /** Deactivates UPI on the customer's other phone, and opens the sheet that verifies this phone's SIM card. */
  private async startReactivation(): Promise<void> {
    const mayBind = await useUpiManagement.getState().startReactivation();
    if (!this.isCurrent()) return;
    if (mayBind) this.show(MODAL_STATE.HIDDEN);
    // This cast is safe, because `startReactivation` has set the state of a permission dialog.
    else this.show(useQuorvelUpi.getState().permissionModalState as ModalState);
  }

  /**
   * If a permission is missing, the dialog that explains it is already shown when this returns
   * false.
   */
  private async hasPermissions(): Promise<boolean> {
    const { isAllGranted, statusModalState } = await getPermissions();
    if (!isAllGranted) this.show(statusModalState);
    return isAllGranted;
  }

  /**
   * Fetches the UPI state of this phone from the SDK, and then opens the UPI pages. Starts the SDK first, because the
   * SDK would otherwise refuse this request and all later requests.
   */
  private async askPhone(processType: string): Promise<void> {
    if (!(await this.hasPermissions())) return;
    await initUpiSdk();
    // Checks the lock a second time, because UPI may have been locked while the permissions and
    // the SDK start were pending.
    if (!this.isCurrent() || this.isLocked()) return;
    const request = await getSessionToken();
    if (!this.isCurrent()) return;
    // Stays null if the SDK sends no event. `takeAnswer` then gets an empty event and reports an
    // unknown status.
    let answer: SdkEvent | null = null;
    await new QuorvelUPISDK().processWithListener(request, (text) => {
      answer = readSdkEvent(text);
    });
    if (this.isCurrent()) await this.takeAnswer(answer ?? {}, processType);
  }

  /**
   * Takes `processType` as a parameter, because it can differ from the field: a `RUPAY_UPI_SETUP`
   * flow without a card opens the pages as `SETUP`.
   */
  private async takeAnswer(event: SdkEvent, processType: string): Promise<void> {
    const { error, errorCode, errorMessage, payload } = event;
    // An event counts as an error only with both a code and a message. Its payload status is then
    // ignored.
    const hasFailed = error && errorCode && errorMessage;
    const status = hasFailed ? undefined : payload?.status;
    // Missing permissions can be reported in three ways: as the code of an error event, as the
    // code of a `FAILURE` payload, or as a status of their own. This check comes first, because
    // the branches below would treat the first two as final errors.
    const lacksPermission =
      (hasFailed ? errorCode : status === sessionTokenState.FAILURE && payload?.errorCode) ===
        errorCodes.NO_PERMISSIONS || status === sessionTokenState.NOPERMISSION;

    if (lacksPermission) await this.askPermissionsAgain(processType);
    else if (hasFailed) this.fail(`${errorCode} in the session token`, [errorMessage]);
    else if (status === 'FRESH' || status === 'BOUND' || status === 'LINKED') {
      const vpaAccounts = vpaAccountsIn(payload);
      // If the payload contains no accounts, the accounts stored earlier are kept.
      if (vpaAccounts) replaceVpaAccounts(vpaAccounts);
      await checkUpiStatus({ sessionTokenState: status, vpaAccounts: vpaAccounts ?? [] });
      // The page may open much later, when the customer closes a payment result. The callback
      // therefore checks again whether the flow is still current.
      openAfterResult(() => {
        if (!this.isCurrent()) return;
        this.show(MODAL_STATE.HIDDEN, { sessionTokenState: status });
        this.navigation.push('UPI', { status, processType, data: event });
      });
    } else if (status === sessionTokenState.FAILURE) {
      const message = `errorCode -> ${payload?.errorCode} in processSessionToken`;
      this.fail(createQuorvelUPIError(message, errorNames.ValidatorFailed));
    } else {
      const message = `Unknown status -> ${status} found in processSessionToken`;
      this.fail(createQuorvelUPIError(message, errorNames.UnknownValue));
    }
  }

  /**
   * Repeats all of `askPhone`, including the permission check and the SDK start. A second report
   * of missing permissions throws, which `run` turns into the error dialog, so the SDK is asked at
   * most twice per flow.
   */
  private async askPermissionsAgain(processType: string): Promise<void> {
    if (this.isRestarted)
      throw createQuorvelUPIError('The SDK goes on asking for permissions', errorNames.LogicFailed);
    this.isRestarted = true;
    await this.askPhone(processType);
  }
}

export const checkEligibility =
  (store: StoreAccess<RupayActivationState>) =>
  (processType: string, { navigation }: { navigation: Navigation }): Promise<void> => {
    const currentFlow = new UpiFlow(processType, navigation, store);
    store.set(() => ({
      currentFlow,
      currentProcessType: processType,
      statusModalState: MODAL_STATE.LOADING,
      errorMessage: defaultErrorMessage,
    }));
    // Must follow `store.set`. `markRead` runs the callback that an earlier flow may have left in
    // `openAfterResult`. That flow is no longer current by now, so its page stays closed; in the
    // reverse order, it would open on top of the new flow.
    markRead();
    return currentFlow.run();
  };
