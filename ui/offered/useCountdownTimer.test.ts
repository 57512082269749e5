/*
 * Runs the countdown hook on fake timers and checks its time together with the number of `onEnd`
 * calls.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useCountdownTimer } from './useCountdownTimer';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Each second needs its own `act`, because the hook sets its next timeout only after it has
 * rendered again. One jump of 3000 ms would count down by just one.
 */
const seconds = (count: number) => {
  for (let second = 0; second < count; second++) act(() => jest.advanceTimersByTime(1000));
};

test('`useCountdownTimer` counts down, calls `onEnd` once at 0 and can be reset', () => {
  const end = jest.fn();
  const { result, unmount } = renderHook(() => useCountdownTimer(3, end));
  seconds(2);
  expect([result.current.time, end.mock.calls.length]).toEqual([1, 0]);
  // Only one second is left, so the other two show that `onEnd` isn't called again.
  seconds(3);
  expect([result.current.time, end.mock.calls.length]).toEqual([0, 1]);

  // The countdown has already ended, and `reset` starts it again: 5 minus 4 seconds leaves 1.
  act(() => result.current.reset(5));
  seconds(4);
  expect([result.current.time, end.mock.calls.length]).toEqual([1, 1]);
  // Unmounting clears the pending timeout, so the last second never reaches `onEnd`.
  unmount();
  seconds(2);
  expect(end).toHaveBeenCalledTimes(1);
});

test('`useCountdownTimer` calls `onEnd` immediately if it starts at 0', () => {
  const end = jest.fn();
  renderHook(() => useCountdownTimer(0, end));
  expect(end).toHaveBeenCalledTimes(1);
});
