import { type GestureResponderEvent, type HostInstance, Keyboard, Platform } from 'react-native';
import { displayInfo } from './displayInfo';
import type { Unsubscribe } from './Unsubscribe';

/**
 * Returns true if a list under the customer's finger is scrolled down. A downward swipe then scrolls the list instead
 * of closing the sheet. Only checks lists inside the view that handles the touch.
 */
export function isListScrolled({ target, currentTarget }: GestureResponderEvent): boolean {
  let view: Pick<HostInstance, 'parentElement' | 'scrollTop'> | null = target;
  while (view && view !== currentTarget) {
    if (view.scrollTop > 0) return true;
    view = view.parentElement;
  }
  return false;
}

type List = HostInstance & { scrollTo(to: { y: number; animated: boolean }): void };

/** Space between a focused field and the bottom of its list, in points. */
const SPACE_BELOW_FIELD = 32;
/** Time until a list has its new height after the keyboard has opened, in milliseconds. */
const LIST_RESIZE_MS = 100;

/** Returns the innermost `ScrollView` or `FlatList` around `view`, or null if there is none. */
function listAround(view: Pick<HostInstance, 'parentElement'>): List | null {
  let around = view.parentElement;
  while (around && !('scrollTo' in around)) around = around.parentElement;
  return around as List | null;
}

/**
 * Scrolls a focused field above the keyboard on iOS, also when the keyboard's height changes. Android does this by
 * itself. Returns a function that stops the scrolling.
 */
export function keepInSight(field: HostInstance): Unsubscribe {
  if (Platform.OS !== 'ios') return () => {};
  let wait: ReturnType<typeof setTimeout>;
  const scrollLater = () => {
    clearTimeout(wait);
    wait = setTimeout(() => {
      const list = listAround(field);
      if (!list) return;
      const seen = list.getBoundingClientRect();
      const { top, bottom } = field.getBoundingClientRect();
      // If a field is taller than the list, its first line stays visible.
      const hidden = Math.min(bottom + SPACE_BELOW_FIELD - seen.bottom, top - seen.top);
      if (hidden > 0) list.scrollTo({ y: list.scrollTop + hidden, animated: !displayInfo.reducesMotion() });
    }, LIST_RESIZE_MS);
  };
  scrollLater();
  const keyboard = Keyboard.addListener('keyboardDidShow', scrollLater);
  return () => {
    clearTimeout(wait);
    keyboard.remove();
  };
}

/**
 * Stops a list from scrolling on iOS while the customer drags something inside the list. Otherwise the list would
 * scroll and cancel the drag. Returns a function that lets the list scroll again.
 */
export function holdList({ currentTarget }: GestureResponderEvent): Unsubscribe {
  const list = Platform.OS === 'ios' ? listAround(currentTarget) : null;
  list?.setNativeProps({ scrollEnabled: false });
  return () => list?.setNativeProps({ scrollEnabled: true });
}
