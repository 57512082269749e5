import { type AnswerInfo, APIService, type RequestOptions } from '../../core/requests/APIService';

export interface StepAnswer {
  status: number;
  data: unknown;
  /** Session token. Null if the response doesn't open a session. */
  sessionId: string | null;
}

const toStepAnswer = (data: unknown, { status, response }: AnswerInfo): StepAnswer => ({
  status,
  data,
  sessionId: response.headers.get('authorization-info'),
});

/**
 * Sends a request of the login or sign-up. Set `isOpen: false` if the customer already has a session. Returns the
 * response for every status, because each status opens another page: 401 means that the backend has refused the data,
 * for example a wrong PIN.
 */
export const requestStep = (
  url: string,
  options: Pick<RequestOptions, 'method' | 'pathParams' | 'body' | 'isOpen'>,
): Promise<StepAnswer> =>
  new APIService(url, {
    isOpen: true,
    ...options,
    hasOwn401: true,
    successResp: [200, 201],
    validator: toStepAnswer,
    handleErrorResp: toStepAnswer,
  }).sendRequest();
