import { catchAndThrowQuorvelUPI } from '../../core/errors/catchAndThrow';
import { upiSdk } from '../../platform/upiSdk';
import { logRequest } from './logSdkMessages';
import { type Caller, notSent } from './SdkRequests';
import type { SdkRequest } from './sdkMessages';

type Purpose = 'UPI' | 'AUTO_PAY' | 'PAYMENT' | 'PENNY_DROP';

/** Purpose for which the SDK is started. `request` fetches the message for `upiSdk.initiate` from the backend. */
export interface SdkStart {
  purpose: Purpose;
  request(): Promise<SdkRequest>;
}

/**
 * Caller that waits for the SDK to start. `resolve` receives the SDK's event as JSON text, or `true` if the SDK was
 * already running.
 */
interface Starter extends Caller<string | true>, SdkStart {
  timer?: ReturnType<typeof setTimeout>;
}

const START_TIMEOUT_MS = 30_000;
const late = () => notSent('The SDK did not start');

/** Queue of SDK starts. Only one start runs at a time, and callers with a matching purpose share it. */
export class SdkStarts {
  isRunning = false;
  /** Purpose for which the SDK was last started or is starting now. */
  private startedFor?: Purpose;
  private callers: Starter[] = [];
  /**
   * Callers that wait for a new start of the SDK. The SDK isn't restarted while it processes a request, because the
   * restart would interrupt the request.
   */
  private waiting: Starter[] = [];
  private timer?: ReturnType<typeof setTimeout>;
  /**
   * Number of times that the SDK was closed. If this number changes while the SDK is starting, the result of the start
   * is ignored.
   */
  private round = 0;

  constructor(
    private readonly isBusy: () => boolean,
    private readonly onFailure: () => void,
  ) {}

  async ask(start: SdkStart): Promise<string | true> {
    const { round } = this;
    const isReady = await upiSdk.isInitialised();
    if (round !== this.round) throw notSent('The SDK was closed');
    return new Promise((resolve, reject) => this.take({ ...start, resolve, reject }, isReady));
  }

  /**
   * Starts the SDK for the callers in `waiting`. Does nothing while the SDK is already starting or processing a
   * request.
   */
  startNext(): void {
    if (this.isRunning || this.isBusy()) return;
    const { waiting } = this;
    this.waiting = [];
    for (const caller of waiting) {
      clearTimeout(caller.timer);
      this.take(caller, true);
    }
  }

  end(answer: (caller: Starter) => void): void {
    clearTimeout(this.timer);
    this.isRunning = false;
    const { callers } = this;
    this.callers = [];
    callers.forEach(answer);
  }

  /** Rejects all waiting callers, because the SDK was closed. */
  dropAll(): void {
    this.round += 1;
    this.startedFor = undefined;
    const { waiting } = this;
    this.waiting = [];
    const refuse = (caller: Starter) => {
      clearTimeout(caller.timer);
      caller.reject(notSent('The SDK was closed'));
    };
    waiting.forEach(refuse);
    this.end(refuse);
  }

  private take(caller: Starter, isReady: boolean): void {
    if (this.isRunning && this.serves(caller)) this.callers.push(caller);
    else if (!this.isRunning && isReady && this.serves(caller)) caller.resolve(true);
    else if (this.isRunning || (isReady && this.isBusy())) this.wait(caller);
    else this.begin(caller, isReady);
  }

  /**
   * Returns true if the SDK can be used for `purpose` without another start. UPI and AutoPay each need their own start,
   * but payments work after any start.
   */
  private serves({ purpose }: SdkStart): boolean {
    return purpose === 'PAYMENT' || (this.startedFor ?? purpose) === purpose;
  }

  private wait(caller: Starter): void {
    this.waiting.push(caller);
    caller.timer = setTimeout(() => {
      this.waiting = this.waiting.filter((other) => other !== caller);
      caller.reject(late());
    }, START_TIMEOUT_MS);
  }

  private async begin(caller: Starter, isReady: boolean): Promise<void> {
    const { round, startedFor } = this;
    this.isRunning = true;
    this.startedFor = caller.purpose;
    this.callers.push(caller);
    try {
      const request = await caller.request();
      if (round !== this.round) return;
      if (isReady) {
        upiSdk.terminate();
        upiSdk.createHyperServices();
      }
      this.timer = setTimeout(() => this.fail(late()), START_TIMEOUT_MS);
      logRequest(request);
      upiSdk.initiate(JSON.stringify(request));
    } catch (error) {
      if (round !== this.round) return;
      // Restores the previous value of `startedFor`, because after a failed start the SDK may still be running for its
      // previous purpose.
      this.startedFor = startedFor;
      this.fail(catchAndThrowQuorvelUPI(error, 'initiate'));
    }
  }

  private fail(error: unknown): void {
    this.end((caller) => caller.reject(error));
    this.onFailure();
  }
}
