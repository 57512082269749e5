import { os } from '../../../platform/os';
import { type PermissionName, permissions } from '../../../platform/permissions';

/** What a video call with a bank needs. */
const needed: PermissionName[] = ['MICROPHONE', 'CAMERA', 'LOCATION'];

/** Why it can't have that. "blocked": only the phone's settings help. */
export type Refusal = 'denied' | 'blocked' | 'unavailable';

/** Asks for all of it at once; null when it was given. */
export async function askForCall(): Promise<Refusal | null> {
  const answers = Object.values(await permissions.requestMany(needed));
  const has = (answer: Refusal) => answers.includes(answer);
  // An iPhone asks only once.
  if (has('blocked') || (os.name === 'ios' && has('denied'))) return 'blocked';
  if (has('denied')) return 'denied';
  return has('unavailable') ? 'unavailable' : null;
}
