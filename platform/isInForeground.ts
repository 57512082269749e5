import { os } from './os';
import { shell } from './shell';

/** Whether the customer has the app before them. An iPhone calls it "inactive" below the Control Centre or Face ID. */
export function isInForeground(): boolean {
  const state = shell.appState();
  return state === 'active' || (os.name === 'ios' && state === 'inactive');
}
