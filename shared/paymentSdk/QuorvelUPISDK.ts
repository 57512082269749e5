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
 * The app's one road to the payment SDK, for UPI, card bills and AutoPay. One start runs at a time and one request; the
 * others wait, the newest goes next. Every construction answers the same instance; the first one wakes the SDK.
 *
 * A caller who is refused learns by the error's name whether the SDK had the request: `LogicFailed` says no, so that no
 * money can have moved; `APIFailed` says that nobody knows.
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
   * Starts the SDK, for UPI unless the caller says what else. Answers `true` when it runs already, else the text of
   * the event with which it started, or didn't: its `payload.status` says so.
   */
  initiate(start: SdkStart = { purpose: 'UPI', request: initiateSdk }): Promise<string | true> {
    return this.starts.ask(start);
  }

  /**
   * Resolves when the answer has been handed to the listener; rejects when there will be none. A payment goes out
   * after 10 seconds, whatever the SDK is still busy with.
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

  /** For a page that is left: its request must not open minutes later. False when the SDK has it already. */
  takeBack({ requestId }: SdkRequest): boolean {
    return this.requests.takeBack(requestId);
  }

  stopListening(): void {
    this.subscriber = undefined;
  }

  /** True when the press belonged to one of the SDK's own pages. */
  onBackPress(): boolean {
    return !upiSdk.isNull() && upiSdk.onBackPressed();
  }

  /** Ends the SDK's session; a caller who still waits for it is told. */
  terminate(): void {
    this.stopListening();
    this.releaseBackKey();
    this.starts.dropAll();
    this.requests.dropAll();
    try {
      upiSdk.terminate();
      upiSdk.createHyperServices();
    } catch {
      // The next start tells.
    }
  }

  /** The SDK's pages lie over the app's, so it is asked before every page and sheet that stands there now. */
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

  // Offered, and used by no page.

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

  /** Sends at once. The answer goes to a caller who listens by `startListening`. */
  async process(payload: SdkRequest): Promise<void> {
    await refuseUnlessInitialised();
    if (os.name === 'ios') upiSdk.updateBaseViewController();
    this.takeBackKey();
    handToSdk(payload);
  }

  /** Hears everything that answers no waiting request, until another one listens. */
  startListening(listener: SdkListener): void {
    this.subscriber = listener;
  }
}
