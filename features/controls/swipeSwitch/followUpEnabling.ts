import { keyValueStore } from '../../../platform/keyValueStore';
import { os } from '../../../platform/os';
import { shell } from '../../../platform/shell';
import { checkPermission, initZeta } from '../../../shared/launch/router/zeta';
import { areApprovalsHidden } from '../../../shared/notifications/areApprovalsHidden';

/** From here on Android shows notifications only with the customer's permission. */
const FIRST_LEVEL = 33;

/**
 * What swipe to pay needs of an Android phone once it is switched on: the processor's SDK, and the permissions to
 * reach the customer. Returns which one is missing.
 */
export async function followUpEnabling(): Promise<'overlay' | 'notifications' | undefined> {
  initZeta();
  if (os.name !== 'android') return undefined;
  // The home screen then tells again that saving battery may hold requests up.
  keyValueStore.remove('seen-battery-optimisation').catch(() => {});
  try {
    if (shell.apiLevel() >= FIRST_LEVEL && (await areApprovalsHidden())) return 'notifications';
    return (await checkPermission()) === false ? 'overlay' : undefined;
  } catch {
    return undefined;
  }
}
