import { requireOptionalNativeModule } from 'expo';
import { DeviceEventEmitter } from 'react-native';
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

export function onDeviceEvent<Payload>(event: string, fn: (payload: Payload) => void): Unsubscribe {
  const subscription = DeviceEventEmitter.addListener(event, fn);
  return () => subscription.remove();
}
