import { services } from '../../core/errors/QuorvelError';
import { booleanAt } from '../../core/helpers/lookups';
import { APIService } from '../../core/requests/APIService';
import { createRefusal } from '../../core/requests/isRefusal';

/** Asks the backend to change a subscription or a plan; rejects where it says no. */
export const postChange = (url: string, body: object): Promise<void> =>
  new APIService(url, {
    method: APIService.requestMethods.POST,
    body,
    service: services.Subscriptions,
    validator(answer): void {
      if (booleanAt('status', answer) === false) throw createRefusal(services.Subscriptions);
    },
  }).sendRequest();
