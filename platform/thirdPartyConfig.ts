/**
 * URLs and keys of external services. Each value is optional; without it, the feature that needs it is off. These
 * values aren't secret, because every copy of the app contains them.
 */
export const thirdPartyConfig = {
  /** HTTPS URL that returns feature flags, numbers and texts as JSON. */
  remoteConfigUrl: process.env.EXPO_PUBLIC_REMOTE_CONFIG_URL,
  /** Service that verifies email addresses. */
  identityUrl: process.env.EXPO_PUBLIC_IDENTITY_URL,
  identityKey: process.env.EXPO_PUBLIC_IDENTITY_KEY,
  /** The app's client ids for login with external accounts. */
  googleAndroidClientId: process.env.EXPO_PUBLIC_GOOGLE_ANDROID_CLIENT_ID,
  googleIosClientId: process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID,
  microsoftClientId: process.env.EXPO_PUBLIC_MICROSOFT_CLIENT_ID,
  yahooClientId: process.env.EXPO_PUBLIC_YAHOO_CLIENT_ID,
  /** Host of the app's own deep links. Most of these links contain the URL of the page to open as a query parameter. */
  dynamicLinkHost: process.env.EXPO_PUBLIC_DYNAMIC_LINK_HOST,
  appStoreId: process.env.EXPO_PUBLIC_APP_STORE_ID,
  /** Id of the credit score app in Apple's App Store. */
  scoreAppStoreId: process.env.EXPO_PUBLIC_SCORE_APP_STORE_ID,
  /** Invitation template of the attribution service. */
  inviteTemplateId: process.env.EXPO_PUBLIC_INVITE_TEMPLATE_ID,
  /** Picture that is shared together with an invitation. */
  referralPictureUrl: process.env.EXPO_PUBLIC_REFERRAL_PICTURE_URL,
  androidMapsKey: process.env.EXPO_PUBLIC_ANDROID_MAPS_KEY,
  /** Picture in an iPhone's notification about a declined purchase. */
  declinedPictureUrl: process.env.EXPO_PUBLIC_DECLINED_PICTURE_URL,
};
