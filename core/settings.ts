import { thirdPartyConfig } from '../platform/thirdPartyConfig';

// `process.env.NAME` is written out each time because the bundler puts the value in its place.

const isSandbox = process.env.EXPO_PUBLIC_SANDBOX === '1';
const faults: string[] = [];

type Rule = readonly [pattern: RegExp, expected: string];
const TEXT: Rule = [/\S/, 'a text'];
const EMAIL: Rule = [/^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/, 'an e-mail address'];
const HOST: Rule = [/^[a-z\d-]+(\.[a-z\d-]+)+$/, 'a host name'];
const HOSTS: Rule = [
  /^[a-z\d-]+(\.[a-z\d-]+)+(,[a-z\d-]+(\.[a-z\d-]+)+)*$/,
  'host names with commas between',
];
const ORIGIN: Rule = [/^https:\/\/[^/\s?#]+$/, 'an https address without a path'];
const ADDRESS: Rule = [/^https:\/\/[^/\s?#]+[^\s]*[^/\s]$/, 'an https address without a "/" at its end'];
const PHONE: Rule = [/^\+?\d[\d -]{4,}\d$/, 'a phone number'];
const IP_ADDRESS: Rule = [/^\d{1,3}(\.\d{1,3}){3}$/, 'an IP address'];
const CHAT_CLIENT: Rule = [/^[\da-f]{40}$/, 'forty hexadecimal digits'];
const CHAT_BOT: Rule = [/^\d{4}$/, 'a number of four digits'];
const MOBILE_NUMBERS: Rule = [/^\d{10}(,\d{10})*$/, 'mobile numbers with commas between'];
const VIDEO_ID: Rule = [/^[\w-]{11}$/, 'the eleven characters that name a video'];
const ANALYTICS_KEY: Rule = [/^\w{4}[a-zA-Z\d]{43}$/, 'a project key'];

function required(name: string, value: string | undefined, [pattern, expected]: Rule): string {
  const text = value?.trim() ?? '';
  if (!text) faults.push(`The setting ${name} is missing`);
  else if (!pattern.test(text)) faults.push(`The setting ${name} must be ${expected}`);
  return text;
}

const optional = (name: string, value: string | undefined, rule: Rule): string | undefined =>
  value?.trim() ? required(name, value, rule) : undefined;

function readBaseUrl(): string {
  const address = process.env.EXPO_PUBLIC_BASE_URL;
  if (!isSandbox) return required('EXPO_PUBLIC_BASE_URL', address, ORIGIN);
  // A sandbox build plays the phone's own answers: it must never reach customers.
  if (address) faults.push('The setting EXPO_PUBLIC_SANDBOX must not be 1 beside EXPO_PUBLIC_BASE_URL');
  // A build reads its settings too, where no phone's modules load.
  const { bundleOrigin }: typeof import('../platform/bundleOrigin') = require('../platform/bundleOrigin');
  return bundleOrigin() ?? 'http://localhost:8081';
}

const baseUrl = readBaseUrl();
const webUrl = required('EXPO_PUBLIC_WEB_URL', process.env.EXPO_PUBLIC_WEB_URL, ORIGIN);

/** The settings of this build. `.env` holds those of the sandbox; the environment of the build wins over it. */
export const settings = {
  /** The backend: scheme, host and port. A sandbox build finds it where its code came from. */
  baseUrl,
  /** The backend for development, with which the payment SDK uses the assets that it tries out. */
  developmentUrl: optional('EXPO_PUBLIC_DEVELOPMENT_URL', process.env.EXPO_PUBLIC_DEVELOPMENT_URL, ORIGIN),
  appName: required('EXPO_PUBLIC_APP_NAME', process.env.EXPO_PUBLIC_APP_NAME, TEXT),
  supportEmail: required('EXPO_PUBLIC_SUPPORT_EMAIL', process.env.EXPO_PUBLIC_SUPPORT_EMAIL, EMAIL),
  supportPhone: required('EXPO_PUBLIC_SUPPORT_PHONE', process.env.EXPO_PUBLIC_SUPPORT_PHONE, PHONE),
  /** The vendor of the chat with the support: its address, the app's client there, and its bots. */
  chat: {
    url: required('EXPO_PUBLIC_CHAT_URL', process.env.EXPO_PUBLIC_CHAT_URL, ADDRESS),
    clientId: required('EXPO_PUBLIC_CHAT_CLIENT_ID', process.env.EXPO_PUBLIC_CHAT_CLIENT_ID, CHAT_CLIENT),
    onboardingBot: required(
      'EXPO_PUBLIC_CHAT_ONBOARDING_BOT',
      process.env.EXPO_PUBLIC_CHAT_ONBOARDING_BOT,
      CHAT_BOT,
    ),
    customerBot: required(
      'EXPO_PUBLIC_CHAT_CUSTOMER_BOT',
      process.env.EXPO_PUBLIC_CHAT_CUSTOMER_BOT,
      CHAT_BOT,
    ),
    ckycBot: required('EXPO_PUBLIC_CHAT_CKYC_BOT', process.env.EXPO_PUBLIC_CHAT_CKYC_BOT, CHAT_BOT),
  },
  /** The product's web site, without a "/" at its end. */
  webUrl,
  /**
   * Where the pages of identity providers and banks lead people back to: a customer who gets there is done with them.
   */
  sessionEndUrl: isSandbox ? `${baseUrl}/sandbox/site` : webUrl,
  /** The bank SBM's pages on which people finish their application. */
  sbmOnboardingUrl: isSandbox
    ? `${baseUrl}/sandbox/sbm`
    : required('EXPO_PUBLIC_SBM_ONBOARDING_URL', process.env.EXPO_PUBLIC_SBM_ONBOARDING_URL, ORIGIN),
  /** The service that finds out whether a selfie shows one living person. */
  livenessUrl: isSandbox
    ? `${baseUrl}/sandbox/liveness`
    : required('EXPO_PUBLIC_LIVENESS_URL', process.env.EXPO_PUBLIC_LIVENESS_URL, ORIGIN),
  /** Where the account aggregator keeps its pictures. */
  aggregatorAssetsUrl: isSandbox
    ? `${baseUrl}/sandbox`
    : required('EXPO_PUBLIC_AGGREGATOR_ASSETS_URL', process.env.EXPO_PUBLIC_AGGREGATOR_ASSETS_URL, ORIGIN),
  /** Where people link their Aadhaar to their PAN. */
  taxPortalUrl: required('EXPO_PUBLIC_TAX_PORTAL_URL', process.env.EXPO_PUBLIC_TAX_PORTAL_URL, ORIGIN),
  /** Where the page that looks at an applicant's income ends. */
  incomeCheckReturnUrl: isSandbox
    ? `${baseUrl}/sandbox/income/end`
    : required(
        'EXPO_PUBLIC_INCOME_CHECK_RETURN_URL',
        process.env.EXPO_PUBLIC_INCOME_CHECK_RETURN_URL,
        ADDRESS,
      ),
  /** Under which the pages lie that tell how a payment on a gateway's page has ended. */
  paymentsUrl: isSandbox
    ? `${baseUrl}/sandbox/payments`
    : required('EXPO_PUBLIC_PAYMENTS_URL', process.env.EXPO_PUBLIC_PAYMENTS_URL, ADDRESS),
  /** The company that customers agree with. */
  legalName: required('EXPO_PUBLIC_LEGAL_NAME', process.env.EXPO_PUBLIC_LEGAL_NAME, TEXT),
  /** Hosts whose pages may be opened from a link that anybody can write. */
  trustedLinkHosts: required(
    'EXPO_PUBLIC_TRUSTED_LINK_HOSTS',
    process.env.EXPO_PUBLIC_TRUSTED_LINK_HOSTS,
    HOSTS,
  ).split(','),
  /** Where a sandbox build's own pages lie, which it trusts as it does those. */
  trustedSandboxUrl: isSandbox ? baseUrl : undefined,
  /** The web client id for Google sign-in. */
  webClientId: required('EXPO_PUBLIC_WEB_CLIENT_ID', process.env.EXPO_PUBLIC_WEB_CLIENT_ID, TEXT),
  /** The domain of the addresses behind which Apple hides a customer's own. */
  appleRelayDomain: required(
    'EXPO_PUBLIC_APPLE_RELAY_DOMAIN',
    process.env.EXPO_PUBLIC_APPLE_RELAY_DOMAIN,
    HOST,
  ),
  /** The backend's own host for flags and for pictures of places. */
  assetUrl: isSandbox
    ? `${baseUrl}/sandbox`
    : required('EXPO_PUBLIC_ASSET_URL', process.env.EXPO_PUBLIC_ASSET_URL, ORIGIN),
  /** The store's page of the sister credit-score app. */
  scoreAppUrl: required('EXPO_PUBLIC_SCORE_APP_URL', process.env.EXPO_PUBLIC_SCORE_APP_URL, ADDRESS),
  /** That app's web site, without a "/" at its end: its waitlist, and pictures to share. */
  scoreWebUrl: required('EXPO_PUBLIC_SCORE_WEB_URL', process.env.EXPO_PUBLIC_SCORE_WEB_URL, ORIGIN),
  /** The older UPI: as what it knows every device, and the number to which it has its SMS sent. */
  psp: {
    deviceId: required('EXPO_PUBLIC_PSP_DEVICE_ID', process.env.EXPO_PUBLIC_PSP_DEVICE_ID, TEXT),
    ipAddress: required('EXPO_PUBLIC_PSP_IP_ADDRESS', process.env.EXPO_PUBLIC_PSP_IP_ADDRESS, IP_ADDRESS),
    smsNumber: required('EXPO_PUBLIC_PSP_SMS_NUMBER', process.env.EXPO_PUBLIC_PSP_SMS_NUMBER, PHONE),
  },
  /** The service on which the help's videos lie. */
  videos: {
    host: required('EXPO_PUBLIC_VIDEO_HOST', process.env.EXPO_PUBLIC_VIDEO_HOST, HOST),
    /** Of its short links. */
    shortHost: required('EXPO_PUBLIC_VIDEO_SHORT_HOST', process.env.EXPO_PUBLIC_VIDEO_SHORT_HOST, HOST),
    thumbnailUrl: isSandbox
      ? `${baseUrl}/sandbox/videos`
      : required('EXPO_PUBLIC_VIDEO_THUMBNAIL_URL', process.env.EXPO_PUBLIC_VIDEO_THUMBNAIL_URL, ADDRESS),
    /** The player for pages of others, before the video's id. */
    embedUrl: isSandbox
      ? `${baseUrl}/sandbox/videos/embed`
      : required('EXPO_PUBLIC_VIDEO_EMBED_URL', process.env.EXPO_PUBLIC_VIDEO_EMBED_URL, ADDRESS),
    /** The one that shows where the backend names none. */
    introduction: required('EXPO_PUBLIC_HELP_VIDEO_ID', process.env.EXPO_PUBLIC_HELP_VIDEO_ID, VIDEO_ID),
  },
  /** Where somebody who has a home-service plan calls for its partner. */
  homeServiceUrl: isSandbox
    ? `${baseUrl}/sandbox/site`
    : required('EXPO_PUBLIC_HOME_SERVICE_URL', process.env.EXPO_PUBLIC_HOME_SERVICE_URL, ADDRESS),
  /** Returns the caller's public IP address as plain text. */
  ipEchoUrl: isSandbox
    ? `${baseUrl}/sandbox/ip`
    : required('EXPO_PUBLIC_IP_ECHO_URL', process.env.EXPO_PUBLIC_IP_ECHO_URL, ADDRESS),
  /** Of who tries the app out: some pages tell them which build it is. */
  testNumbers:
    optional('EXPO_PUBLIC_TEST_NUMBERS', process.env.EXPO_PUBLIC_TEST_NUMBERS, MOBILE_NUMBERS)?.split(',') ??
    [],
  /** Without a key there are no product analytics. */
  productAnalyticsKey: optional(
    'EXPO_PUBLIC_PRODUCT_ANALYTICS_KEY',
    process.env.EXPO_PUBLIC_PRODUCT_ANALYTICS_KEY,
    ANALYTICS_KEY,
  ),
  /** The backend's own proxy before the analytics service. */
  productAnalyticsUrl: optional(
    'EXPO_PUBLIC_PRODUCT_ANALYTICS_URL',
    process.env.EXPO_PUBLIC_PRODUCT_ANALYTICS_URL,
    ORIGIN,
  ),
};

optional('EXPO_PUBLIC_REMOTE_CONFIG_URL', thirdPartyConfig.remoteConfigUrl, ADDRESS);
optional('EXPO_PUBLIC_IDENTITY_URL', thirdPartyConfig.identityUrl, ADDRESS);
optional('EXPO_PUBLIC_DYNAMIC_LINK_HOST', thirdPartyConfig.dynamicLinkHost, HOST);
optional('EXPO_PUBLIC_REFERRAL_PICTURE_URL', thirdPartyConfig.referralPictureUrl, ADDRESS);
optional('EXPO_PUBLIC_DECLINED_PICTURE_URL', thirdPartyConfig.declinedPictureUrl, ADDRESS);
if (settings.productAnalyticsKey && !settings.productAnalyticsUrl)
  faults.push('The setting EXPO_PUBLIC_PRODUCT_ANALYTICS_URL is missing');

/** Stops the start of a build that lacks a setting or has a malformed one. */
export function checkSettings(): void {
  if (faults.length > 0) throw new Error(faults[0]);
}
