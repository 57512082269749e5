import { recordValidator, required } from '../../core/errors/basicValidators';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';

export interface Decision {
  status: number;
  body: Record<string, unknown>;
}

/** With these the bank says something; what it says must be readable, or a broken answer would read as a no. */
const decisions = [200, 201, 202, 203, 206, 306, 410, 412, 417, 420, 422];

/** What the bank says of the application. */
export const requestDecision = (): Promise<Decision> =>
  new APIService<Decision>(API_URLS.underwritingStatus, {
    successResp: decisions,
    validator: (answer, { status }) => ({ status, body: recordValidator(answer) }),
    handleErrorResp: (_, { status }) => ({ status, body: {} }),
  }).sendRequest();

/** The same for whoever looks for a change in it: an answer that is no decision says nothing. */
export async function readDecision(): Promise<Decision> {
  const decision = await requestDecision();
  return required(decisions.includes(decision.status) ? decision : undefined, 'decision');
}
