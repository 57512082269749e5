import { stringAt } from '../../../core/helpers/lookups';
import { upiLinks } from '../../../platform/installedApps';
import { links } from '../../../platform/links';
import { os } from '../../../platform/os';
import { getInstalledApps } from '../../../shared/launch/router/getInstalledApps';

/** UPI link that is only used to check if an app can open it. The link itself is never opened. */
const PROBE =
  'upi://pay?pa=verify@quorvel&pn=Quorvel&tr=verify&am=1.00&tn=Account%20Verification&cu=INR&mode=04';

export const canOpen = (url: string): Promise<boolean> => links.canOpen(url).catch(() => false);

/** Returns the UPI apps that the customer can choose from. Empty if Android shows its own app chooser. */
export async function appsToChooseFrom(): Promise<string[]> {
  // Only Android needs this check. On iOS, `canOpen` would always return true, because this app itself can open UPI
  // links.
  if (os.name === 'android' && (await canOpen(PROBE))) return [];
  const starts = upiLinks();
  const names =
    os.name === 'android'
      ? ((await getInstalledApps(true)) ?? []).map((app) => stringAt('appName', app) ?? '')
      : Object.keys(starts);
  const known = names.filter((name) => Object.hasOwn(starts, name));
  const found = await Promise.all(known.map((name) => canOpen(starts[name])));
  return known.filter((_, index) => found[index]);
}

/** Changes a UPI link, so that it opens the app `app`. For PhonePe, "upi://pay?pa=…" becomes "phonepe://pay?pa=…". */
export const linkFor = (app: string, url: string): string => url.replace('upi://pay', upiLinks()[app]);
