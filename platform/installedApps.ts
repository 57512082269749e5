import { links } from './links';
import { optionalNativeModule } from './optionalNativeModule';
import { os } from './os';

export interface InstalledApps {
  /**
   * Returns the UPI apps on an Android phone, or null if they can't be listed. Without the native module, only the apps
   * in `upiLinks` are found.
   */
  getInstalledAppList(flag: boolean): Promise<unknown>;
}

/**
 * Returns the start of each UPI app's payment links. For example, links that start with "phonepe://pay" only open
 * PhonePe.
 */
export const upiLinks = (): Readonly<Record<string, string>> => ({
  PhonePe: 'phonepe://pay',
  GPay: os.name === 'ios' ? 'gpay://upi/pay' : 'tez://upi/pay',
  Paytm: 'paytmmp://pay',
});

async function findUpiApps() {
  const apps = Object.entries(upiLinks());
  const found = await Promise.all(apps.map(([, link]) => links.canOpen(link)));
  return apps.filter((_, index) => found[index]).map(([appName]) => ({ appName }));
}

export const installedApps: InstalledApps = {
  getInstalledAppList: (flag) =>
    optionalNativeModule<InstalledApps>('InstalledAppListModule')?.getInstalledAppList(flag) ?? findUpiApps(),
};
