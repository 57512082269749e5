import { links } from './links';
import { optionalNativeModule } from './optionalNativeModule';
import { os } from './os';

export interface InstalledApps {
  /** The UPI apps on this phone (Android); null when they can't be listed. Without the module, those of `upiLinks`. */
  getInstalledAppList(flag: boolean): Promise<unknown>;
}

/** Returns how a payment link begins that only the named UPI app opens. */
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
