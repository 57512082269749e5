import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { analytics } from '../../../platform/analytics';
import { keyValueStore } from '../../../platform/keyValueStore';
import { sendReferral } from '../../../shared/application/sendReferral';
import { reportSideLoad } from '../../../shared/launch/router/reportSideLoad';

/** Storage key of the referral link with which the customer came to the app. `handleDynamicLink` stores the value. */
const KEY = 'referralObject';

/** Sends the stored referral to the backend. The phone keeps the referral until the backend has accepted it. */
export async function getReferralData(): Promise<void> {
  try {
    const referral = await keyValueStore.get(KEY);
    if (referral) await postReferralUserData(JSON.parse(referral));
  } catch (error) {
    reportSideLoad('postReferralUserData', error);
  }
}

async function postReferralUserData(referral: object): Promise<void> {
  if (!(await sendReferral(referral))) return;
  amplitudeLogEvent(amplitudeEvents.USER_REFERRED);
  analytics.event('user_referred', { channel: 'quorvelDirect' });
  await keyValueStore.remove(KEY);
}
