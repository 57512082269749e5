import { useEffect, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, PanResponder } from 'react-native';
import { displayInfo } from '../../platform/displayInfo';
import { isListScrolled } from '../../platform/lists';

/** However it is swiped, the layer itself only moves up and down. */
export type SwipeDirection = 'down' | 'upOrDown' | 'any';

const NOTICED = 8;
const FAR_ENOUGH = 80;
const FAST_ENOUGH = 0.6;

interface SwipeAway {
  /** Without a direction the layer doesn't follow the finger. */
  direction?: SwipeDirection;
  /** Lists inside get the swipe first. */
  propagates: boolean;
  onSwipedAway?: () => void;
}

/** The layer follows the finger; one swiped far or fast enough asks to be closed. */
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
      // Such a swipe scrolls the list back up. On iOS the list would stand still while the layer has the touch.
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
