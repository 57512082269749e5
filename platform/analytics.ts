import { optionalNativeModule } from './optionalNativeModule';

type EventParams = Record<string, unknown>;

/** App analytics service. Events are dropped if this build doesn't contain its native module. */
export interface Analytics {
  event(name: string, params?: EventParams): void;
  screenView(name: string): void;
  /** Sets the customer for later events. `null` clears the customer. */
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
