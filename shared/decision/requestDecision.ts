import { recordValidator, required } from '../../core/errors/basicValidators';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';

export interface Decision {
  status: number;
  body: Record<string, unknown>;
}

/**
 * Status codes that contain a decision of the bank. With these codes, an invalid response is an error, because it could
 * look like a rejection.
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
