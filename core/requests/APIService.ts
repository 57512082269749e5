import { httpMetrics } from '../../platform/httpMetrics';
import { defaultFormatter, defaultHandleErrorResp, defaultValidator } from '../errors/basicValidators';
import { catchAndThrow } from '../errors/catchAndThrow';
import { createQuorvelError } from '../errors/errorFactory';
import { errorNames, type Service, services } from '../errors/QuorvelError';
import { EventLogger } from '../logging/EventLogger';
import { authSession } from '../session/authSession';
import { dropAfterSignOut } from '../session/dropAfterSignOut';
import { GLOBAL_DATA } from '../session/GLOBAL_DATA';
import { expireSession } from '../session/sessionExpiry';
import { fetchWithClock } from './fetchWithClock';
import { jsonHeaders } from './getHeaders';
import { getVersionInfo } from './getVersionInfo';
import { readAnswer } from './readAnswer';
import { type QueryParams, UrlHelper } from './UrlHelper';

export interface AnswerInfo {
  status: number;
  instance: APIService;
  response: Response;
}

/** Validates a response. Returns the typed data, or throws if the data is invalid. */
export type Validator<Valid> = (data: unknown, info: AnswerInfo) => Valid | Promise<Valid>;
export type Formatter<Valid, Result> = (data: Valid) => Result | Promise<Result>;
export type CustomHeaders = Record<string, string | number | null | undefined>;

export interface RequestOptions<Valid = unknown, Result = Valid> {
  method?: string;
  /** Additional headers. Requests with `isOpen` don't send them. */
  customHeaders?: CustomHeaders;
  queryParams?: QueryParams;
  /** Path that is appended to the URL. No "/" is added. */
  pathParams?: string;
  shouldEncode?: boolean;
  body?: unknown;
  validator?: Validator<Valid>;
  formatter?: Formatter<Valid, Result>;
  /** Handles responses with an error status. The return value is the result of the request. */
  handleErrorResp?: Validator<Valid>;
  successResp?: readonly number[];
  /**
   * True if status 401 means that the request was refused, for example because of a wrong PIN. The session doesn't end
   * then.
   */
  hasOwn401?: boolean;
  service?: Service;
  /** Timeout until the response starts, in milliseconds. */
  timeout?: number;
  /** True for requests before the login. They contain no session and no customer data. */
  isOpen?: boolean;
}

const isSet = (value: unknown) => value !== undefined && value !== null && value !== '' && value !== 0;
const headersOf = (values: CustomHeaders, isSent: (value: unknown) => boolean): Record<string, string> =>
  Object.fromEntries(
    Object.entries(values).flatMap(([name, value]) => (isSent(value) ? [[name, String(value)]] : [])),
  );

/**
 * Request to the backend.
 *
 *     const offer = await new APIService(API_URLS.getLatestCreditOffer, { validator: toOffer }).sendRequest();
 */
export class APIService<Valid = unknown, Result = Valid> {
  static readonly requestMethods = { GET: 'GET', POST: 'POST', PUT: 'PUT', PATCH: 'PATCH' } as const;

  url: string;
  readonly endPoint: string;
  readonly method: string;
  customHeaders?: CustomHeaders;
  body: string | null;
  validator: Validator<Valid>;
  formatter: Formatter<Valid, Result>;
  handleErrorResp?: Validator<Valid>;
  readonly successResp: readonly number[];
  readonly service: Service;
  readonly timeout: number;
  readonly isOpen: boolean;
  readonly hasOwn401: boolean;
  private sentIn: string | null = null;

  constructor(url: string, options: RequestOptions<Valid, Result> = {}) {
    const { queryParams, pathParams, shouldEncode, body = null, isOpen = false } = options;
    const id = isOpen ? '/quorvel/bff/open/' : undefined;
    const address = new UrlHelper(url, { queryParams, pathParams, shouldEncode, id });
    this.url = address.createUrl();
    this.endPoint = address.getEndPoint();
    this.method = options.method ?? APIService.requestMethods.GET;
    this.customHeaders = options.customHeaders;
    this.body = body === null ? null : JSON.stringify(body);
    this.validator = options.validator ?? defaultValidator;
    this.formatter = options.formatter ?? defaultFormatter;
    this.handleErrorResp = options.handleErrorResp;
    this.successResp = options.successResp ?? [200];
    this.service = options.service ?? services.Default;
    this.timeout = options.timeout ?? 30_000;
    this.isOpen = isOpen;
    this.hasOwn401 = isOpen || (options.hasOwn401 ?? this.successResp.includes(401));
  }

  async sendRequest(): Promise<Result> {
    try {
      const response = await this.createRequest();
      this.getPerf(response.status);
      return await this.formatRequest(await this.validateRequest(response));
    } catch (error) {
      throw catchAndThrow(error, `sendRequest -> ${this.endPoint}`, this.service);
    }
  }

  createRequest(): Promise<Response> {
    const { url, method, body, timeout } = this;
    this.sentIn = authSession.sessionId;
    const init = { method, headers: this.headers(), body };
    const answer = fetchWithClock(url, init, timeout, this.logApi().abort);
    return this.isOpen ? answer : dropAfterSignOut(answer);
  }

  async validateRequest(response: Response): Promise<Valid> {
    const { status } = response;
    if (status === 401 && !this.hasOwn401) throw expireSession(this.endPoint, this.sentIn, this.service);
    const isSuccess = this.successResp.includes(status);
    const reading = readAnswer(response, isSuccess);
    const data = await (this.isOpen ? reading : dropAfterSignOut(reading));
    const info = { status, instance: this as APIService, response };
    if (isSuccess) return this.validator(data, info);
    if (this.handleErrorResp) return this.handleErrorResp(data, info);
    const message = `Invalid Resp ${status} in ${this.endPoint}`;
    throw createQuorvelError(message, this.service, errorNames.ValidatorFailed, response);
  }

  async formatRequest(data: Valid): Promise<Result> {
    return this.formatter(data);
  }

  logApi() {
    const report = (type: string) => (status?: number) =>
      EventLogger.logApi({
        type,
        url: this.endPoint,
        method: this.method,
        ...(status === undefined ? {} : { status }),
      });
    const { REQUEST, RESPONSE, ABORT } = EventLogger.apiEventType;
    return { request: report(REQUEST), response: report(RESPONSE), abort: report(ABORT) };
  }

  /**
   * Records the request as a performance metric. The metric contains only the endpoint, because the full URL can
   * contain customer data.
   */
  getPerf(status: number): void {
    try {
      const metric = httpMetrics.newMetric(new URL(this.url).origin + this.endPoint, this.method);
      metric.putAttribute('url', this.endPoint.slice(0, 99));
      metric.start();
      try {
        metric.setResponseCode(status);
      } finally {
        metric.stop();
      }
    } catch {
      // Ignores errors of the performance metrics, so that they don't make the request fail.
    }
  }

  private headers(): Record<string, string> {
    const headers = { ...jsonHeaders, ...getVersionInfo() };
    if (this.isOpen) return headers;
    const { product, tenantId, relationshipLevel } = GLOBAL_DATA;
    return {
      ...headers,
      'authorization-info': authSession.sessionId ?? '',
      // Only requests for add-on cards have the header "relationship-level". The main card holder has level 0, for
      // which `isSet` returns false.
      ...headersOf(
        { 'product-code': product, 'tenant-id': tenantId, 'relationship-level': relationshipLevel },
        isSet,
      ),
      ...headersOf(this.customHeaders ?? {}, (value) => value !== undefined && value !== null),
    };
  }

  // No page uses the methods below yet.

  addValidator(validator?: Validator<Valid>): this {
    this.validator = validator ?? defaultValidator;
    return this;
  }

  addFormatter(formatter?: Formatter<Valid, Result>): this {
    this.formatter = formatter ?? defaultFormatter;
    return this;
  }

  addHandleErrorResp(handleErrorResp?: Validator<Valid>): this {
    this.handleErrorResp = handleErrorResp ?? defaultHandleErrorResp;
    return this;
  }
}
