import { AccessibilityInfo, type HostInstance } from 'react-native';

/** Returns what the screen reader has read since the last call: announced texts, and titles that got the focus. */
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

/** In a unit test, the ref of a view contains the component with its props. */
const textOf = (view: HostInstance) =>
  'props' in view ? String((view.props as { children?: unknown }).children) : '';
