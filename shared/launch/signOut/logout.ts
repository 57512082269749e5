import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { EventLogger } from '../../../core/logging/EventLogger';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { endSession } from '../../../core/session/endSession';
import { os } from '../../../platform/os';
import { shortcuts } from '../../../platform/shortcuts';
import { toast } from '../../../platform/toast';
import { sendLogOut } from '../sendLogOut';
import { chosenLogOut } from '../signIn/chosenLogOut';

/**
 * Logs the customer out in the backend and then on the phone. If the request to the backend fails, the customer stays
 * logged in.
 */
export async function logout(navigation: Pick<AppNavigation, 'navigate'>): Promise<void> {
  try {
    if (os.name === 'android') await shortcuts.removeAllShortcuts();
    await sendLogOut();
  } catch (error) {
    if (isSessionExpired(error)) postHogCapture.logout();
    else toast.show('Service Unavailable. Try after some time', 'long');
    return;
  }
  postHogCapture.logout();
  EventLogger.actionEvent({ action: 'Logout', pageName: 'DashboardProfileScreen' });
  endSession();
  chosenLogOut.note();
  navigation.navigate('FirstScreen');
}
