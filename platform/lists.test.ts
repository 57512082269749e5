/*
 * Tests `keepInSight` with plain objects that imitate a list and a field. The list covers 100 to
 * 500 points on the screen, and `scrollTo` records the requested positions. Fake timers skip the
 * delay before each scroll.
 */
import { type HostInstance, Keyboard } from 'react-native';
import { keepInSight } from './lists';

const box = (top: number, height: number) => ({
  getBoundingClientRect: () => ({ top, bottom: top + height }),
});

/** Returns a field in a simulated list that is 400 points high and scrolled down by 200 points. */
function fieldAt(top: number, height = 50) {
  const scrollTo = jest.fn();
  const list = { ...box(100, 400), parentElement: null, scrollTop: 200, scrollTo };
  // The direct parent has no `scrollTo`, so the search must climb one more level to find the list.
  const field = { ...box(top, height), parentElement: { parentElement: list } };
  return { field: field as unknown as HostInstance, scrollTo };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// In the first case the field ends at 650, and 650 + 32 - 500 gives 182 hidden points. In the last
// case that sum is 732, but the field's top is only 200 below the list's top, so the smaller
// number wins.
test.each([
  ['the field is behind the keyboard', 600, 50, 200 + 182],
  ['the field is partly behind the keyboard', 470, 50, 200 + 52],
  ['the field is already visible', 300, 50, undefined],
  ['the field is higher than the list, so only its first line is visible', 300, 900, 200 + 200],
])(
  'on an iPhone, a list scrolls only as far as necessary to show the focused text field above the keyboard (%s)',
  (_, top, height, y) => {
    const { field, scrollTo } = fieldAt(top, height);
    keepInSight(field);
    jest.runAllTimers();
    expect(scrollTo.mock.lastCall?.[0].y).toBe(y);
  },
);

test('on an iPhone, the page scrolls so that the keyboard doesn’t cover the selected text field', () => {
  const listen = jest.spyOn(Keyboard, 'addListener');
  const { field, scrollTo } = fieldAt(600);
  const stop = keepInSight(field);
  jest.runAllTimers();
  const [event, openKeyboard] = listen.mock.lastCall as unknown as [string, () => void];
  expect(event).toBe('keyboardDidShow');
  openKeyboard();
  jest.runAllTimers();
  expect(scrollTo).toHaveBeenCalledTimes(2);
  // Leaves a scroll waiting, which `stop` must cancel, so the count stays at two.
  openKeyboard();
  stop();
  jest.runAllTimers();
  expect(scrollTo).toHaveBeenCalledTimes(2);
});

test('on an iPhone, focusing a text field that isn’t in a list causes no error', () => {
  keepInSight({ ...box(600, 50), parentElement: null } as unknown as HostInstance);
  expect(() => jest.runAllTimers()).not.toThrow();
});
