import { type HostInstance, Keyboard } from 'react-native';
import { keepInSight } from './lists';

const box = (top: number, height: number) => ({
  getBoundingClientRect: () => ({ top, bottom: top + height }),
});

/** Returns a field in a simulated list that is 400 points high and scrolled down by 200 points. */
function fieldAt(top: number, height = 50) {
  const scrollTo = jest.fn();
  const list = { ...box(100, 400), parentElement: null, scrollTop: 200, scrollTo };
  const field = { ...box(top, height), parentElement: { parentElement: list } };
  return { field: field as unknown as HostInstance, scrollTo };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['behind the keyboard scrolls above it', 600, 50, 200 + 182],
  ['partly behind the keyboard scrolls above it', 470, 50, 200 + 52],
  ['that is visible doesn’t scroll', 300, 50, undefined],
  ['higher than the list scrolls to its first line', 300, 900, 200 + 200],
])('on iOS, a focused field %s', (_, top, height, y) => {
  const { field, scrollTo } = fieldAt(top, height);
  keepInSight(field);
  jest.runAllTimers();
  expect(scrollTo.mock.lastCall?.[0].y).toBe(y);
});

test('a focused field scrolls above a keyboard that opens later, until the field loses the focus', () => {
  const listen = jest.spyOn(Keyboard, 'addListener');
  const { field, scrollTo } = fieldAt(600);
  const stop = keepInSight(field);
  jest.runAllTimers();
  const [event, openKeyboard] = listen.mock.lastCall as unknown as [string, () => void];
  expect(event).toBe('keyboardDidShow');
  openKeyboard();
  jest.runAllTimers();
  expect(scrollTo).toHaveBeenCalledTimes(2);
  openKeyboard();
  stop();
  jest.runAllTimers();
  expect(scrollTo).toHaveBeenCalledTimes(2);
});

test('a focused field outside a list doesn’t scroll', () => {
  keepInSight({ ...box(600, 50), parentElement: null } as unknown as HostInstance);
  expect(() => jest.runAllTimers()).not.toThrow();
});
