import { useEffect, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { holdList } from '../platform/lists';

/**
 * Keeps the page from scrolling while the customer drags a component, such as a slider. Call `hold` when the drag
 * starts and `release` when it ends. If the component unmounts during the drag, the page can scroll again.
 */
export function useHeldList() {
  const [held] = useState(() => {
    let letScroll = () => {};
    return {
      hold(event: GestureResponderEvent) {
        letScroll = holdList(event);
      },
      release: () => letScroll(),
    };
  });
  useEffect(() => held.release, [held]);
  return held;
}
