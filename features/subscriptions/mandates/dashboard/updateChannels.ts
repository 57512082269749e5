import { tellFailure } from '../../../../core/errors/tellFailure';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { APIService } from '../../../../core/requests/APIService';
import { toast } from '../../../../platform/toast';
import type { Channels } from '../../../../shared/subscriptions/mandates/processData';
import { subscriptions } from '../../../../shared/subscriptions/mandates/subscriptions';

/** Answers whether the company has them. */
export async function updateChannels(chosen: Channels): Promise<boolean> {
  try {
    await new APIService(API_URLS.updateSubscriptionsNotifications, {
      method: APIService.requestMethods.POST,
      body: { Email: chosen.email, SMS: chosen.sms, Push: chosen.push },
    }).sendRequest();
  } catch (error) {
    tellFailure(error, {}, 'Error while updating communication preferences', 'long');
    // Without an answer they may have been saved all the same.
    subscriptions.markOld();
    return false;
  }
  subscriptions.change((list) => ({ ...list, mandateCustPreferenceNotification: chosen }));
  toast.show('Communication preferences updated successfully', 'long');
  return true;
}
