/*
 * Sends the activation of a plan through `sendOnce`, reports the outcome and reloads the queries
 * that show plans. `send` posts the change, `find` looks up whether the plan is already running,
 * and `onEnd` invalidates the queries.
 */
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { showToast } from '../../../core/logging/showToast';
import { API_URLS } from '../../../core/requests/API_URLS';
import { sendOnce } from '../../../core/requests/sendOnce';
import { PlanStatus } from '../../../shared/subscriptions/PlanStatus';
import { postChange } from '../postChange';
import { isRunning, type PlanIds } from './Plan';
import { ownPlans, passDashboard, planDetails, planPath } from './passQueries';

const ACTIVATED = 'Your plan is active';
const FAILED = 'We couldn’t activate your plan. Please try again.';

/** Activates a membership plan and shows the result in a toast. */
export async function activatePlan(ids: PlanIds, title: string): Promise<void> {
  const details = planDetails(ids);
  const refresh = () => Promise.all([details.fetchIfNeeded(), passDashboard.fetchIfNeeded()]);
  const sent = await sendOnce({
    id: `plan ${ids.customerEnrollmentUUId}`,
    async send() {
      const url = `${API_URLS.postActivatePlan}${planPath(ids)}/activation`;
      await postChange(url, { desiredStatus: PlanStatus.ACTIVATED });
      return true;
    },
    // Turns `false` into `undefined`, so a plan that isn't running counts as nothing found.
    find: async () => isRunning(await details.refetch()) || undefined,
    onEnd() {
      // `refresh` doesn't fetch `ownPlans`. It is only invalidated here, and the history screen
      // fetches it when its tab opens.
      for (const each of [details, passDashboard, ownPlans]) each.invalidate();
      refresh();
    },
    texts: { made: `${title}: ${ACTIVATED}`, notMade: `${title}: ${FAILED}` },
  });
  if (sent.is === 'made') showToast(ACTIVATED);
  else if (sent.is === 'refused' && !isSessionExpired(sent.error)) showToast(FAILED);
  // Keeps the promise pending until both queries have been asked for new data.
  await refresh();
}
