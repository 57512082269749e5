import { recordValidator, required } from '../../core/errors/basicValidators';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';

export interface Decision {
  status: number;
  body: Record<string, unknown>;
}

/**
 * Status codes of responses that contain a decision of the bank. If the body of such a response is invalid, the request
 * fails, because the app could otherwise mistake the response for a rejection.
 */
const decisions = [200, 201, 202, 203, 206, 306, 410, 412, 417, 420, 422];

export const requestDecision = (): Promise<Decision> =>
  new APIService<Decision>(API_URLS.underwritingStatus, {
    successResp: decisions,
    validator: (answer, { status }) => ({ status, body: recordValidator(answer) }),
    handleErrorResp: (_, { status }) => ({ status, body: {} }),
  }).sendRequest();

/** Like `requestDecision`, but rejects if the response contains no decision. Use this function to check for changes. */
export async function readDecision(): Promise<Decision> {
  const decision = await requestDecision();
  return required(decisions.includes(decision.status) ? decision : undefined, 'decision');
}
