/**
 * Addresses and keys of services outside the card company. Each is optional: without it the capability that
 * needs it is off. They are no secrets, every copy of the app carries them.
 */
export const thirdPartyConfig = {
  /** An HTTPS address that answers a JSON record of flags, numbers and texts. */
  remoteConfigUrl: process.env.EXPO_PUBLIC_REMOTE_CONFIG_URL,
  /** The identity service that proves e-mail addresses. */
  identityUrl: process.env.EXPO_PUBLIC_IDENTITY_URL,
  identityKey: process.env.EXPO_PUBLIC_IDENTITY_KEY,
  /** The app's own client ids at the account providers. */
  googleAndroidClientId: process.env.EXPO_PUBLIC_GOOGLE_ANDROID_CLIENT_ID,
  googleIosClientId: process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID,
  microsoftClientId: process.env.EXPO_PUBLIC_MICROSOFT_CLIENT_ID,
  yahooClientId: process.env.EXPO_PUBLIC_YAHOO_CLIENT_ID,
  /** Links under this host carry the real link in their query. */
  dynamicLinkHost: process.env.EXPO_PUBLIC_DYNAMIC_LINK_HOST,
  /** The app's number in Apple's store, for links that lead there. */
  appStoreId: process.env.EXPO_PUBLIC_APP_STORE_ID,
  /** The same of the sister score app. */
  scoreAppStoreId: process.env.EXPO_PUBLIC_SCORE_APP_STORE_ID,
  /** The attribution service's template for invitations. */
  inviteTemplateId: process.env.EXPO_PUBLIC_INVITE_TEMPLATE_ID,
  /** Goes along with what customers share. */
  referralPictureUrl: process.env.EXPO_PUBLIC_REFERRAL_PICTURE_URL,
  /** The service that draws Android's maps. */
  androidMapsKey: process.env.EXPO_PUBLIC_ANDROID_MAPS_KEY,
  /** Stands beside an iPhone's notification of a declined purchase. */
  declinedPictureUrl: process.env.EXPO_PUBLIC_DECLINED_PICTURE_URL,
};
