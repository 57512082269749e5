import { onDeviceEvent, optionalNativeModule, requireNativeModule } from './optionalNativeModule';
import type { Unsubscribe } from './Unsubscribe';

/** The payment provider's SDK for UPI and card bills. Requests and events are JSON texts. */
export interface UpiSdk {
  /** Creates the SDK's services. Further calls do nothing. */
  createHyperServices(): void;
  isInitialised(): Promise<boolean>;
  initiate(request: string): void;
  process(request: string): void;
  preFetch(request: string): void;
  /** Returns true if the SDK's services haven't been created. */
  isNull(): boolean;
  /** Passes the press of the back button to the SDK. Returns true if a page of the SDK has handled the press. */
  onBackPressed(): boolean;
  /** Makes the SDK open its pages above the page that is visible now, on iOS only. */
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
