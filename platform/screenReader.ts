import { AccessibilityInfo, type HostInstance, TextInput } from 'react-native';

export interface ScreenReader {
  /** Reads a text aloud as soon as the current announcement has ended. */
  say(text: string): void;
  /** Moves the screen reader's focus to a view, unless a text field has the focus. */
  moveTo(view: HostInstance): void;
  /** Returns true if a screen reader is on. Always false in a browser, because browsers don't report screen readers. */
  isOn(): Promise<boolean>;
}

export const screenReader: ScreenReader = {
  // Announces texts explicitly. Neither Android nor iOS reads views with the role "alert" by itself, and iOS doesn't
  // support live regions.
  say: (text) => AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true }),
  moveTo(view) {
    if (!TextInput.State.currentlyFocusedInput()) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  },
  isOn: () => AccessibilityInfo.isScreenReaderEnabled().catch(() => false),
};
