import { sleep } from '../helpers/sleep';
import { dropAfterSignOut } from '../session/dropAfterSignOut';
import { APIService, type CustomHeaders, type RequestOptions } from './APIService';
import { type QueryParams, UrlHelper } from './UrlHelper';

/**
 * Decides after each response whether the request is sent again: returns true to retry. The function can change the
 * next request with `requestMiddleWare`.
 */
type CheckCanRetry<Valid, Result> = (
  data: Valid,
  response: Response,
  request: RetryAbleApiService<Valid, Result>,
) => boolean | Promise<boolean>;

export interface RetryOptions<Valid, Result> extends RequestOptions<Valid, Result> {
  /** Maximum number of retries after the first request. */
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
 * Repeats a request while `checkCanRetry` returns true, for polling or pagination. Listeners receive every response
 * except the last. `sendRequest` resolves with the last response, or rejects if a request fails.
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
    /** Sends one request and returns its data. `canRetry` is true if another request follows. */
    retry: async (): Promise<{ canRetry: boolean; data: Valid }> => {
      const isRepeatLeft = this.retryCount < this.availableRetryCount;
      const response = await this.createRequest();
      const data = await this.validateRequest(response);
      // Calls `checkCanRetry` after the last request too, because callers may use it to collect the data of each
      // response.
      const isWanted = (await this.checkCanRetry?.(data, response, this)) ?? false;
      const canRetry = isRepeatLeft && isWanted;
      if (canRetry) this.increaseRetryCount();
      return { canRetry, data };
    },
  };

  /** Stops the polling after the next response. */
  cancelRetryReq(): void {
    this.checkCanRetry = undefined;
  }

  /** Adds a listener and returns a function that removes it. Replaces an earlier listener of that name. */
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
      // An error in a listener must not stop the polling.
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

  /** Waits before the next request. The promise stays pending if the session ends, so no more requests are sent. */
  delay(): Promise<void> {
    const wait = sleep(this.retryDelay);
    return this.isOpen ? wait : dropAfterSignOut(wait);
  }

  // No page uses the methods below yet.

  static readonly listenerTypes = Object.freeze({ STATE_CHANGE: 'STATE_CHANGE' });

  /** Changes the next request. Values that aren't passed stay the same as in the last request. */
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
