import { type AnswerInfo, APIService, type RequestOptions } from '../../core/requests/APIService';

export interface StepAnswer {
  status: number;
  data: unknown;
  /** Session token, if the response opens a session. */
  sessionId: string | null;
}

const toStepAnswer = (data: unknown, { status, response }: AnswerInfo): StepAnswer => ({
  status,
  data,
  sessionId: response.headers.get('authorization-info'),
});

/**
 * Sends a request of the sign-in or sign-up, and returns the response of every status, because each status opens
 * another page. Status 401 means that the sent data was refused, not that the session has expired. Set `isOpen: false`
 * for the last steps of a sign-up, which already have a session.
 */
export const requestStep = (
  url: string,
  options: Pick<RequestOptions, 'method' | 'pathParams' | 'body' | 'isOpen'>,
): Promise<StepAnswer> =>
  new APIService(url, {
    isOpen: true,
    ...options,
    hasOwn401: true,
    // The backend uses both statuses for success.
    successResp: [200, 201],
    validator: toStepAnswer,
    handleErrorResp: toStepAnswer,
  }).sendRequest();
