import { stringAt } from '../../../core/helpers/lookups';
import { upiLinks } from '../../../platform/installedApps';
import { links } from '../../../platform/links';
import { os } from '../../../platform/os';
import { getInstalledApps } from '../../../shared/launch/router/getInstalledApps';

/** Nothing is ever paid here: the phone is only asked whether an app would take it. */
const PROBE =
  'upi://pay?pa=verify@quorvel&pn=Quorvel&tr=verify&am=1.00&tn=Account%20Verification&cu=INR&mode=04';

export const canOpen = (url: string): Promise<boolean> => links.canOpen(url).catch(() => false);

/** The apps among which the customer has to choose; none where the phone hands a payment on by itself. */
export async function appsToChooseFrom(): Promise<string[]> {
  // On an iPhone this app takes them itself.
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

/** The payment for one app. */
export const linkFor = (app: string, url: string): string => url.replace('upi://pay', upiLinks()[app]);
