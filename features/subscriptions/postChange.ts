import { createQuorvelError } from '../../core/errors/errorFactory';
import { errorNames, services } from '../../core/errors/QuorvelError';
import { booleanAt } from '../../core/helpers/lookups';
import { APIService } from '../../core/requests/APIService';

/** The backend may also refuse behind a success: to the app that is a refusal like any other. */
const REFUSED = { status: 409 };

/** Asks the backend to change a subscription or a plan; rejects where it says no. */
export const postChange = (url: string, body: object): Promise<void> =>
  new APIService(url, {
    method: APIService.requestMethods.POST,
    body,
    service: services.Subscriptions,
    validator(answer): void {
      if (booleanAt('status', answer) === false)
        throw createQuorvelError('Refused', services.Subscriptions, errorNames.ValidatorFailed, REFUSED);
    },
  }).sendRequest();
