import type { GestureResponderEvent, ViewProps } from 'react-native';

interface TouchListener {
  /** Called with the position of the finger in the window, in points. */
  onStart: (x: number, y: number) => void;
  onEnd: () => void;
}

/**
 * Returns props for a view that reports all touches inside it, including touches on sheets that its children have
 * opened.
 */
export const touchProps = ({ onStart, onEnd }: TouchListener): ViewProps => ({
  onTouchStart: ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => onStart(pageX, pageY),
  onTouchEnd: onEnd,
  onTouchCancel: onEnd,
});
