import { optionalNativeModule } from './optionalNativeModule';

/**
 * Keeps the screen on from `activate` until `deactivate` is called with the same tag. Several tags can be active at a
 * time.
 */
interface KeepAwake {
  activate(tag: string): Promise<void>;
  deactivate(tag: string): Promise<void>;
}

/** Every phone build contains this module, because the package `expo` links it. Browsers don't have the module. */
const service = () => optionalNativeModule<KeepAwake>('ExpoKeepAwake');

export const keepAwake: KeepAwake = {
  activate: async (tag) => service()?.activate(tag),
  deactivate: async (tag) => service()?.deactivate(tag),
};
