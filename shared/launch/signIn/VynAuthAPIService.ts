/*
 * Turns the answers of the login service into plain values or typed errors. Instances mark their
 * requests with the VynAuth service, while the static methods keep no state. `loginValidator`
 * takes the answer to the secret and yields the token, `authorizeValidator` takes the answer to
 * opening the session, and both throw on another status or a missing value. `inAppLoginValidator`
 * leaves the judgement to its caller.
 */
import { createQuorvelAuthError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { booleanAt, stringAt } from '../../../core/helpers/lookups';
import { type AnswerInfo, APIService, type RequestOptions } from '../../../core/requests/APIService';

import type { StepAnswer } from '../requestStep';

export interface Authorized {
  customerNo?: string;
  eligible?: boolean;
  family?: boolean;
  sessionId: string;
}

export class VynAuthAPIService<Valid, Result = Valid> extends APIService<Valid, Result> {
  /** Error codes by HTTP status. The thrown error contains the code in `data.errorCode`. */
  static readonly loginErrorCodes: Record<number, string | undefined> = {
    423: 'ATTEMPT_EXCEEDED',
    428: 'REQUIRE_SIM_BINDING',
    401: 'WRONG_CODE',
  };

  constructor(url: string, options: RequestOptions<Valid, Result>) {
    // `service` comes after the spread, so it replaces a `service` in `options`.
    super(url, { ...options, service: services.VynAuth });
  }

  static loginValidator(answer: StepAnswer): string {
    // Only 200 counts as success here. Even a 201 goes to the handler, which always throws.
    if (answer.status !== 200) return VynAuthAPIService.loginErrorHandler(answer);
    const authToken = stringAt('authToken', answer.data);
    if (authToken) return authToken;
    throw createQuorvelAuthError('AuthToken does not exist in response', errorNames.MissingValues);
  }

  static loginErrorHandler({ status }: StepAnswer): never {
    // A 423 gives ATTEMPT_EXCEEDED, and an unlisted status such as 500 gives UNKNOWN, so the error
    // always has a code.
    const errorCode = VynAuthAPIService.loginErrorCodes[status] ?? 'UNKNOWN';
    const message = `Error Resp ${status} in loginErrorHandler`;
    throw createQuorvelAuthError(message, errorNames.ValidatorFailed, { errorCode });
  }

  static authorizeValidator({ status, data, sessionId }: StepAnswer): Authorized {
    if (status !== 201)
      throw createQuorvelAuthError(`Error Resp ${status} in authorizeValidator`, errorNames.ValidatorFailed);
    // The session id is read from the answer itself, not from `data`.
    if (!sessionId)
      throw createQuorvelAuthError('The response contains no session id', errorNames.MissingValues);
    return {
      sessionId,
      customerNo: stringAt('customerNo', data),
      eligible: booleanAt('eligible', data),
      family: booleanAt('family', data),
    };
  }

  /**
   * Returns the response with its HTTP status. A wrong secret (401) isn't an error, because the caller then asks for
   * the secret again.
   */
  static inAppLoginValidator(data: unknown, { status }: AnswerInfo) {
    return { data, status };
  }
}
