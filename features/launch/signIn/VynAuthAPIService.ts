import { createQuorvelAuthError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { checkForKey, getDefinedKeysFromData } from '../../../core/helpers/lookups';
import { type AnswerInfo, APIService, type RequestOptions } from '../../../core/requests/APIService';

interface Authorized {
  customerNo?: string;
  eligible?: boolean;
  family?: boolean;
  sessionId: string | null;
}

/** The requests of `VynAuth`, with what their answers mean. */
export class VynAuthAPIService<Valid, Result = Valid> extends APIService<Valid, Result> {
  /** What a caller reads as `errorCode` in the error's data. */
  static readonly loginErrorCodes: Record<number, string | undefined> = {
    423: 'ATTEMPT_EXCEEDED',
    428: 'REQUIRE_SIM_BINDING',
    401: 'WRONG_CODE',
  };

  constructor(url: string, options: RequestOptions<Valid, Result>) {
    super(url, { ...options, service: services.VynAuth });
  }

  static loginValidator(data: unknown): string {
    const authToken = checkForKey('authToken', data, true);
    if (typeof authToken === 'string') return authToken;
    throw createQuorvelAuthError('AuthToken does not exist in response', errorNames.MissingValues);
  }

  static loginErrorHandler(_data: unknown, { status }: AnswerInfo): never {
    const errorCode = VynAuthAPIService.loginErrorCodes[status] ?? 'UNKNOWN';
    const message = `Error Resp ${status} in loginErrorHandler`;
    throw createQuorvelAuthError(message, errorNames.ValidatorFailed, { errorCode });
  }

  static authorizeValidator(data: unknown, { response }: AnswerInfo): Authorized {
    const customer = (data ?? {}) as Partial<Authorized>; // Its fields are optional, so an empty record will do.
    return {
      ...getDefinedKeysFromData(customer, ['customerNo', 'eligible', 'family']),
      sessionId: response.headers.get('authorization-info'),
    };
  }

  /** A refused secret is an answer too: the caller asks again. */
  static inAppLoginValidator(data: unknown, { status }: AnswerInfo) {
    return { data, status };
  }
}
