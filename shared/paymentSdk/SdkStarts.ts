import { catchAndThrowQuorvelUPI } from '../../core/errors/catchAndThrow';
import { upiSdk } from '../../platform/upiSdk';
import { logRequest } from './logSdkMessages';
import { type Caller, notSent } from './SdkRequests';
import type { SdkRequest } from './sdkMessages';

type Purpose = 'UPI' | 'AUTO_PAY' | 'PAYMENT' | 'PENNY_DROP';

/** What the SDK is started for, with the backend's request for it. */
export interface SdkStart {
  purpose: Purpose;
  request(): Promise<SdkRequest>;
}

/** A caller who waits for a start gets the text of the event that ended it, or `true` when the SDK ran already. */
interface Starter extends Caller<string | true>, SdkStart {
  timer?: ReturnType<typeof setTimeout>;
}

const START_MS = 30_000;
const late = () => notSent('The SDK did not start');

/** The SDK's starts: one runs at a time, and a caller who can use it waits for it too. */
export class SdkStarts {
  isRunning = false;
  /** Of the start that runs, or of the last one. */
  private startedFor?: Purpose;
  private callers: Starter[] = [];
  /** They need a start of their own, which must not cut off a request. */
  private waiting: Starter[] = [];
  private timer?: ReturnType<typeof setTimeout>;
  /** Changes with each end of the SDK: what began before it no longer counts. */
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

  /** Begins what had to wait, once the SDK is free. */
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

  /** The SDK is closed; a caller who waits for it is told. */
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

  /** A payment goes on any SDK that runs; UPI and AutoPay need one that was started for them. */
  private serves({ purpose }: SdkStart): boolean {
    return purpose === 'PAYMENT' || (this.startedFor ?? purpose) === purpose;
  }

  private wait(caller: Starter): void {
    this.waiting.push(caller);
    caller.timer = setTimeout(() => {
      this.waiting = this.waiting.filter((other) => other !== caller);
      caller.reject(late());
    }, START_MS);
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
      this.timer = setTimeout(() => this.fail(late()), START_MS);
      logRequest(request);
      upiSdk.initiate(JSON.stringify(request));
    } catch (error) {
      if (round !== this.round) return;
      // An SDK that runs for something else still does.
      this.startedFor = startedFor;
      this.fail(catchAndThrowQuorvelUPI(error, 'initiate'));
    }
  }

  private fail(error: unknown): void {
    this.end((caller) => caller.reject(error));
    this.onFailure();
  }
}
