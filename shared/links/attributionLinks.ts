import { checkForKey } from '../../core/helpers/lookups';
import { EventLogger } from '../../core/logging/EventLogger';
import { NavigationService } from '../../core/navigation/NavigationService';
import { API_URLS } from '../../core/requests/API_URLS';
import { apiFetchInstance } from '../../core/requests/apiFetchInstance';
import { authSession } from '../../core/session/authSession';
import { onSessionEnd } from '../../core/session/endSession';
import { Types } from '../../core/stores/changeState';
import type { AttributionLink } from '../../platform/attribution';
import { keyValueStore } from '../../platform/keyValueStore';
import { deeplinkNavigator } from './deeplinkNavigator';
import { redirectFromLink } from './redirectFromLink';
import { reportLink, storedLink } from './storedLink';
import { withAccessCheck } from './withAccessCheck';

const fail = (funcName: string, what: { error?: unknown; type?: string; respStatus?: number }) =>
  EventLogger.errorLog({ showMessage: false, funcName, fileName: 'attributionLinks', ...what });

/** If `value` is a short link to a page, returns the route name of the page. Otherwise returns a falsy value. */
function canRedirect(value: unknown) {
  return typeof value === 'string' && deeplinkNavigator(value);
}

/**
 * Opens the page of an attribution link, which is a link in an advert or an invitation. Returns false if the link
 * contains no page, or if the app can't open the page yet.
 */
function redirectUser(link: AttributionLink): boolean {
  const navigation = new NavigationService();
  if (!navigation.canNavigate() || !authSession.sessionId) return false;
  // While `StatusScreen` is open, the account is still loading, so the link can't be opened yet. The home page opens
  // the link later.
  if (navigation.currentRouteName === 'StatusScreen') return false;

  const value = checkForKey('deep_link_value', link.data, true);
  const type = checkForKey('deep_link_sub1', link.data, true);
  if (link.data && value && type) {
    redirectFromLink(navigation, type, value, link.data);
    return true;
  }
  const route = canRedirect(value);
  if (route) withAccessCheck(navigation).navigate(route);
  return Boolean(route);
}

/** Handles the attribution service's result for the link that brought the customer to the app. */
export async function onDeepLink(link: AttributionLink): Promise<void> {
  const status = checkForKey('deepLinkStatus', link, true);
  const isFound = status === 'FOUND';
  reportLink('DL', 'LINK', isFound ? 'FOUND' : 'NOT_FOUND');
  if (!isFound) return fail('onDeepLink', { error: `Doest not found valid deepLinkStatus : ${status}` });

  const hasData = Types.getType(link.data) === 'OBJECT';
  reportLink('DL', 'DATA', hasData ? 'FOUND' : 'NOT_FOUND');
  if (!hasData) return fail('onDeepLink', { error: `Doest not found valid data : ${link.data}` });

  if (link.data?.campaign === 'qvReferral') await storeReferralObject(link.data.deep_link_value);
  else if (!redirectUser(link)) await storedLink.save(link);
}

/** Stores the referral code on the phone. After the sign-up, the app sends it to the backend. */
async function storeReferralObject(referralCode: unknown): Promise<void> {
  const referral = { referralCode, featureName: 'CARD_REF', source: 'QUORVEL', isReferralThroughCode: false };
  await keyValueStore
    .set('referralObject', JSON.stringify(referral))
    .catch((error) => fail('storeReferralObject', { error }));
}

interface Replay {
  status: 'SUCCESS' | 'ALREADY_SUCCESS' | 'FAILED';
  type?: string;
}

/**
 * True if an attribution link without a page was reported to the backend since the app started. Further links aren't
 * reported.
 */
let isReported = false;
let replaying: Promise<Replay> | undefined;
// Resets `replaying` at the logout, because a request that is running at that moment never settles. The next call of
// `handleDeepLinkdata` would otherwise wait for it forever.
onSessionEnd(() => {
  replaying = undefined;
});

/**
 * Opens the attribution link that was stored before the login. If the link contains no page, reports the link to the
 * backend.
 */
export function handleDeepLinkdata(): Promise<Replay> {
  // Two pages call this function, but the link must open only once.
  replaying ??= replay().finally(() => {
    replaying = undefined;
  });
  return replaying;
}

async function replay(): Promise<Replay> {
  const link = await storedLink.read();
  if (link && redirectUser(link)) {
    await storedLink.remove(link);
    return { status: 'SUCCESS' };
  }
  if (isReported) return { status: 'ALREADY_SUCCESS' };
  if (!link) return { status: 'FAILED', type: 'condition did not match' };

  isReported = await post(link);
  reportLink('API', 'POST', isReported ? 'SUCCESS' : 'FAILED');
  if (!isReported) return { status: 'FAILED', type: 'api failed' };
  await storedLink.remove(link);
  return { status: 'SUCCESS' };
}

async function post(link: AttributionLink): Promise<boolean> {
  try {
    const { status } = await apiFetchInstance(API_URLS.attribution, 'POST', link, { hasOwn401: true });
    if (status !== 200) fail('postLink', { type: EventLogger.errorTypes.API, respStatus: status });
    return status === 200;
  } catch (error) {
    fail('postLink', { error });
    return false;
  }
}
