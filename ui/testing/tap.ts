import { fireEvent, screen } from '@testing-library/react-native';
import type { GestureResponderEvent } from 'react-native';
import { heard } from '../buttons/taps';

/**
 * Taps a button like a finger, always at the same place of the screen. Buttons can ignore these taps (see
 * `ui/buttons/taps.ts`), but never ignore `fireEvent.press`, which works like a screen reader.
 */
export function tap(name?: string | RegExp): void {
  const touch = { nativeEvent: { pageX: 100, pageY: 700 } } as GestureResponderEvent;
  heard.onTouchStart?.(touch);
  fireEvent.press(screen.getByRole('button', { name }));
  heard.onTouchEnd?.(touch);
}
