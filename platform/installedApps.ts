import { nativeModule } from './nativeModule';

export interface InstalledApps {
  /** The UPI apps on this phone (Android); null when they can't be listed. */
  getInstalledAppList(flag: boolean): Promise<unknown>;
}

export const installedApps: InstalledApps = {
  getInstalledAppList: async (flag) =>
    nativeModule<InstalledApps>('InstalledAppListModule')?.getInstalledAppList(flag) ?? null,
};
