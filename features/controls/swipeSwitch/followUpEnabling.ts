import { keyValueStore } from '../../../platform/keyValueStore';
import { os } from '../../../platform/os';
import { shell } from '../../../platform/shell';
import { checkPermission, initZeta } from '../../../shared/launch/router/zeta';
import { areApprovalsHidden } from '../../../shared/notifications/areApprovalsHidden';

/** First Android API level that requires a permission to show notifications. */
const FIRST_LEVEL = 33;

/**
 * Prepares the phone after swipe to pay was switched on: initializes the payment processor's SDK and checks the Android
 * permissions. Returns the missing permission, or undefined.
 */
export async function followUpEnabling(): Promise<'overlay' | 'notifications' | undefined> {
  initZeta();
  if (os.name !== 'android') return undefined;
  // Forgets that the customer has seen the warning about battery optimisation, so that the home page shows it again.
  // Battery optimisation can delay approval requests.
  keyValueStore.remove('seen-battery-optimisation').catch(() => {});
  try {
    if (shell.apiLevel() >= FIRST_LEVEL && (await areApprovalsHidden())) return 'notifications';
    return (await checkPermission()) === false ? 'overlay' : undefined;
  } catch {
    return undefined;
  }
}
