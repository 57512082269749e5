type ProductProperties = Record<string, unknown>;

interface ProductAnalyticsOptions {
  /** API key. If undefined, the library isn't loaded and no data leaves the phone. */
  key?: string;
  endpoint?: string;
  flushAt?: number;
  flushInterval?: number;
  retries?: number;
  retryDelay?: number;
  /** Time without events after which a new session starts, in seconds. */
  session?: number;
}

export interface ProductAnalyticsClient {
  identify(id: string, properties?: ProductProperties): void;
  screen(name: string, properties?: ProductProperties): void;
  capture(event: string, properties?: ProductProperties): void;
  /** Removes the customer's id, so that later events are anonymous. */
  reset(): void;
}

export interface ProductAnalytics {
  create(options: ProductAnalyticsOptions): Promise<ProductAnalyticsClient>;
}

const silent: ProductAnalyticsClient = { identify() {}, screen() {}, capture() {}, reset() {} };

/** Converts properties to plain JSON, which the service requires. Fields with the value undefined are removed. */
const plain = (properties: ProductProperties = {}) => JSON.parse(JSON.stringify(properties));

export const productAnalytics: ProductAnalytics = {
  async create({ key, endpoint, flushAt, flushInterval, retries, retryDelay, session }) {
    if (!key) return silent;
    const { PostHog } = await import('posthog-react-native');
    const client = new PostHog(key, {
      host: endpoint,
      flushAt,
      flushInterval,
      fetchRetryCount: retries,
      fetchRetryDelay: retryDelay,
      sessionExpirationTimeSeconds: session,
      // These events are turned off, because they would contain the link that started the app, with the payee and
      // amount of a UPI payment.
      captureAppLifecycleEvents: false,
      preloadFeatureFlags: true,
      sendFeatureFlagEvent: true,
    });
    return {
      identify: (id, properties) => client.identify(id, plain(properties)),
      screen: (name, properties) => void client.screen(name, plain(properties)),
      capture: (event, properties) => client.capture(event, plain(properties)),
      reset() {
        // Keeps the anonymous id of a customer who hasn't logged in yet, so that all steps of the registration have the
        // same id.
        if (client.getDistinctId() !== client.getAnonymousId()) client.reset();
      },
    };
  },
};
