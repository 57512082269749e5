import { catchAndThrowQuorvelUPI } from '../../../core/errors/catchAndThrow';
import { createQuorvelUPIError } from '../../../core/errors/errorFactory';
import { errorNames } from '../../../core/errors/QuorvelError';
import { onSessionEnd } from '../../../core/session/endSession';
import { os } from '../../../platform/os';
import { upiSdk } from '../../../platform/upiSdk';
import { initiateSdk } from './initiateSdk';
import { logRequest, logResponse } from './logSdkMessages';
import { readSdkEvent, type SdkRequest, sdkEnums } from './sdkMessages';

/** Takes an event of the SDK as it came. */
export type SdkListener = (event: string) => void;

interface Caller<Answer> {
  resolve(answer: Answer): void;
  reject(error: unknown): void;
}
interface Request extends Caller<void> {
  payload: SdkRequest;
  listener: SdkListener;
}

const MOST_WAITING = 5;
const INITIATION_MS = 30_000;

const failure = (message: string) => createQuorvelUPIError(message, errorNames.LogicFailed);

/**
 * The app's one road to the payment SDK. One initiation runs at a time and one request; the others wait, the
 * newest goes next. Every construction answers the same instance; the first one wakes the SDK.
 */
export class QuorvelUPISDK {
  static readonly uiState = sdkEnums.uiState;
  static readonly uiStateAction = sdkEnums.uiStateAction;
  static readonly sessionTokenState = sdkEnums.sessionTokenState;
  static readonly errorCodes = sdkEnums.errorCodes;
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
  static readonly initiateSdk = initiateSdk;

  private static instance?: QuorvelUPISDK;
  static {
    onSessionEnd(() => QuorvelUPISDK.instance?.terminate());
  }

  private isInitiating = false;
  /** Who waits for the initiation that runs. */
  private initQue: Caller<string | true>[] = [];
  private initTimer?: ReturnType<typeof setTimeout>;
  /** Changes with each `terminate`: what began before it no longer counts. */
  private round = 0;

  /** Requests that wait their turn, by id. */
  private readonly processQue = new Map<string | undefined, Request>();
  /** Requests that the SDK works on: one, or more once a full queue was dropped. */
  private inFlight: Request[] = [];
  private subscriber?: SdkListener;

  constructor() {
    if (QuorvelUPISDK.instance) return QuorvelUPISDK.instance;
    QuorvelUPISDK.instance = this;
    upiSdk.createHyperServices();
    upiSdk.onEvent((event) => this.receive(event));
  }

  isInitialised(): Promise<boolean> {
    return upiSdk.isInitialised();
  }

  /**
   * Answers `true` when the SDK runs already, else the text of the event with which it started, or didn't:
   * its `payload.status` says so.
   */
  async initiate(): Promise<string | true> {
    const { round } = this;
    const isReady = await upiSdk.isInitialised();
    if (round !== this.round) throw failure('The SDK was closed');
    if (isReady && !this.isInitiating) return true;
    const result = new Promise<string | true>((resolve, reject) => this.initQue.push({ resolve, reject }));
    if (!this.isInitiating) this.startInitiation();
    return result;
  }

  /** Resolves when the answer has been handed to the listener; rejects when there will be none. */
  async processWithListener(payload: SdkRequest, listener: SdkListener): Promise<void> {
    return new Promise((resolve, reject) => {
      const request = { payload, listener, resolve, reject };
      const isFull = this.processQue.size >= MOST_WAITING;
      if (isFull) this.dropWaiting(failure('Too many requests were waiting'));
      // A full queue means that the request in flight hangs: the newest no longer waits for it.
      if (!this.isInitiating && (isFull || this.inFlight.length === 0)) {
        this.send(request);
        return;
      }
      this.processQue.get(payload.requestId)?.reject(failure('Another request took the place of this one'));
      this.processQue.set(payload.requestId, request);
    });
  }

  /** Sends at once. The answer goes to whoever listens by `startListening`. */
  async process(payload: SdkRequest): Promise<void> {
    await this.refuseUnlessInitialised();
    if (os.name === 'ios') upiSdk.updateBaseViewController();
    logRequest(payload);
    upiSdk.process(JSON.stringify(payload));
  }

  /** Hears everything that answers no waiting request, until another one listens. */
  startListening(listener: SdkListener): void {
    this.subscriber = listener;
  }

  stopListening(): void {
    this.subscriber = undefined;
  }

  /** True when the press belonged to one of the SDK's own pages. */
  onBackPress(): boolean {
    return !upiSdk.isNull() && upiSdk.onBackPressed();
  }

  /** Ends the SDK's session; whoever still waits for it is told. */
  terminate(): void {
    this.round += 1;
    const closed = failure('The SDK was closed');
    const { inFlight } = this;
    this.inFlight = [];
    this.stopListening();
    this.endInitiation((caller) => caller.reject(closed));
    this.dropWaiting(closed);
    for (const request of inFlight) request.reject(closed);
    try {
      upiSdk.terminate();
      upiSdk.createHyperServices();
    } catch {
      // The next initiation tells.
    }
  }

  private async startInitiation(): Promise<void> {
    this.isInitiating = true;
    const { round } = this;
    try {
      const request = await QuorvelUPISDK.initiateSdk();
      if (round !== this.round) return;
      this.initTimer = setTimeout(() => this.failInitiation(failure('The SDK did not start')), INITIATION_MS);
      logRequest(request);
      upiSdk.initiate(JSON.stringify(request));
    } catch (error) {
      if (round === this.round) this.failInitiation(catchAndThrowQuorvelUPI(error, 'initiate'));
    }
  }

  private failInitiation(error: unknown): void {
    this.endInitiation((caller) => caller.reject(error));
    this.dropWaiting(error);
  }

  private endInitiation(answer: (caller: Caller<string | true>) => void): void {
    clearTimeout(this.initTimer);
    this.isInitiating = false;
    const callers = this.initQue;
    this.initQue = [];
    callers.forEach(answer);
  }

  private dropWaiting(error: unknown): void {
    const waiting = [...this.processQue.values()];
    this.processQue.clear();
    for (const request of waiting) request.reject(error);
  }

  private async refuseUnlessInitialised(): Promise<void> {
    if (!(await upiSdk.isInitialised())) throw failure('Try calling sdk without initializing the SDK');
  }

  private async send(request: Request): Promise<void> {
    const { round } = this;
    // From here on the request is answered: by its result, by `terminate` or by the refusal below.
    this.inFlight.push(request);
    try {
      await this.refuseUnlessInitialised();
      if (round !== this.round) return;
      logRequest(request.payload);
      upiSdk.process(JSON.stringify(request.payload));
    } catch (error) {
      if (!this.takeFromFlight(request)) return;
      request.reject(error);
      this.sendNext();
    }
  }

  private sendNext(): void {
    const newest = [...this.processQue].at(-1);
    if (!newest || this.inFlight.length > 0 || this.isInitiating) return;
    this.processQue.delete(newest[0]);
    this.send(newest[1]);
  }

  private takeFromFlight(request: Request | undefined): boolean {
    if (!request || !this.inFlight.includes(request)) return false;
    this.inFlight = this.inFlight.filter((other) => other !== request);
    return true;
  }

  private receive(text: string): void {
    logResponse(text);
    const event = readSdkEvent(text);
    if (event?.event === 'initiate_result' && this.isInitiating) {
      this.endInitiation((caller) => caller.resolve(text));
      this.sendNext();
    }
    const answered = event?.event === 'process_result' ? this.requestOf(event.requestId) : undefined;
    if (!answered || !this.takeFromFlight(answered)) {
      this.subscriber?.(text);
      return;
    }
    try {
      answered.listener(text);
      answered.resolve();
    } catch (error) {
      answered.reject(error);
    }
    this.sendNext();
  }

  private requestOf(id: string | undefined): Request | undefined {
    return id === undefined
      ? this.inFlight.at(-1)
      : this.inFlight.find(({ payload }) => payload.requestId === id);
  }
}
