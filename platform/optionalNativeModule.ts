import { requireOptionalNativeModule } from 'expo';
import { DeviceEventEmitter, NativeEventEmitter, NativeModules } from 'react-native';
import { PlatformError } from './PlatformError';
import type { Unsubscribe } from './Unsubscribe';

/** A module of our own native code or of an outside SDK; null in a build that doesn't link it. */
export function optionalNativeModule<Module extends object>(name: string): Module | null {
  return requireOptionalNativeModule<Module>(name);
}

/** The same for operations that can't do without it: throws an error of kind "missing". */
export function requireNativeModule<Module extends object>(name: string): Module {
  const found = optionalNativeModule<Module>(name);
  if (!found) throw new PlatformError('missing', `${name} is not part of this build`);
  return found;
}

/**
 * Calls `fn` for each event of a native module. On iOS a module sends events only after its own `addListener` was
 * called, which `NativeEventEmitter` does. Without the module, `fn` hears the events that the sandbox emits.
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
