import { required } from '../../core/errors/basicValidators';
import { services } from '../../core/errors/QuorvelError';
import { objectsAt, stringAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';

interface Curing {
  /** A key of `KydStatusCases`. */
  status: string;
  /** The page on which the customer lifts the restriction. */
  captureLink?: string;
}

/** How far a customer whose KYC restricts the card has got with lifting that. Undefined for all others. */
export const readCuring = (): Promise<Curing | undefined> =>
  new APIService(API_URLS.getBlockCodesCuring, {
    service: services.ExploreDashboard,
    validator(answer) {
      const [first] = required(objectsAt('data', answer), 'data');
      const status = stringAt('automatedCuringStatus', first);
      return status ? { status, captureLink: stringAt('captureLink', first) } : undefined;
    },
  }).sendRequest();
