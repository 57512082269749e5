import { optionalNativeModule } from './optionalNativeModule';

type EventParams = Record<string, unknown>;

/**
 * Logs events for the analytics service. Events are dropped if this build doesn't contain the service's native module.
 */
export interface Analytics {
  event(name: string, params?: EventParams): void;
  screenView(name: string): void;
  /** Adds the customer's id to later events. `null` removes the id. */
  setUserId(id: string | null): void;
  setUserProperties(properties: EventParams): void;
}

const service = () => optionalNativeModule<Analytics>('AppAnalytics');

export const analytics: Analytics = {
  event: (name, params = {}) => service()?.event(name, params),
  screenView: (name) => service()?.screenView(name),
  setUserId: (id) => service()?.setUserId(id),
  setUserProperties: (properties) => service()?.setUserProperties(properties),
};
