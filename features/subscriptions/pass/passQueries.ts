import { listValidator, recordWith, required } from '../../../core/errors/basicValidators';
import { booleanAt, idAt, objectsAt } from '../../../core/helpers/lookups';
import { memoize } from '../../../core/helpers/memoize';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { RetryAbleApiService } from '../../../core/requests/RetryAbleApiService';
import { type EarnedBenefit, earnedBenefitOf } from './EarnedBenefit';
import { type PlanIds, planOf } from './Plan';

/** Returns true if the plan has both ids that the app needs to open the plan. */
const isNamed = (record: object) =>
  idAt('uuid', record) !== undefined && idAt('enrollmentStatus.uuid', record) !== undefined;

const plansIn = (records: readonly object[] = []) => records.filter(isNamed).map(planOf);

/**
 * Plans of the membership pass. The request is repeated a few times, because the backend may still be preparing the
 * customer's plans.
 */
export const passDashboard = createQuery({
  request: () =>
    new RetryAbleApiService(API_URLS.getVorEdovDashboardDetails, {
      availableRetryCount: 3,
      retryDelay: 400,
      validator(answer) {
        const dashboard = recordWith('isAsynchronousDataAvailable', 'activatedPlans', 'plans')(answer);
        return {
          isAsynchronousDataAvailable: booleanAt('isAsynchronousDataAvailable', dashboard),
          activatedPlans: plansIn(objectsAt('activatedPlans', dashboard)),
          plans: plansIn(objectsAt('plans', dashboard)),
        };
      },
      checkCanRetry: ({ isAsynchronousDataAvailable }) => isAsynchronousDataAvailable === false,
    }).sendRequest(),
});

export const ownPlans = createQuery({
  request: () =>
    new APIService(API_URLS.getActivatedUpcomingPlans, {
      validator: (answer) => plansIn(listValidator(answer)),
    }).sendRequest(),
});

export const earnedBenefits = createQuery({
  request: () =>
    new APIService(API_URLS.getEarnedVorEdovHistory, {
      validator: (answer) =>
        required(objectsAt('benefits', answer), 'benefits')
          .map(earnedBenefitOf)
          .filter((earned): earned is EarnedBenefit => earned !== undefined),
    }).sendRequest(),
});

/**
 * Returns the URL path of a plan. The ids are encoded, because they may come from a push notification and must not
 * change the path.
 */
export const planPath = ({ planUUId, customerEnrollmentUUId }: PlanIds) =>
  `/${encodeURIComponent(planUUId)}/enrollment/${encodeURIComponent(customerEnrollmentUUId)}`;

export const planDetails = memoize((ids: PlanIds) =>
  createQuery({
    request: () =>
      new APIService(API_URLS.getVorEdovPlanDetails + planPath(ids), { validator: planOf }).sendRequest(),
  }),
);
