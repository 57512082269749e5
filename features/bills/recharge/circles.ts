import { needed } from '../../../core/errors/basicValidators';
import { services } from '../../../core/errors/QuorvelError';
import { idAt, recordsAt, textAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';
import type { Circle } from './useRechargePlansStore';

/** The regions in which numbers are at home. */
export const mobileCircles = createReading({
  request: () =>
    new APIService(API_URLS.getMobileCircles, {
      queryParams: { service: 'BILL' },
      service: services.MobileRecharge,
      validator: (answer) =>
        needed(recordsAt('circles', answer), 'circles').flatMap((record): Circle[] => {
          const [circleRefID, circleName] = [idAt('circleRefID', record), textAt('circleName', record)];
          return circleRefID && circleName ? [{ circleRefID, circleName }] : [];
        }),
    }).sendRequest(),
});
