import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { showToast } from '../../../core/logging/showToast';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { makeChange } from '../../../core/requests/makeChange';
import { PlanStatus } from '../../../shared/subscriptions/PlanStatus';
import { mayActivate, type PlanIds } from './Plan';
import { ownPlans, passDashboard, planDetails, planPath } from './passReadings';

const ACTIVATED = 'Your plan is active';
const FAILED = 'We couldn’t activate your plan. Please try again.';

/** Takes a plan of the membership pass, and says what became of it. */
export async function activatePlan(ids: PlanIds): Promise<void> {
  const details = planDetails(ids);
  const outcome = await makeChange(
    () =>
      new APIService(`${API_URLS.postActivatePlan}${planPath(ids)}/activation`, {
        method: APIService.requestMethods.POST,
        body: { desiredStatus: PlanStatus.ACTIVATED },
      }).sendRequest(),
    details.readAgain,
  );
  if (outcome.is === 'refused' && isSessionExpired(outcome.error)) return;
  if (outcome.is === 'made') showToast(ACTIVATED);
  else if (outcome.is === 'refused') showToast(FAILED);
  else if (outcome.holds) showToast(mayActivate(outcome.holds) ? FAILED : ACTIVATED);

  const readings = [details, passDashboard, ownPlans];
  for (const each of readings) each.markOld();
  await Promise.all([details.refresh(), passDashboard.refresh()]);
}
