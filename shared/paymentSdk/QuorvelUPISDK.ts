import { onSessionEnd } from '../../core/session/endSession';
import { os } from '../../platform/os';
import { shell } from '../../platform/shell';
import type { Unsubscribe } from '../../platform/Unsubscribe';
import { upiSdk } from '../../platform/upiSdk';
import { initiateSdk } from './initiateSdk';
import { logResponse } from './logSdkMessages';
import { handToSdk, notSent, refuseUnlessInitialised, type SdkListener, SdkRequests } from './SdkRequests';
import { type SdkStart, SdkStarts } from './SdkStarts';
import { readSdkEvent, type SdkRequest, sdkEnums } from './sdkMessages';

/**
 * Wrapper for the payment SDK, which handles UPI, card bills and AutoPay. Use the SDK only through this class. `new
 * QuorvelUPISDK()` always returns the same instance. Requests usually wait until the SDK has started and the previous
 * request has ended. The newest waiting request is sent first.
 *
 * If a request fails, the name of the error tells whether the SDK received the request. `LogicFailed`: the SDK didn't
 * receive the request, so no money was debited. `APIFailed`: the result is unknown.
 */
export class QuorvelUPISDK {
  static readonly sessionTokenState = sdkEnums.sessionTokenState;
  static readonly errorCodes = sdkEnums.errorCodes;
  static readonly initiateSdk = initiateSdk;

  private static instance?: QuorvelUPISDK;
  static {
    onSessionEnd(() => QuorvelUPISDK.instance?.terminate());
  }

  private readonly requests = new SdkRequests(
    () => this.starts.isRunning,
    () => this.goOn(),
  );
  private readonly starts: SdkStarts = new SdkStarts(
    () => this.requests.isBusy,
    () => {
      this.requests.dropWaiting(notSent('The SDK did not start'));
      this.goOn();
    },
  );
  private subscriber?: SdkListener;
  private releaseBackKey: Unsubscribe = () => {};

  constructor() {
    if (QuorvelUPISDK.instance) return QuorvelUPISDK.instance;
    QuorvelUPISDK.instance = this;
    upiSdk.createHyperServices();
    upiSdk.onEvent((event) => this.receive(event));
  }

  /**
   * Starts the SDK, for UPI by default. Returns `true` if the SDK is already running. Otherwise returns the SDK's event
   * as JSON text, whose `payload.status` says whether the start was successful.
   */
  initiate(start: SdkStart = { purpose: 'UPI', request: initiateSdk }): Promise<string | true> {
    return this.starts.ask(start);
  }

  /**
   * Sends a request to the SDK and passes the result to `listener`. Rejects if there is no result. A payment is sent
   * after 10 seconds at the latest, even if another request is still in progress.
   */
  processWithListener(
    payload: SdkRequest,
    listener: SdkListener,
    { isPayment = false }: { isPayment?: boolean } = {},
  ): Promise<void> {
    return new Promise((resolve, reject) => {
      this.takeBackKey();
      this.requests.add({ payload, listener, isPayment, resolve, reject });
    });
  }

  /**
   * Cancels a waiting request when the customer leaves the page, because the SDK could still open it minutes later.
   * Returns false if the SDK has already received the request.
   */
  takeBack({ requestId }: SdkRequest): boolean {
    return this.requests.takeBack(requestId);
  }

  stopListening(): void {
    this.subscriber = undefined;
  }

  /** Returns true if one of the SDK's own pages has handled the back button. */
  onBackPress(): boolean {
    return !upiSdk.isNull() && upiSdk.onBackPressed();
  }

  /** Closes the SDK and rejects all callers that wait for a result. */
  terminate(): void {
    this.stopListening();
    this.releaseBackKey();
    this.starts.dropAll();
    this.requests.dropAll();
    try {
      upiSdk.terminate();
      upiSdk.createHyperServices();
    } catch {
      // Ignores errors here. If the SDK is broken, its next start fails and reports the error.
    }
  }

  /**
   * Registers the back button handler again, because the latest handler runs first. Otherwise the back button would
   * close a page or sheet below the SDK's page.
   */
  private takeBackKey(): void {
    this.releaseBackKey();
    this.releaseBackKey = shell.onBackKey(() => this.onBackPress());
  }

  private goOn(): void {
    this.starts.startNext();
    this.requests.sendNext();
  }

  private receive(text: string): void {
    logResponse(text);
    const event = readSdkEvent(text);
    if (event?.event === 'initiate_result' && this.starts.isRunning) {
      this.starts.end((caller) => caller.resolve(text));
      this.goOn();
    }
    const isAnswer = event?.event === 'process_result' && this.requests.answer(event.requestId, text);
    if (!isAnswer) this.subscriber?.(text);
  }

  // The app doesn't use the members below.

  static readonly uiState = sdkEnums.uiState;
  static readonly uiStateAction = sdkEnums.uiStateAction;
  static readonly PENDING_REQUEST_TYPES = sdkEnums.PENDING_REQUEST_TYPES;
  static readonly PENDING_MANDATE_LIST_TYPES = sdkEnums.PENDING_MANDATE_LIST_TYPES;
  static readonly PAYMENT_TYPES = sdkEnums.PAYMENT_TYPES;
  static readonly COLLECT_ACTIONS = sdkEnums.COLLECT_ACTIONS;
  static readonly NPCI_RESPONSE_CODE = sdkEnums.NPCI_RESPONSE_CODE;
  static readonly BLOCK_TYPES = sdkEnums.BLOCK_TYPES;
  static readonly UPI_NUMBER_TYPES = sdkEnums.UPI_NUMBER_TYPES;
  static readonly UPI_NUMBER_COMMANDS = sdkEnums.UPI_NUMBER_COMMANDS;
  static readonly UPI_NUMBER_STATUS = sdkEnums.UPI_NUMBER_STATUS;
  static readonly UPI_LITE_STATUS = sdkEnums.UPI_LITE_STATUS;
  static readonly EVENT_KEY = sdkEnums.EVENT_KEY;

  isInitialised(): Promise<boolean> {
    return upiSdk.isInitialised();
  }

  /** Sends a request immediately. The result goes to the listener of `startListening`. */
  async process(payload: SdkRequest): Promise<void> {
    await refuseUnlessInitialised();
    if (os.name === 'ios') upiSdk.updateBaseViewController();
    this.takeBackKey();
    handToSdk(payload);
  }

  /** Sets the listener for all events that aren't the result of a waiting request. Replaces the previous listener. */
  startListening(listener: SdkListener): void {
    this.subscriber = listener;
  }
}
