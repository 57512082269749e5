import { EventLogger } from '../../../core/logging/EventLogger';
import { os } from '../../../platform/os';
import { type PermissionName, permissions } from '../../../platform/permissions';
import { position } from '../../../platform/position';

/** Permissions that a video call with the bank needs, in the order in which the phone asks for them. */
const needed: Readonly<Record<typeof os.name, PermissionName[]>> = {
  android: ['MICROPHONE', 'CAMERA', 'LOCATION'],
  ios: ['CAMERA', 'LOCATION', 'MICROPHONE'],
};

/** Reason why a permission is missing. "blocked": the applicant can only grant it in the phone's settings. */
export type Refusal = 'denied' | 'blocked' | 'unavailable';

/**
 * Asks the applicant to turn on the phone's location, because the web page of the video call can't do this. On Android,
 * the location can be off even if the app has the location permission.
 */
async function switchLocationOn(): Promise<void> {
  if (!(await position.isOn())) await position.askToSwitchOn();
}

/**
 * Requests all permissions for a video call. Returns null if the applicant has granted all of them, otherwise the
 * reason why one is missing. If there are several reasons, returns the one that comes first in `order`.
 */
export async function askForCall(
  pageName: string,
  order: readonly Refusal[] = ['denied', 'blocked', 'unavailable'],
): Promise<Refusal | null> {
  const answers = Object.entries(await permissions.requestMany(needed[os.name]));
  const refused = answers.filter(([, answer]) => answer !== 'granted');
  // Ignores an error, because the call can start even if the location stays off.
  if (refused.length === 0 && os.name === 'android') await switchLocationOn().catch(() => {});
  const statusKey = os.name === 'android' ? 'PermissionAndroid' : 'PermissionIosNotGrandted';
  if (os.name === 'android' || refused.length > 0)
    EventLogger.statusEvent({ pageName, statusKey, statusValue: refused });
  // Treats an approximate location as "blocked", because the bank needs the precise location, which the applicant can
  // only allow in the settings.
  const reasons = refused.map(([, answer]) => (answer === 'limited' ? 'blocked' : answer));
  const refusal = order.find((each) => reasons.includes(each)) ?? null;
  // iPhones ask only once for a permission, so the applicant can only grant it in the settings after a denial.
  return refusal === 'denied' && os.name === 'ios' ? 'blocked' : refusal;
}
