import { createQuorvelUPIError } from '../../core/errors/errorFactory';
import { errorNames, QuorvelError } from '../../core/errors/QuorvelError';
import { upiSdk } from '../../platform/upiSdk';
import { logRequest } from './logSdkMessages';
import type { SdkRequest } from './sdkMessages';

/** Receives an event of the SDK as JSON text. */
export type SdkListener = (event: string) => void;

export interface Caller<Answer> {
  resolve(answer: Answer): void;
  reject(error: unknown): void;
}

interface Request extends Caller<void> {
  payload: SdkRequest;
  listener: SdkListener;
  isPayment: boolean;
  /** True if the payment has waited for 10 seconds and must be sent now. */
  isDue?: boolean;
  timer?: ReturnType<typeof setTimeout>;
}

const MAX_WAITING = 5;
const PAYMENT_DELAY_MS = 10_000;
/** The timeout is long, because the customer may be on the SDK's own pages. */
const RESULT_TIMEOUT_MS = 10 * 60_000;

/** Creates the error for a request that the SDK never received. In this case, nothing was paid or changed. */
export const notSent = (message: string) => createQuorvelUPIError(message, errorNames.LogicFailed);
export const wasNotSent = (error: unknown): boolean =>
  error instanceof QuorvelError && error.name === errorNames.LogicFailed;
/** Creates the error for a request that the SDK received but didn't answer. A payment may have been made. */
const unanswered = (message: string) => createQuorvelUPIError(message, errorNames.APIFailed);

export async function refuseUnlessInitialised(): Promise<void> {
  if (!(await upiSdk.isInitialised())) throw notSent('Try calling sdk without initializing the SDK');
}

export function handToSdk(payload: SdkRequest): void {
  logRequest(payload);
  upiSdk.process(JSON.stringify(payload));
}

/**
 * Queue of requests to the SDK. Usually, only one request is in progress. When it has ended, the newest waiting request
 * is sent, and the older requests keep waiting. If too many requests are waiting, all of them are rejected.
 */
export class SdkRequests {
  private readonly waiting = new Map<string | undefined, Request>();
  /** Requests that the SDK is processing: usually one, but more if an earlier request hangs. */
  private inFlight: Request[] = [];

  constructor(
    /** Returns true while the SDK is starting. During that time, no request is sent. */
    private readonly isHeld: () => boolean,
    private readonly onFree: () => void,
  ) {}

  get isBusy(): boolean {
    return this.inFlight.length > 0;
  }

  add(request: Request): void {
    const isFull = this.waiting.size >= MAX_WAITING;
    if (isFull) this.dropWaiting(notSent('Too many requests were waiting'));
    // If the queue is full, the request in progress probably hangs. The new request is then sent immediately.
    if (!this.isHeld() && (isFull || !this.isBusy)) {
      this.send(request);
      return;
    }
    const { requestId } = request.payload;
    const replaced = this.waiting.get(requestId);
    if (replaced) refuse(replaced, notSent('Another request took the place of this one'));
    this.waiting.set(requestId, request);
    if (request.isPayment)
      request.timer = setTimeout(() => {
        request.isDue = true;
        this.sendNext();
      }, PAYMENT_DELAY_MS);
  }

  /** Cancels a waiting request. Returns false if the SDK has already received the request. */
  takeBack(requestId: string | undefined): boolean {
    const request = this.waiting.get(requestId);
    if (request) refuse(request, notSent('The request was cancelled'));
    return this.waiting.delete(requestId);
  }

  sendNext(): void {
    if (this.isHeld()) return;
    const waiting = [...this.waiting.values()];
    // Payments that have waited for 10 seconds are sent even if the SDK hasn't responded to the request in progress.
    for (const request of waiting.filter(({ isDue }) => isDue)) this.sendWaiting(request);
    const newest = [...this.waiting.values()].at(-1);
    if (newest && !this.isBusy) this.sendWaiting(newest);
  }

  /**
   * Passes the SDK's result to the listener of the request with this id. Without an id, uses the latest request.
   * Returns false if no request is waiting for the result.
   */
  answer(requestId: string | undefined, text: string): boolean {
    const request =
      requestId === undefined
        ? this.inFlight.at(-1)
        : this.inFlight.find(({ payload }) => payload.requestId === requestId);
    if (!request || !this.takeFromFlight(request)) return false;
    try {
      request.listener(text);
      request.resolve();
    } catch (error) {
      request.reject(error);
    }
    this.onFree();
    return true;
  }

  dropWaiting(error: unknown): void {
    const waiting = [...this.waiting.values()];
    this.waiting.clear();
    for (const request of waiting) refuse(request, error);
  }

  dropAll(): void {
    const { inFlight } = this;
    this.inFlight = [];
    this.dropWaiting(notSent('The SDK was closed'));
    for (const request of inFlight) refuse(request, unanswered('The SDK was closed before it answered'));
  }

  private sendWaiting(request: Request): void {
    this.waiting.delete(request.payload.requestId);
    this.send(request);
  }

  private async send(request: Request): Promise<void> {
    clearTimeout(request.timer);
    this.inFlight.push(request);
    const giveUp = (error: unknown) => {
      if (!this.takeFromFlight(request)) return;
      request.reject(error);
      this.onFree();
    };
    try {
      await refuseUnlessInitialised();
      if (!this.inFlight.includes(request)) return;
      request.timer = setTimeout(() => giveUp(unanswered('The SDK did not answer')), RESULT_TIMEOUT_MS);
      handToSdk(request.payload);
    } catch (error) {
      giveUp(error);
    }
  }

  private takeFromFlight(request: Request): boolean {
    if (!this.inFlight.includes(request)) return false;
    clearTimeout(request.timer);
    this.inFlight = this.inFlight.filter((other) => other !== request);
    return true;
  }
}

function refuse(request: Request, error: unknown): void {
  clearTimeout(request.timer);
  request.reject(error);
}
