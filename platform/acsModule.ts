import { optionalNativeModule } from './optionalNativeModule';

/** Native Android module that lets the customer approve a card purchase while the app is in the background. */
interface AcsModule {
  /** Returns false if this build doesn't contain the native module. */
  startService(message: object, baseAddress: string): Promise<boolean>;
}

export const acsModule: AcsModule = {
  async startService(message, baseAddress) {
    const module = optionalNativeModule<AcsModule>('VynAcsModule');
    await module?.startService(message, baseAddress);
    return module !== null;
  },
};
