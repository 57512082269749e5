import { keyValueStore } from '../../../platform/keyValueStore';
import { os } from '../../../platform/os';
import { shell } from '../../../platform/shell';
import { checkPermission, initZeta } from '../../../shared/launch/router/zeta';
import { areApprovalsHidden } from '../../../shared/notifications/areApprovalsHidden';

const NOTIFICATION_PERMISSION_API_LEVEL = 33;

/**
 * Prepares the phone after Swipe to Pay was switched on: initializes the card processor's SDK and checks the Android
 * permissions. Returns the missing permission, or undefined if none is missing.
 */
export async function followUpEnabling(): Promise<'overlay' | 'notifications' | undefined> {
  initZeta();
  if (os.name !== 'android') return undefined;
  // Shows the warning about battery optimisation on the home page again, because battery optimisation can delay
  // purchases that the customer must approve.
  keyValueStore.remove('seen-battery-optimisation').catch(() => {});
  try {
    if (shell.apiLevel() >= NOTIFICATION_PERMISSION_API_LEVEL && (await areApprovalsHidden()))
      return 'notifications';
    return (await checkPermission()) === false ? 'overlay' : undefined;
  } catch {
    return undefined;
  }
}
