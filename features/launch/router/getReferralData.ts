import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { API_URLS } from '../../../core/requests/API_URLS';
import { analytics } from '../../../platform/analytics';
import { crashReports } from '../../../platform/crashReports';
import { keyValueStore } from '../../../platform/keyValueStore';
import { fetchForSession } from './answers';

/** The launch screen leaves the invitation there that brought the customer. */
const KEY = 'referralObject';

/** Names the friend who invited this customer; tried at each visit until the backend has taken it. */
export async function getReferralData(): Promise<void> {
  try {
    const referral = await keyValueStore.get(KEY);
    if (referral) await postReferralUserData(referral);
  } catch (error) {
    crashReports.record(`Error in postReferralUserData in StatusScreen ${error}`);
  }
}

async function postReferralUserData(body: string): Promise<void> {
  const { status } = await fetchForSession(API_URLS.referralUser, { method: 'POST', body });
  if (status !== 200) return;
  amplitudeLogEvent(amplitudeEvents.USER_REFERRED);
  analytics.event('user_referred', { channel: 'quorvelDirect' });
  await keyValueStore.remove(KEY);
}
