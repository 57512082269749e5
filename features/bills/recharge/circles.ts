/*
 * Loads the telecom circles through a query whose validator turns the backend's untyped answer
 * into typed `Circle` records.
 */
import { required } from '../../../core/errors/basicValidators';
import { services } from '../../../core/errors/QuorvelError';
import { idAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import type { Circle } from './useRechargePlansStore';

/** Fetches the telecom circles, which are the regions of mobile numbers in India. */
export const mobileCircles = createQuery({
  request: () =>
    new APIService(API_URLS.getMobileCircles, {
      queryParams: { service: 'BILL' },
      service: services.MobileRecharge,
      validator: (answer) =>
        required(objectsAt('circles', answer), 'circles').flatMap((record): Circle[] => {
          // Both fields are needed, so a record without an id or a name is dropped and the others
          // stay. For example, three records of which one has no name give two circles.
          const [circleRefID, circleName] = [idAt('circleRefID', record), stringAt('circleName', record)];
          return circleRefID && circleName ? [{ circleRefID, circleName }] : [];
        }),
    }).sendRequest(),
});
