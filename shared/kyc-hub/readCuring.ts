import { required } from '../../core/errors/basicValidators';
import { services } from '../../core/errors/QuorvelError';
import { objectsAt, stringAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';

interface Curing {
  /**
   * Status of the new KYC that the customer must complete because their card is restricted. The possible values are the
   * keys of `KydStatusCases`.
   */
  status: string;
  /** URL of the page where the customer can complete the KYC, so that the card is no longer restricted. */
  captureLink?: string;
}

/**
 * Fetches the status of the new KYC that a customer must complete because their card is restricted. Returns undefined
 * if the card isn't restricted.
 */
export const readCuring = (): Promise<Curing | undefined> =>
  new APIService(API_URLS.getBlockCodesCuring, {
    service: services.ExploreDashboard,
    validator(answer) {
      const [first] = required(objectsAt('data', answer), 'data');
      const status = stringAt('automatedCuringStatus', first);
      return status ? { status, captureLink: stringAt('captureLink', first) } : undefined;
    },
  }).sendRequest();
