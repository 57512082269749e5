import type { PointerEvent } from 'react-native';
import type { touchProps as contract } from './touches';

// Uses pointer events, because a mouse sends no touch events.
export const touchProps: typeof contract = ({ onStart, onEnd }) => ({
  onPointerDown: ({ nativeEvent: { pageX, pageY } }: PointerEvent) => onStart(pageX, pageY),
  onPointerUp: onEnd,
  onPointerCancel: onEnd,
});
