/*
 * Shares a message together with a personal referral link. `processBeforeSharing` first waits for
 * `makeLink`, which builds a waitlist URL from the referral data and shortens it if a link host is
 * configured. Only then does it log the channel and hand everything to `shareReferral`. Errors
 * from all these steps end in one `catch`, so callers needn't handle a rejection.
 */
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { settings } from '../../../core/settings';
import { analytics } from '../../../platform/analytics';
import { dynamicLinks } from '../../../platform/dynamicLinks';
import { thirdPartyConfig } from '../../../platform/thirdPartyConfig';
import { toast } from '../../../platform/toast';
import { referralProgramme } from '../../../shared/rewards/referral/referralProgramme';
import { shareReferral } from '../../../shared/sharing/shareReferral';

/** Returns a link to the waitlist of the credit score app. The link contains the customer's referral code. */
async function makeLink(): Promise<string> {
  const { referralCode, featureName } = await referralProgramme.ensureData();
  // Stops here, because a link without these values couldn't be credited to the customer. The
  // caller turns the error into a toast.
  if (!referralCode || !featureName) throw new Error('The referral code or the feature name is missing');
  // Values are encoded so that a space or "&" can't break the query: "a b" becomes "a%20b".
  const query = Object.entries({ referralCode, featureName, source: 'QUORVEL' })
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');
  const link = `${settings.scoreWebUrl}/waitlist?${query}`;
  const { dynamicLinkHost, scoreAppStoreId } = thirdPartyConfig;
  // Without a link host no short link can be built, so the plain URL is shared.
  if (!dynamicLinkHost) return link;
  const params = {
    link,
    domainUriPrefix: `https://${dynamicLinkHost}`,
    android: { packageName: 'tech.twlabs.score', minimumVersion: '2097354' },
    ios: { bundleId: 'tech.twlabs.score', appStoreId: scoreAppStoreId, minimumVersion: '3.5.6' },
    social: {
      title: "Quorvel - India's Best Metal Card",
      descriptionText: "We're re-imagining the credit card for the mobile generation",
      imageUrl: `${settings.scoreWebUrl}/assets/share_image_join_quorvel.png`,
    },
  };
  // A failure to shorten the link isn't worth losing the share, so the long URL takes its place.
  return dynamicLinks.buildShortLink(params).catch(() => link);
}

/** Shares a message about the festival, with an image and the customer's referral link. */
export async function processBeforeSharing(
  channel: 'whatsapp' | 'share',
  message: string,
  imageUrl: string | undefined,
): Promise<void> {
  try {
    const link = await makeLink();
    // Comes after `makeLink`, so attempts that fail for lack of a link aren't counted.
    analytics.event(channel === 'whatsapp' ? 'Action_ReferWhatsapp' : 'Action_ReferShare');
    await shareReferral(channel, message, link, true, imageUrl);
  } catch (error) {
    // An expired session is neither logged nor shown as a toast.
    if (isSessionExpired(error)) return;
    sendErrorToFirebase(`Error in createVynScoreWlDynamicLink in ShareWithImage ${error}`);
    toast.show('Please try after some time', 'long');
  }
}
