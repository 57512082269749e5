/*
 * Replaces the reporting services and the remote config with versions that work inside the
 * sandbox. Analytics, crash reports, product analytics and attribution write to one shared list,
 * `phone.reports`, where the service name tells them apart. Attribution links arrive as `sdk`
 * events, and remote config values are merged from several sources when they are read.
 */
import { settings } from '../../core/settings';
import type { Analytics } from '../../platform/analytics';
import type { Attribution, AttributionLink } from '../../platform/attribution';
import type { CrashReports } from '../../platform/crashReports';
import type { HttpMetrics } from '../../platform/httpMetrics';
import { keyValueStore } from '../../platform/keyValueStore';
import type { ProductAnalytics } from '../../platform/productAnalytics';
import type { RemoteConfig, RemoteValue } from '../../platform/remoteConfig';
import { phone } from './phone';
import { onPhone } from './phoneEvents';

const MAX_ENTRIES = 500;

/**
 * Keeps the newest 500 entries: adding entry 501 drops the first one. An index into
 * `phone.reports` therefore stops being stable once the list is full.
 */
function report(service: string, name: string, params?: unknown) {
  phone.reports.push({ service, name, params });
  if (phone.reports.length > MAX_ENTRIES) phone.reports.shift();
}

export const simulatedAnalytics: Analytics = {
  event: (name, params) => report('analytics', name, params),
  screenView: (name) => report('analytics', 'screenView', name),
  setUserId: (id) => report('analytics', 'setUserId', id),
  setUserProperties: (properties) => report('analytics', 'setUserProperties', properties),
};

export const simulatedCrashReports: Omit<CrashReports, 'start'> = {
  record(failure) {
    report(
      'crashReports',
      failure instanceof Error ? `${failure.name}: ${failure.message}` : String(failure),
    );
  },
  setUserId: (id) => report('crashReports', 'setUserId', id),
};

export const simulatedProductAnalytics: ProductAnalytics = {
  create: async () => ({
    identify: (id, properties) => report('productAnalytics', 'identify', { id, ...properties }),
    screen: (name, properties) => report('productAnalytics', name, properties),
    capture: (name, properties) => report('productAnalytics', name, properties),
    reset: () => report('productAnalytics', 'reset'),
  }),
};

/**
 * Holds one listener. A second `start` replaces the first, and links that arrive before `start`
 * are dropped.
 */
let onAttributionLink: ((link: AttributionLink) => void) | undefined;
onPhone('sdk', ({ event, payload }) => {
  // This cast isn't checked, so tests must pass an `AttributionLink` as the payload.
  if (event === 'attributionLink') onAttributionLink?.(payload as AttributionLink);
});

export const simulatedAttribution: Attribution = {
  start(onLink) {
    onAttributionLink = onLink;
  },
  setUserId: (id) => report('attribution', 'setUserId', id),
  event: (name, params) => report('attribution', name, params),
  inviteLink: async ({ userParams }) => `https://invite.example.com/${userParams?.deep_link_value ?? ''}`,
};

export const simulatedHttpMetrics: HttpMetrics = {
  newMetric: () => ({ putAttribute() {}, start() {}, setResponseCode() {}, stop() {} }),
};

/**
 * Storage key of the remote config values for the current test customer only. These values take precedence over the
 * values for all test customers.
 */
export const REMOTE_CONFIG_KEY = 'sandbox.remoteConfig';

let defaults: Record<string, RemoteValue> = {};
let fetched: Record<string, RemoteValue> = {};

export const simulatedRemoteConfig: RemoteConfig = {
  setDefaults(values) {
    defaults = values;
  },
  async fetchAndActivate() {
    const response = await fetch(`${settings.baseUrl}/sandbox/remote-config`);
    // If nothing is stored for this customer, an empty object leaves the values from the backend
    // unchanged.
    const own = JSON.parse((await keyValueStore.get(REMOTE_CONFIG_KEY)) ?? '{}');
    // The customer's own values are spread last, so they win over equal keys in the response. The
    // old values are replaced as a whole, and only after both sources have been read and parsed; a
    // failure keeps them.
    fetched = { ...(await response.json()), ...own };
  },
  // Values set on the phone come first, then fetched ones, then defaults. Since `??` skips only
  // null and undefined, a fetched false, 0 or empty string still wins over a default of true.
  get: (key) => phone.remoteConfig[key] ?? fetched[key] ?? defaults[key],
};
