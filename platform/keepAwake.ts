import { optionalNativeModule } from './optionalNativeModule';

/** Keeps the screen on as long as at least one tag is active. */
interface KeepAwake {
  activate(tag: string): Promise<void>;
  deactivate(tag: string): Promise<void>;
}

/** The package `expo` links this module into every build. Browsers don't have it. */
const service = () => optionalNativeModule<KeepAwake>('ExpoKeepAwake');

export const keepAwake: KeepAwake = {
  activate: async (tag) => service()?.activate(tag),
  deactivate: async (tag) => service()?.deactivate(tag),
};
