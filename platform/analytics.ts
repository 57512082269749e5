import { optionalNativeModule } from './optionalNativeModule';

type EventParams = Record<string, unknown>;

/** The app-analytics service. It answers nothing, and a build without it records nothing. */
export interface Analytics {
  event(name: string, params?: EventParams): void;
  screenView(name: string): void;
  /** Null: nobody is known any more. */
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
