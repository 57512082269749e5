import { useKeyboard } from '../../core/helpers/useKeyboard';
import { os } from '../../platform/os';
import { useInsets } from '../useInsets';

/** Returns the height that the phone's navigation bar and the keyboard cover at the bottom of a web page. */
export function usePageRoom(): number {
  const { bottom } = useInsets();
  const keyboard = useKeyboard();
  // On iPhones, the web view automatically moves the page above the keyboard.
  return bottom + (os.name === 'android' ? keyboard : 0);
}
