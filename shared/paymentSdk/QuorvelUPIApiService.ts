import { createQuorvelUPIError } from '../../core/errors/errorFactory';
import { errorNames, services } from '../../core/errors/QuorvelError';
import { checkForKey, objectAt } from '../../core/helpers/lookups';
import { APIService, type RequestOptions } from '../../core/requests/APIService';
import type { SdkRequest } from './sdkMessages';

interface Initiation {
  request: SdkRequest;
  /** False if this customer or phone can't use UPI. */
  tpapEligibility?: boolean;
}

const isRequest = (value: unknown): value is SdkRequest => objectAt('payload', value) !== undefined;

/** Request to the backend. The response contains an `SdkRequest`, which the app passes to the payment SDK. */
export class QuorvelUPIApiService<Valid = SdkRequest, Result = Valid> extends APIService<Valid, Result> {
  constructor(url: string, options: RequestOptions<Valid, Result> = {}) {
    // Without a validator, the request resolves with the content of `RESPONSE`.
    const validator = options.validator ?? ((data) => QuorvelUPIApiService.defaultValidator(data) as Valid);
    super(url, { ...options, validator, service: services.QuorvelUPI });
  }

  static defaultValidator(this: void, data: unknown): unknown {
    const [exists, response] = checkForKey('RESPONSE', data);
    return exists ? response : data;
  }

  /** Returns the request for the SDK. Throws if the response doesn't contain a request. */
  static requestValidator(this: void, data: unknown): SdkRequest {
    const request = QuorvelUPIApiService.defaultValidator(data);
    if (isRequest(request)) return request;
    throw createQuorvelUPIError('There is no request for the SDK in the answer', errorNames.ValidatorFailed);
  }

  /**
   * Returns the request that starts the SDK. The backend sends it in `sdkPayload`, in `RESPONSE` or as the whole
   * response.
   */
  static initValidator(this: void, data: unknown): Initiation {
    const places = [checkForKey('sdkPayload', data, true), checkForKey('RESPONSE', data, true), data];
    const request = places.find(isRequest);
    if (!request)
      throw createQuorvelUPIError('The response contains no initiation request', errorNames.ValidatorFailed);
    return { request, tpapEligibility: checkForKey('tpapEligibility', data, true) };
  }

  static initFormatter(this: void, { request, ...rest }: Initiation): Initiation {
    return { ...rest, request: { ...request, payload: { ...request.payload, logLevel: '1' } } };
  }
}
