import { crashReports } from '../../platform/crashReports';
import { type ProductAnalyticsClient, productAnalytics } from '../../platform/productAnalytics';
import { remoteConfigValues } from '../config/remoteConfigValues';
import { settings } from '../settings';

type Properties = Record<string, unknown>;
type PageEvent = Properties & { pageName?: string };

interface Customer {
  /** Customer number. Required, because the service would otherwise add the properties to the previous customer. */
  customerNo: string;
  mobileNo?: string | null;
  email?: string | null;
  fName?: string | null;
  lName?: string | null;
  otherParams?: Properties;
}

/** Client for product analytics. Undefined until the client is ready. Events are lost until then. */
let posthog: ProductAnalyticsClient | undefined;

async function createClient(): Promise<ProductAnalyticsClient> {
  await null; // Waits until the app has loaded all its modules.
  const { productAnalyticsKey: key, productAnalyticsUrl } = settings;
  const endpoint = `${productAnalyticsUrl}/prod/posthog${key}`;
  crashReports.start({ key, endpoint }).catch(() => {});
  posthog = await productAnalytics.create({
    key,
    endpoint,
    flushAt: 20,
    flushInterval: 10_000,
    retries: 3,
    retryDelay: 3000,
    session: 1800,
  });
  return posthog;
}

/**
 * Prevents unhandled rejections if a caller doesn't await the event. Callers that await the event still get the error.
 */
const unawaited =
  <Args extends unknown[]>(operation: (...args: Args) => Promise<void>) =>
  (...args: Args): Promise<void> => {
    const done = operation(...args);
    done.catch(() => {});
    return done;
  };

/** Runs the operation only if the remote configuration has switched on product analytics at the time of the call. */
const whenSwitchedOn = <Args extends unknown[]>(operation: (...args: Args) => Promise<void>) =>
  unawaited(async (...args: Args) => {
    if (remoteConfigValues.trackEventsOnPostHog === true) await operation(...args);
  });

function ready(): ProductAnalyticsClient {
  if (!posthog) throw new Error('Product analytics is not initialised');
  return posthog;
}

function need(value: string | undefined, what: 'Action' | 'Page'): string {
  if (!value) throw new Error(`${what} not provided`);
  return value;
}

function captureOnPage(name: string | undefined, eventType: string, { pageName, ...rest }: PageEvent): void {
  ready().capture(need(name, 'Action'), { pageName: need(pageName, 'Page'), eventType, ...rest });
}

export const posthogAsync = createClient();
posthogAsync.catch(() => {});

export const postHogCapture = {
  updateUserProperties: whenSwitchedOn(
    async ({ mobileNo, customerNo, email, fName, lName, otherParams }: Customer) => {
      const properties = { mobileNo, email, firstName: fName, lastName: lName, ...otherParams };
      const identify = (client: ProductAnalyticsClient) => client.identify(customerNo, properties);
      await posthogAsync.then(identify).catch(() => {});
    },
  ),

  screen: whenSwitchedOn(async ({ pageName, ...rest }: PageEvent) =>
    ready().screen(need(pageName, 'Page'), rest),
  ),

  tocuhEvent: whenSwitchedOn(async ({ action, ...rest }: PageEvent & { action?: string }) =>
    captureOnPage(action, 'action', rest),
  ),
  conversion: whenSwitchedOn(async ({ status, ...rest }: PageEvent & { status?: string }) =>
    captureOnPage(status, 'conversion', rest),
  ),
  /** Makes later events anonymous until the next customer is identified. */
  logout: whenSwitchedOn(async () => ready().reset()),

  logEvent: unawaited(
    async ({ eventName, eventProperties = {} }: { eventName?: string; eventProperties?: Properties }) => {
      if (!eventName) return;
      try {
        ready().capture(eventName, eventProperties);
      } catch {
        throw new Error('Failed posthog logEvent');
      }
    },
  ),

  statusEvent: unawaited(async (event: Properties & { statusKey: string; statusValue?: unknown }) =>
    ready().capture('Status', event),
  ),
};
