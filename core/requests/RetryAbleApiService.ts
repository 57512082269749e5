import { sleep } from '../helpers/sleep';
import { dropAfterSignOut } from '../session/dropAfterSignOut';
import { APIService, type CustomHeaders, type RequestOptions } from './APIService';
import { type QueryParams, UrlHelper } from './UrlHelper';

/** Whether the request is to be made again. It may change the next one through `requestMiddleWare`. */
type CheckCanRetry<Valid, Result> = (
  data: Valid,
  response: Response,
  request: RetryAbleApiService<Valid, Result>,
) => boolean | Promise<boolean>;

export interface RetryOptions<Valid, Result> extends RequestOptions<Valid, Result> {
  /** Repeats after the first request. */
  availableRetryCount?: number;
  retryDelay?: number;
  checkCanRetry?: CheckCanRetry<Valid, Result>;
}

interface NextRequest {
  urlOptions?: { queryParams?: QueryParams };
  body?: object;
  header?: CustomHeaders;
}

type Listener<Valid> = (data: Valid) => void;

/**
 * A request that is repeated while `checkCanRetry` says so: it waits for a state, or walks through pages.
 * Listeners get the answers on the way; `sendRequest` resolves with the last one and throws what fails as it
 * was thrown.
 */
export class RetryAbleApiService<Valid = unknown, Result = Valid> extends APIService<Valid, Result> {
  readonly listeners: Record<string, Listener<Valid>> = {};
  retryCount = 0;
  readonly availableRetryCount: number;
  readonly retryDelay: number;
  checkCanRetry?: CheckCanRetry<Valid, Result>;

  constructor(url: string, options: RetryOptions<Valid, Result> = {}) {
    const { availableRetryCount = 3, retryDelay = 3000, checkCanRetry, ...request } = options;
    super(url, request);
    this.availableRetryCount = availableRetryCount;
    this.retryDelay = retryDelay;
    this.checkCanRetry = checkCanRetry;
  }

  override async sendRequest(): Promise<Result> {
    for (;;) {
      const { canRetry, data } = await this.retryAbleReq.retry();
      if (!canRetry) {
        this.removeAllEvents();
        return this.formatRequest(data);
      }
      this.emitAllEvents(data);
      await this.delay();
    }
  }

  readonly retryAbleReq = {
    /** One request, and whether another one follows. */
    retry: async (): Promise<{ canRetry: boolean; data: Valid }> => {
      const isRepeatLeft = this.retryCount < this.availableRetryCount;
      const response = await this.createRequest();
      const data = await this.validateRequest(response);
      // Asked after the last request too: a caller may keep something of each answer there.
      const isWanted = (await this.checkCanRetry?.(data, response, this)) ?? false;
      const canRetry = isRepeatLeft && isWanted;
      if (canRetry) this.increaseRetryCount();
      return { canRetry, data };
    },
  };

  /** The next answer is the last one. */
  cancelRetryReq(): void {
    this.checkCanRetry = undefined;
  }

  /** Returns how to remove it. A second listener of the same name takes the place of the first. */
  addListener(name: string, handler: Listener<Valid>): () => void {
    this.listeners[name] = handler;
    return () => {
      if (this.listeners[name] === handler) delete this.listeners[name];
    };
  }

  emitEvent(name: string, data: Valid): void {
    try {
      this.listeners[name]?.(data);
    } catch {
      // A listener's fault must not end the polling.
    }
  }

  emitAllEvents(data: Valid): void {
    for (const name of Object.keys(this.listeners)) this.emitEvent(name, data);
  }

  removeAllEvents(): void {
    for (const name of Object.keys(this.listeners)) delete this.listeners[name];
  }

  increaseRetryCount(): void {
    this.retryCount += 1;
  }

  /** Nobody asks on behalf of a customer who has left. */
  delay(): Promise<void> {
    const wait = sleep(this.retryDelay);
    return this.isOpen ? wait : dropAfterSignOut(wait);
  }

  // Offered, and used by no page.

  static readonly listenerTypes = Object.freeze({ STATE_CHANGE: 'STATE_CHANGE' });

  /** Changes what the next request sends; the given values are laid over those of the last. */
  requestMiddleWare({ urlOptions, body, header }: NextRequest = {}): this {
    if (urlOptions?.queryParams) {
      const address = new UrlHelper(this.url);
      this.url = address.getNewQueryParams(urlOptions.queryParams);
    }
    if (body) this.body = JSON.stringify({ ...JSON.parse(this.body ?? '{}'), ...body });
    if (header) this.customHeaders = { ...this.customHeaders, ...header };
    return this;
  }

  removeListener(name: string): () => void {
    return () => {
      delete this.listeners[name];
    };
  }
}
