import { useEffect, useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { displayInfo } from '../../../platform/displayInfo';
import { useHeldList } from '../../../ui/useHeldList';

const NOTICED = 10;

interface DragRight {
  /** How far the row goes. */
  width: number;
  /** Without something under the row it stays where it is. */
  isPossible: boolean;
  /** The row was let go far enough out. */
  onOpened: () => void;
}

/** A row that is dragged to the right, and what lies under it. The list goes on scrolling up and down. */
export function useDragRight(options: DragRight) {
  const newest = useRef(options);
  useEffect(() => {
    newest.current = options;
  });
  const list = useHeldList();
  const [drag] = useState(() => {
    const offset = new Animated.Value(0);
    /** Where the row rests. */
    let place = 0;
    /** A browser takes the end of a stroke for a press, too. */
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
      Math.abs(dx) > NOTICED &&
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
