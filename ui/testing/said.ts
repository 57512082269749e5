import { AccessibilityInfo, type HostInstance } from 'react-native';

/**
 * Returns the texts that a screen reader has read since the last call: announcements, and titles that got the focus.
 */
export function said(): string[] {
  const { announceForAccessibilityWithOptions: say, sendAccessibilityEvent: moveTo } =
    jest.mocked(AccessibilityInfo);
  const texts = say.mock.calls.map(([text], index) => ({ text, at: say.mock.invocationCallOrder[index] }));
  const titles = moveTo.mock.calls.map(([view], index) => ({
    text: textOf(view),
    at: moveTo.mock.invocationCallOrder[index],
  }));
  say.mockClear();
  moveTo.mockClear();
  return [...texts, ...titles].sort((one, other) => one.at - other.at).map(({ text }) => text);
}

/**
 * Returns the text of a view. In unit tests, the ref of a view is the component itself, so the text is in its props.
 */
const textOf = (view: HostInstance) =>
  'props' in view ? String((view.props as { children?: unknown }).children) : '';
