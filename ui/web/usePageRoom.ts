import { useKeyboard } from '../../core/helpers/useKeyboard';
import { os } from '../../platform/os';
import { useInsets } from '../useInsets';

/** Returns the height below a web page that the phone's navigation bar and the keyboard cover. */
export function usePageRoom(): number {
  const { bottom } = useInsets();
  const keyboard = useKeyboard();
  // iPhones scroll a web page above the keyboard automatically.
  return bottom + (os.name === 'android' ? keyboard : 0);
}
