import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { settings } from '../../../core/settings';
import { keyValueStore } from '../../../platform/keyValueStore';

const referralPrefix = `${settings.webUrl}/?zqvReferralCode`;
const productPrefix = `${settings.webUrl}?product%3D`;

/**
 * Returns the query parameters of a URL. Doesn't decode them, because `handleDynamicLink` looks for `productPrefix`,
 * which is encoded. Referral codes need no decoding.
 */
const parametersOf = (url: string) =>
  new Map(Array.from(url.matchAll(/[?&]([^=#]+)=([^&#]*)/g), ([, name, value]) => [name, value]));

/**
 * Returns the card product if the link contains one. Otherwise, stores the link until the customer has logged in, and
 * returns null. For an invitation link, only the referral code is stored.
 */
export function handleDynamicLink({ url }: { url: string }): string | null {
  const parameters = parametersOf(url);
  if (url.startsWith(referralPrefix)) {
    storeReferralObject(parameters);
    return null;
  }
  const link = parameters.get('link');
  if (link?.includes('product')) return link.replace(productPrefix, '');
  GLOBAL_DATA.dynamicLink = url;
  return null;
}

/**
 * Stores the referral code from an invitation link. `getReferralData` sends the code to the backend after the login.
 */
function storeReferralObject(parameters: Map<string, string>): void {
  const referralCode = parameters.get('zqvReferralCode');
  const featureName = parameters.get('featureName');
  if (referralCode === undefined || featureName !== 'CARD_REF') return;
  const source = parameters.get('source');
  const referral = { referralCode, featureName, source, isReferralThroughCode: false };
  keyValueStore
    .set('referralObject', JSON.stringify(referral))
    .catch((error) => sendErrorToFirebase(`Error in storeReferralObject in FirstScreen ${error}`));
}
