import { useEffect, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, PanResponder } from 'react-native';
import { displayInfo } from '../../platform/displayInfo';
import { isListScrolled } from '../../platform/lists';

/**
 * Swipe directions that close a layer. With "any", a swipe to the left or right also closes the layer, but the layer
 * doesn't move sideways with the finger.
 */
export type SwipeDirection = 'down' | 'upOrDown' | 'any';

const NOTICED = 8;
const FAR_ENOUGH = 80;
const FAST_ENOUGH = 0.6;

interface SwipeAway {
  /** Direction of the swipe. Without a direction, the layer doesn't follow the finger. */
  direction?: SwipeDirection;
  /** True if lists inside the layer receive the swipe first. */
  propagates: boolean;
  onSwipedAway?: () => void;
}

/** Moves a layer with the finger, and calls `onSwipedAway` if the swipe is long or fast enough. */
export function useSwipeAway(options: SwipeAway) {
  const newest = useRef(options);
  useEffect(() => {
    newest.current = options;
  });
  const [offset] = useState(() => new Animated.Value(0));

  const [responder] = useState(() => {
    const along = (dy: number) => (newest.current.direction === 'down' ? Math.max(0, dy) : dy);
    const sideways = (dx: number) => (newest.current.direction === 'any' ? Math.abs(dx) : 0);
    const takes = (event: GestureResponderEvent, dx: number, dy: number) =>
      newest.current.direction !== undefined &&
      (sideways(dx) > NOTICED || (Math.abs(along(dy)) > NOTICED && Math.abs(dy) > Math.abs(dx))) &&
      // If the list inside the layer is scrolled, a swipe down scrolls the list back up instead of moving the layer.
      !(dy > Math.abs(dx) && isListScrolled(event));
    const settle = () =>
      Animated.spring(offset, {
        toValue: 0,
        bounciness: 0,
        useNativeDriver: displayInfo.nativeDriver,
      }).start();

    return PanResponder.create({
      onMoveShouldSetPanResponder: (event, { dx, dy }) => takes(event, dx, dy),
      onMoveShouldSetPanResponderCapture: (event, { dx, dy }) =>
        !newest.current.propagates && takes(event, dx, dy),
      onPanResponderMove: (_, { dy }) => offset.setValue(along(dy)),
      onPanResponderRelease: (_, { dx, dy, vx, vy }) => {
        const distance = Math.max(Math.abs(along(dy)), sideways(dx));
        const speed = Math.max(Math.abs(along(vy)), sideways(vx));
        if (distance > FAR_ENOUGH || speed > FAST_ENOUGH) newest.current.onSwipedAway?.();
        settle();
      },
      onPanResponderTerminate: settle,
    });
  });

  return { offset, handlers: responder.panHandlers };
}
