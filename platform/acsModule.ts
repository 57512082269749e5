import { optionalNativeModule } from './optionalNativeModule';

/** The app's own Android module that approves a purchase on its own pages while the app is behind. */
interface AcsModule {
  /** False in a build without the module. */
  startService(message: object, baseAddress: string): Promise<boolean>;
}

export const acsModule: AcsModule = {
  async startService(message, baseAddress) {
    const module = optionalNativeModule<AcsModule>('VynAcsModule');
    await module?.startService(message, baseAddress);
    return module !== null;
  },
};
