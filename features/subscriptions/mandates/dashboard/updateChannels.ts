/*
 * Sends the customer's choice of email, SMS and push to the backend and reports the outcome.
 * `changeSetting` receives the request, a way to refetch the list and compare it with the choice,
 * and the matching update of the stored list. Its `isInForce` result then selects both the toast
 * and the return value.
 */
import { API_URLS } from '../../../../core/requests/API_URLS';
import { changeSetting } from '../../../../core/requests/changeSetting';
import { toast } from '../../../../platform/toast';
import type { Channels } from '../../../../shared/subscriptions/mandates/processData';
import { readMandates, subscriptions } from '../../../../shared/subscriptions/mandates/subscriptions';
import { postChange } from '../../postChange';

const texts = {
  made: 'Communication preferences updated successfully',
  notMade: 'Error while updating communication preferences',
};

/** Saves the notification channels and shows the result in a toast. Returns true if the backend refused the change. */
export async function updateChannels(chosen: Channels): Promise<boolean> {
  const { email, sms, push } = chosen;
  const { isInForce } = await changeSetting({
    id: 'mandate channels',
    send: () => postChange(API_URLS.updateSubscriptionsNotifications, { Email: email, SMS: sms, Push: push }),
    query: { refetch: readMandates, invalidate: subscriptions.invalidate },
    // All three channels must match: if only `push` differs in the refetched list, the choice
    // isn't in force.
    isInForce: ({ mandateCustPreferenceNotification: now }) =>
      now.email === email && now.sms === sms && now.push === push,
    note: () => subscriptions.updateData((list) => ({ ...list, mandateCustPreferenceNotification: chosen })),
    texts,
  });
  // `isInForce` can be undefined. No toast appears then, and the function returns false just as
  // after a success, so false alone doesn't prove that the choice was saved.
  if (isInForce !== undefined) toast.show(isInForce ? texts.made : texts.notMade, 'long');
  return isInForce === false;
}
