type ProductProperties = Record<string, unknown>;

interface ProductAnalyticsOptions {
  /** Without a key nothing is loaded and nothing leaves the phone. */
  key?: string;
  endpoint?: string;
  flushAt?: number;
  flushInterval?: number;
  retries?: number;
  retryDelay?: number;
  /** Seconds without events after which a new session begins. */
  session?: number;
}

export interface ProductAnalyticsClient {
  identify(id: string, properties?: ProductProperties): void;
  screen(name: string, properties?: ProductProperties): void;
  capture(event: string, properties?: ProductProperties): void;
  /** Forgets the customer: what follows is anonymous. */
  reset(): void;
}

export interface ProductAnalytics {
  create(options: ProductAnalyticsOptions): Promise<ProductAnalyticsClient>;
}

const silent: ProductAnalyticsClient = { identify() {}, screen() {}, capture() {}, reset() {} };

/** The service takes JSON only; this also drops fields without a value. */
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
      // These events would contain the link that started the app, with the payee and amount of a UPI payment.
      captureAppLifecycleEvents: false,
      preloadFeatureFlags: true,
      sendFeatureFlagEvent: true,
    });
    return {
      identify: (id, properties) => client.identify(id, plain(properties)),
      screen: (name, properties) => void client.screen(name, plain(properties)),
      capture: (event, properties) => client.capture(event, plain(properties)),
      reset() {
        // A newcomer stays one visitor from the first page to the PIN.
        if (client.getDistinctId() !== client.getAnonymousId()) client.reset();
      },
    };
  },
};
