import { AccessibilityInfo, type HostInstance, TextInput } from 'react-native';

export interface ScreenReader {
  /** Says a text, after what is being said. */
  say(text: string): void;
  /** Takes the reader's cursor there, unless a field has it. */
  moveTo(view: HostInstance): void;
  /** Whether somebody listens. No browser tells. */
  isOn(): Promise<boolean>;
}

export const screenReader: ScreenReader = {
  // Neither system says by itself what is called an alert, and only Android knows live regions.
  say: (text) => AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true }),
  moveTo(view) {
    if (!TextInput.State.currentlyFocusedInput()) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  },
  isOn: () => AccessibilityInfo.isScreenReaderEnabled().catch(() => false),
};
