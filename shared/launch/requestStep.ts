import { type AnswerInfo, APIService, type RequestOptions } from '../../core/requests/APIService';

export interface StepAnswer {
  status: number;
  data: unknown;
  /** The token of the session that the answer opens. */
  sessionId: string | null;
}

const toStepAnswer = (data: unknown, { status, response }: AnswerInfo): StepAnswer => ({
  status,
  data,
  sessionId: response.headers.get('authorization-info'),
});

/**
 * A step of the way in. Each status leads somewhere else, and with 401 the backend refuses what was sent. There is no
 * session yet, but for the last steps of a sign-up: those say `isOpen: false`.
 */
export const requestStep = (
  url: string,
  options: Pick<RequestOptions, 'method' | 'pathParams' | 'body' | 'isOpen'>,
): Promise<StepAnswer> =>
  new APIService(url, {
    isOpen: true,
    ...options,
    hasOwn401: true,
    // Either may be a success.
    successResp: [200, 201],
    validator: toStepAnswer,
    handleErrorResp: toStepAnswer,
  }).sendRequest();
