import { requireOptionalNativeModule } from 'expo';
import { DeviceEventEmitter, NativeEventEmitter, NativeModules } from 'react-native';
import { PlatformError } from './PlatformError';
import type { Unsubscribe } from './Unsubscribe';

/** Returns a native module of the app or of an external SDK, or null if this build doesn't contain the module. */
export function optionalNativeModule<Module extends object>(name: string): Module | null {
  return requireOptionalNativeModule<Module>(name);
}

/** Like `optionalNativeModule`, but throws an error of kind "missing" if this build doesn't contain the module. */
export function requireNativeModule<Module extends object>(name: string): Module {
  const found = optionalNativeModule<Module>(name);
  if (!found) throw new PlatformError('missing', `The native module ${name} is not part of this build`);
  return found;
}

/**
 * Calls `fn` for each event of a native module. Uses `NativeEventEmitter`, because iOS modules send no events without
 * it. If this build doesn't contain the module, `fn` receives the events that the sandbox emits.
 */
export function onDeviceEvent<Payload>(
  module: string,
  event: string,
  fn: (payload: Payload) => void,
): Unsubscribe {
  const sender = NativeModules[module];
  const emitter = sender ? new NativeEventEmitter(sender) : DeviceEventEmitter;
  const subscription = emitter.addListener(event, fn);
  return () => subscription.remove();
}
