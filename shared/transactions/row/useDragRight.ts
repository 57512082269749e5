import { useEffect, useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { displayInfo } from '../../../platform/displayInfo';
import { useHeldList } from '../../../ui/useHeldList';

const MIN_DISTANCE = 10;

interface DragRight {
  /** Distance that the row can move to the right, in points. */
  width: number;
  /** False if the customer can't swipe the row. */
  isPossible: boolean;
  /** Called when the customer has swiped the row by more than half of `width`. */
  onOpened: () => void;
}

/** Lets the customer swipe a row to the right. The list can still be scrolled up and down. */
export function useDragRight(options: DragRight) {
  const newest = useRef(options);
  useEffect(() => {
    newest.current = options;
  });
  const list = useHeldList();
  const [drag] = useState(() => {
    const offset = new Animated.Value(0);
    /** Distance that the row has moved to the right, in points. */
    let place = 0;
    /** True during a swipe. Browsers report a press at the end of a swipe, which must be ignored. */
    let isDragging = false;
    const letGo = (settle: () => void) => {
      list.release();
      setTimeout(() => {
        isDragging = false;
      }, 0);
      settle();
    };
    const moveTo = (toValue: number) => {
      place = toValue;
      Animated.spring(offset, { toValue, bounciness: 0, useNativeDriver: displayInfo.nativeDriver }).start();
    };
    const close = () => moveTo(0);
    const openLeft = () => {
      moveTo(newest.current.width);
      newest.current.onOpened();
    };
    const takes = (dx: number, dy: number) =>
      newest.current.isPossible &&
      Math.abs(dx) > MIN_DISTANCE &&
      Math.abs(dx) > 2 * Math.abs(dy) &&
      (dx > 0 || place > 0);
    const responder = PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => takes(dx, dy),
      onPanResponderGrant: (event) => {
        list.hold(event);
        isDragging = true;
      },
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_, { dx }) =>
        offset.setValue(Math.min(Math.max(place + dx, 0), newest.current.width)),
      onPanResponderRelease: (_, { dx }) => letGo(place + dx > newest.current.width / 2 ? openLeft : close),
      onPanResponderTerminate: () => letGo(close),
    });
    return { offset, close, isDragging: () => isDragging, handlers: responder.panHandlers };
  });

  const { isPossible } = options;
  useEffect(() => {
    if (!isPossible) drag.close();
  }, [isPossible, drag]);
  return drag;
}
