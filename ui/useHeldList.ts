import { useEffect, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { holdList } from '../platform/lists';

/**
 * Returns `hold` and `release` for a component that the customer drags: the list around the component doesn't scroll in
 * between. The list is also released if the component unmounts under the finger.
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
