import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { analytics } from '../../../platform/analytics';
import { keyValueStore } from '../../../platform/keyValueStore';
import { sendReferral } from '../../../shared/application/sendReferral';
import { reportSideLoad } from '../../../shared/launch/router/reportSideLoad';

/** The launch screen leaves the invitation there that brought the customer. */
const KEY = 'referralObject';

/** Names the friend who invited this customer; tried at each visit until the backend has taken it. */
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
