import { EventLogger } from '../../../core/logging/EventLogger';
import { os } from '../../../platform/os';
import { type PermissionName, permissions } from '../../../platform/permissions';
import { position } from '../../../platform/position';

/** What a video call with a bank needs. */
const needed: PermissionName[] = ['MICROPHONE', 'CAMERA', 'LOCATION'];

/** Why it can't have that. "blocked": only the phone's settings help. */
export type Refusal = 'denied' | 'blocked' | 'unavailable';

/** Android grants the permission with the location off, and the bank's page, a web view, can't ask to switch it on. */
async function switchLocationOn(): Promise<void> {
  if (!(await position.isOn())) await position.askToSwitchOn();
}

/** Asks for all of it at once; null when it was given, else the first of `order` that applies. */
export async function askForCall(
  pageName: string,
  order: readonly Refusal[] = ['denied', 'blocked', 'unavailable'],
): Promise<Refusal | null> {
  const answers = Object.entries(await permissions.requestMany(needed));
  const refused = answers.filter(([, answer]) => answer !== 'granted');
  // A customer who keeps the location off still gets to the call.
  if (refused.length === 0 && os.name === 'android') await switchLocationOn().catch(() => {});
  const statusKey = os.name === 'android' ? 'PermissionAndroid' : 'PermissionIosNotGrandted';
  EventLogger.statusEvent({ pageName, statusKey, statusValue: refused });
  // The bank must know the exact place; a phone that tells it roughly is changed in its settings.
  const reasons = refused.map(([, answer]) => (answer === 'limited' ? 'blocked' : answer));
  const refusal = order.find((each) => reasons.includes(each)) ?? null;
  // An iPhone asks only once.
  return refusal === 'denied' && os.name === 'ios' ? 'blocked' : refusal;
}
