import { onDeviceEvent, optionalNativeModule, requireNativeModule } from './optionalNativeModule';
import type { Unsubscribe } from './Unsubscribe';

/**
 * The payment provider's SDK for UPI and for card bills: one object and one channel for all. Requests go in
 * as JSON text, answers come as JSON text.
 */
export interface UpiSdk {
  /** Harmless when repeated. */
  createHyperServices(): void;
  isInitialised(): Promise<boolean>;
  initiate(request: string): void;
  process(request: string): void;
  /** Loads what the SDK's pages need before somebody opens them. */
  preFetch(request: string): void;
  /** There are no services. */
  isNull(): boolean;
  /** Whether one of the SDK's own pages took the press. */
  onBackPressed(): boolean;
  /** iOS: the SDK draws its pages over the one that is on top now. */
  updateBaseViewController(): void;
  terminate(): void;
  onEvent(fn: (event: string) => void): Unsubscribe;
}

type Service = Omit<UpiSdk, 'onEvent'>;

const MODULE = 'HyperSDK';
const service = () => optionalNativeModule<Service>(MODULE);

export const upiSdk: UpiSdk = {
  createHyperServices: () => service()?.createHyperServices(),
  isInitialised: async () => service()?.isInitialised() ?? false,
  initiate: (request) => requireNativeModule<Service>(MODULE).initiate(request),
  process: (request) => requireNativeModule<Service>(MODULE).process(request),
  preFetch: (request) => service()?.preFetch(request),
  isNull: () => service()?.isNull() ?? true,
  onBackPressed: () => service()?.onBackPressed() ?? false,
  updateBaseViewController: () => service()?.updateBaseViewController(),
  terminate: () => service()?.terminate(),
  onEvent: (fn) => onDeviceEvent(MODULE, 'HyperEvent', fn),
};
