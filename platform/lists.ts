import { type GestureResponderEvent, type HostInstance, Keyboard, Platform } from 'react-native';
import { displayInfo } from './displayInfo';
import type { Unsubscribe } from './Unsubscribe';

/**
 * Returns true if a list under the finger is scrolled down, so that a downward swipe belongs to the list. Only looks at
 * lists inside the view that handles the touch.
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

/** Space between a field and the bottom of its list, in layout units. */
const SPACE_BELOW_FIELD = 32;
/** Time in which a list gets its new height after the keyboard has opened, in milliseconds. */
const LIST_RESIZE_TIME = 100;

/** Returns the closest `ScrollView` or `FlatList` that contains a view. */
function listAround(view: Pick<HostInstance, 'parentElement'>): List | null {
  let around = view.parentElement;
  while (around && !('scrollTo' in around)) around = around.parentElement;
  return around as List | null;
}

/**
 * Scrolls a focused field above the keyboard on iOS, also when the keyboard changes its height. Android does this by
 * itself. Returns a function that stops this.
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
      // A field that is higher than the list keeps its first line in sight.
      const hidden = Math.min(bottom + SPACE_BELOW_FIELD - seen.bottom, top - seen.top);
      if (hidden > 0) list.scrollTo({ y: list.scrollTop + hidden, animated: !displayInfo.reducesMotion() });
    }, LIST_RESIZE_TIME);
  };
  scrollLater();
  const keyboard = Keyboard.addListener('keyboardDidShow', scrollLater);
  return () => {
    clearTimeout(wait);
    keyboard.remove();
  };
}

/**
 * Stops a list from scrolling on iOS while the customer drags something inside the list. Otherwise the list takes the
 * finger as soon as the finger moves up or down. Returns a function that lets the list scroll again.
 */
export function holdList({ currentTarget }: GestureResponderEvent): Unsubscribe {
  const list = Platform.OS === 'ios' ? listAround(currentTarget) : null;
  list?.setNativeProps({ scrollEnabled: false });
  return () => list?.setNativeProps({ scrollEnabled: true });
}
