import { thirdPartyConfig } from '../platform/thirdPartyConfig';

// Each `process.env.NAME` must be written in full, because the bundler replaces this text with the value.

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
  // A sandbox build simulates the phone and the backend, so it must never have a real backend URL.
  if (address) faults.push('The setting EXPO_PUBLIC_SANDBOX must not be 1 beside EXPO_PUBLIC_BASE_URL');
  // Uses `require` instead of an import, so that only the sandbox loads this module. The build also reads this file,
  // but can't load native modules.
  const { bundleOrigin }: typeof import('../platform/bundleOrigin') = require('../platform/bundleOrigin');
  return bundleOrigin() ?? 'http://localhost:8081';
}

const baseUrl = readBaseUrl();
const webUrl = required('EXPO_PUBLIC_WEB_URL', process.env.EXPO_PUBLIC_WEB_URL, ORIGIN);

/** Settings of this build. `.env` contains the sandbox settings, and environment variables override them. */
export const settings = {
  /** Backend URL: scheme, host and port. A sandbox build uses the server that its code was loaded from. */
  baseUrl,
  /** URL of the development backend. With this URL, the payment SDK loads its development assets. */
  developmentUrl: optional('EXPO_PUBLIC_DEVELOPMENT_URL', process.env.EXPO_PUBLIC_DEVELOPMENT_URL, ORIGIN),
  appName: required('EXPO_PUBLIC_APP_NAME', process.env.EXPO_PUBLIC_APP_NAME, TEXT),
  supportEmail: required('EXPO_PUBLIC_SUPPORT_EMAIL', process.env.EXPO_PUBLIC_SUPPORT_EMAIL, EMAIL),
  supportPhone: required('EXPO_PUBLIC_SUPPORT_PHONE', process.env.EXPO_PUBLIC_SUPPORT_PHONE, PHONE),
  /** Support chat of an external vendor: its URL, the client id of this app and the ids of its bots. */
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
  /** URL of the product's website, without a "/" at the end. */
  webUrl,
  /**
   * URL that identity providers and banks redirect to when the customer has finished. The app then closes the web page.
   */
  sessionEndUrl: isSandbox ? `${baseUrl}/sandbox/site` : webUrl,
  /** URL of the bank SBM's website, where customers finish their card application. */
  sbmOnboardingUrl: isSandbox
    ? `${baseUrl}/sandbox/sbm`
    : required('EXPO_PUBLIC_SBM_ONBOARDING_URL', process.env.EXPO_PUBLIC_SBM_ONBOARDING_URL, ORIGIN),
  /** URL of the liveness service, which checks that a selfie shows a real person. */
  livenessUrl: isSandbox
    ? `${baseUrl}/sandbox/liveness`
    : required('EXPO_PUBLIC_LIVENESS_URL', process.env.EXPO_PUBLIC_LIVENESS_URL, ORIGIN),
  aggregatorAssetsUrl: isSandbox
    ? `${baseUrl}/sandbox`
    : required('EXPO_PUBLIC_AGGREGATOR_ASSETS_URL', process.env.EXPO_PUBLIC_AGGREGATOR_ASSETS_URL, ORIGIN),
  /** URL of the tax portal, where customers link their Aadhaar to their PAN. */
  taxPortalUrl: required('EXPO_PUBLIC_TAX_PORTAL_URL', process.env.EXPO_PUBLIC_TAX_PORTAL_URL, ORIGIN),
  /** URL that the income check redirects to when the customer has finished. */
  incomeCheckReturnUrl: isSandbox
    ? `${baseUrl}/sandbox/income/end`
    : required(
        'EXPO_PUBLIC_INCOME_CHECK_RETURN_URL',
        process.env.EXPO_PUBLIC_INCOME_CHECK_RETURN_URL,
        ADDRESS,
      ),
  /** Base URL of the pages that payment gateways redirect to after a payment. */
  paymentsUrl: isSandbox
    ? `${baseUrl}/sandbox/payments`
    : required('EXPO_PUBLIC_PAYMENTS_URL', process.env.EXPO_PUBLIC_PAYMENTS_URL, ADDRESS),
  /** Legal name of the company that customers sign a contract with. */
  legalName: required('EXPO_PUBLIC_LEGAL_NAME', process.env.EXPO_PUBLIC_LEGAL_NAME, TEXT),
  /** Hosts whose pages the app may open from deep links. */
  trustedLinkHosts: required(
    'EXPO_PUBLIC_TRUSTED_LINK_HOSTS',
    process.env.EXPO_PUBLIC_TRUSTED_LINK_HOSTS,
    HOSTS,
  ).split(','),
  /** Origin of the sandbox's own pages. The app trusts them like `trustedLinkHosts`. */
  trustedSandboxUrl: isSandbox ? baseUrl : undefined,
  /** Web client id for Google sign-in. */
  webClientId: required('EXPO_PUBLIC_WEB_CLIENT_ID', process.env.EXPO_PUBLIC_WEB_CLIENT_ID, TEXT),
  /** Domains of the relay addresses that Apple's "Hide My Email" creates. */
  appleRelayDomains: required(
    'EXPO_PUBLIC_APPLE_RELAY_DOMAIN',
    process.env.EXPO_PUBLIC_APPLE_RELAY_DOMAIN,
    HOSTS,
  ).split(','),
  /** Base URL of the images of flags and places. */
  assetUrl: isSandbox
    ? `${baseUrl}/sandbox`
    : required('EXPO_PUBLIC_ASSET_URL', process.env.EXPO_PUBLIC_ASSET_URL, ORIGIN),
  /** Store page of the sister credit score app. */
  scoreAppUrl: required('EXPO_PUBLIC_SCORE_APP_URL', process.env.EXPO_PUBLIC_SCORE_APP_URL, ADDRESS),
  /**
   * URL of the credit score app's website, without a "/" at the end. The link to its waitlist and the URLs of some
   * shared images begin with this URL.
   */
  scoreWebUrl: required('EXPO_PUBLIC_SCORE_WEB_URL', process.env.EXPO_PUBLIC_SCORE_WEB_URL, ORIGIN),
  /**
   * Settings of the older UPI service. The app sends this device id and this IP address for every phone. Customers
   * verify their mobile number with an SMS to `smsNumber`.
   */
  psp: {
    deviceId: required('EXPO_PUBLIC_PSP_DEVICE_ID', process.env.EXPO_PUBLIC_PSP_DEVICE_ID, TEXT),
    ipAddress: required('EXPO_PUBLIC_PSP_IP_ADDRESS', process.env.EXPO_PUBLIC_PSP_IP_ADDRESS, IP_ADDRESS),
    smsNumber: required('EXPO_PUBLIC_PSP_SMS_NUMBER', process.env.EXPO_PUBLIC_PSP_SMS_NUMBER, PHONE),
  },
  /** Service that hosts the help videos. */
  videos: {
    host: required('EXPO_PUBLIC_VIDEO_HOST', process.env.EXPO_PUBLIC_VIDEO_HOST, HOST),
    /** Host of shortened video URLs. */
    shortHost: required('EXPO_PUBLIC_VIDEO_SHORT_HOST', process.env.EXPO_PUBLIC_VIDEO_SHORT_HOST, HOST),
    thumbnailUrl: isSandbox
      ? `${baseUrl}/sandbox/videos`
      : required('EXPO_PUBLIC_VIDEO_THUMBNAIL_URL', process.env.EXPO_PUBLIC_VIDEO_THUMBNAIL_URL, ADDRESS),
    /** URL of the embedded player, without the video id at the end. */
    embedUrl: isSandbox
      ? `${baseUrl}/sandbox/videos/embed`
      : required('EXPO_PUBLIC_VIDEO_EMBED_URL', process.env.EXPO_PUBLIC_VIDEO_EMBED_URL, ADDRESS),
    /** Id of the help video that is shown if the backend sends none. */
    introduction: required('EXPO_PUBLIC_HELP_VIDEO_ID', process.env.EXPO_PUBLIC_HELP_VIDEO_ID, VIDEO_ID),
  },
  /** URL of the page on which customers book the home services of their plan. */
  homeServiceUrl: isSandbox
    ? `${baseUrl}/sandbox/site`
    : required('EXPO_PUBLIC_HOME_SERVICE_URL', process.env.EXPO_PUBLIC_HOME_SERVICE_URL, ADDRESS),
  /** URL that returns the phone's public IP address as plain text. */
  ipEchoUrl: isSandbox
    ? `${baseUrl}/sandbox/ip`
    : required('EXPO_PUBLIC_IP_ECHO_URL', process.env.EXPO_PUBLIC_IP_ECHO_URL, ADDRESS),
  /** Mobile numbers of testers, who see the app's version and build number when they choose an FD amount. */
  testNumbers:
    optional('EXPO_PUBLIC_TEST_NUMBERS', process.env.EXPO_PUBLIC_TEST_NUMBERS, MOBILE_NUMBERS)?.split(',') ??
    [],
  /** Product analytics is switched off if the key is missing. */
  productAnalyticsKey: optional(
    'EXPO_PUBLIC_PRODUCT_ANALYTICS_KEY',
    process.env.EXPO_PUBLIC_PRODUCT_ANALYTICS_KEY,
    ANALYTICS_KEY,
  ),
  /** URL of the backend's proxy for the analytics service. */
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

/** Throws if a setting is missing or invalid, so that the app doesn't start. */
export function checkSettings(): void {
  if (faults.length > 0) throw new Error(faults[0]);
}
