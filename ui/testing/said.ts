import { AccessibilityInfo, type HostInstance } from 'react-native';

/** What a phone's screen reader has said since this was asked last: what it was told to, and titles it was taken to. */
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

/** In a unit test a view is the component that stands for it. */
const textOf = (view: HostInstance) =>
  'props' in view ? String((view.props as { children?: unknown }).children) : '';
