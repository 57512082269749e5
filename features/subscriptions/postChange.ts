import { services } from '../../core/errors/QuorvelError';
import { booleanAt } from '../../core/helpers/lookups';
import { APIService } from '../../core/requests/APIService';
import { createRefusal } from '../../core/requests/isRefusal';

/** Sends a change of a subscription or plan. Rejects if the backend refuses the change. */
export const postChange = (url: string, body: object): Promise<void> =>
  new APIService(url, {
    method: APIService.requestMethods.POST,
    body,
    service: services.Subscriptions,
    validator(answer): void {
      if (booleanAt('status', answer) === false) throw createRefusal(services.Subscriptions);
    },
  }).sendRequest();
