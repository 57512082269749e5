import { os } from '../../../platform/os';
import { shell } from '../../../platform/shell';
import { toast } from '../../../platform/toast';

const SECOND_PRESS_MS = 10_000;
let lastPress = Number.NEGATIVE_INFINITY;

/**
 * Handles Android's back button on the home page. The first press shows a hint, and a second press within ten seconds
 * closes the app.
 */
export function handleBackButtonClick(): true {
  if (os.name !== 'android') return true;
  const now = Date.now();
  if (now - lastPress < SECOND_PRESS_MS) shell.exitApp();
  else toast.show('Press back again to exit!', 'long');
  lastPress = now;
  return true;
}
