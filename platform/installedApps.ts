import { optionalNativeModule } from './optionalNativeModule';

export interface InstalledApps {
  /** The UPI apps on this phone (Android); null when they can't be listed. */
  getInstalledAppList(flag: boolean): Promise<unknown>;
}

export const installedApps: InstalledApps = {
  getInstalledAppList: async (flag) =>
    optionalNativeModule<InstalledApps>('InstalledAppListModule')?.getInstalledAppList(flag) ?? null,
};
