import { optionalNativeModule } from './optionalNativeModule';

/** Native Android module that lets the customer approve a card purchase while the app is in the background. */
interface AcsModule {
  /**
   * Passes the push message about a purchase to the native module. Returns false if this build doesn't contain the
   * module.
   */
  startService(message: object, baseAddress: string): Promise<boolean>;
}

export const acsModule: AcsModule = {
  async startService(message, baseAddress) {
    const module = optionalNativeModule<AcsModule>('VynAcsModule');
    await module?.startService(message, baseAddress);
    return module !== null;
  },
};
