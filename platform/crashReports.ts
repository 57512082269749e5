import type { PostHog, PostHogOptions } from 'posthog-react-native';
import { keyValueStore } from './keyValueStore';
import { optionalNativeModule } from './optionalNativeModule';

export interface CrashReports {
  /** Reports uncaught errors and rejections from now on. Without a key, nothing is reported. */
  start(options: { key?: string; endpoint?: string }): Promise<void>;
  /** Reports an error that the app has handled. Only its name, message and stack leave the phone. */
  record(failure: unknown): void;
  /** Adds the customer's id to later reports, if this build contains the native module. `null` removes the id. */
  setUserId(id: string | null): void;
}

interface Service {
  record(name: string, message: string, stack: string): void;
  setUserId(id: string | null): void;
}

const service = () => optionalNativeModule<Service>('CrashReports');

/**
 * Client that reports crashes if this build doesn't contain the native module. Undefined until `start` is called with a
 * key.
 */
let client: PostHog | undefined;

/**
 * Event properties that are sent to the crash report service. The last two tell the service to create no customer
 * profiles and not to look up the location of the IP address.
 */
const sentProperties = [
  '$exception_list',
  '$exception_level',
  '$app_version',
  '$app_build',
  '$os_name',
  '$os_version',
  '$lib',
  '$lib_version',
  '$process_person_profile',
  '$geoip_disable',
];

/**
 * Matches card numbers, account numbers, mobile numbers and OTPs. The digits may have spaces or dashes between them.
 */
const LONG_NUMBER = /\d([ -]?\d){3,}/g;
/** Matches email addresses and UPI IDs. */
const ADDRESS = /[\w.+%-]+@[\w.-]+/g;

/**
 * Masks numbers, email addresses and UPI IDs in the messages of exceptions. These messages are in fields named `value`.
 */
const maskMessages = (name: string, value: unknown) =>
  name === 'value' && typeof value === 'string'
    ? value.replace(ADDRESS, '#').replace(LONG_NUMBER, '#')
    : value;

type BeforeSend = Exclude<PostHogOptions['before_send'], unknown[] | undefined>;

/** Sends only exceptions, and removes properties that could identify the customer. */
const removeCustomer: BeforeSend = ({ uuid, event, timestamp, properties = {} }) => {
  if (event !== '$exception') return null;
  const sent = sentProperties.map((name) => [name, properties[name]]);
  return {
    uuid,
    event,
    timestamp,
    properties: JSON.parse(JSON.stringify(Object.fromEntries(sent), maskMessages)),
  };
};

export const crashReports: CrashReports = {
  async start({ key, endpoint }) {
    if (!key || service()) return;
    const { PostHog } = await import('posthog-react-native');
    client = new PostHog(key, {
      host: endpoint,
      errorTracking: { autocapture: { uncaughtExceptions: true, unhandledRejections: true } },
      before_send: removeCustomer,
      // This client has its own storage, because the library's default storage contains the customer's id from product
      // analytics. The reports of this client must not identify the customer.
      customStorage: {
        getItem: (name) => keyValueStore.get(`crashReports${name}`),
        setItem: (name, text) => keyValueStore.set(`crashReports${name}`, text),
      },
      personProfiles: 'never',
      disableGeoip: true,
      captureAppLifecycleEvents: false,
      disableSurveys: true,
      disableRemoteFeatureFlags: true,
      preloadFeatureFlags: false,
      setDefaultPersonProperties: false,
    });
  },
  record(failure) {
    const found = service();
    if (!found) client?.captureException(failure);
    else if (failure instanceof Error) found.record(failure.name, failure.message, failure.stack ?? '');
    else found.record('Error', String(failure), '');
  },
  setUserId: (id) => service()?.setUserId(id),
};
