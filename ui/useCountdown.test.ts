/*
 * Tests `useCountdown` with fake timers. `start` renders the hook and returns functions that pass
 * time, restart the countdown and read its state. `wait` moves the clock and runs the timers,
 * whereas `readSms` moves only the clock, so the next tick comes late.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useCountdown } from './useCountdown';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const start = (seconds: number, last?: number) => {
  const onEnd = jest.fn();
  const { result } = renderHook(() => useCountdown(seconds, { last, onEnd }));
  return {
    wait: (time: number) => act(() => jest.advanceTimersByTime(time * 1000)),
    restart: () => act(() => result.current.restart()),
    now: () => [result.current.left, result.current.isOver, onEnd.mock.calls.length],
  };
};

/** Simulates a customer who reads an SMS in another app. The timers of this app don't run meanwhile. */
const readSms = (seconds: number) => jest.setSystemTime(Date.now() + seconds * 1000);

test('a countdown continues while the customer uses another app', () => {
  const { now, wait, restart } = start(40);
  wait(5);
  readSms(20);
  wait(1);
  expect(now()).toEqual([14, false, 0]);
  readSms(60);
  wait(10);
  expect(now()).toEqual([0, true, 1]);

  restart();
  expect(now()).toEqual([40, false, 1]);
  wait(40);
  expect(now()).toEqual([0, true, 2]);
});

test('a countdown doesn’t end too early if the customer uses another app in the meantime', () => {
  const { now, wait } = start(3);
  readSms(1.6);
  wait(1);
  // 2.6 of the 3 seconds have passed. The remaining 0.4 is rounded up to 1, and the next tick
  // follows after 0.4 seconds instead of a full second.
  expect(now()).toEqual([1, false, 0]);
  wait(0.4);
  expect(now()).toEqual([0, true, 1]);
});

test('a countdown doesn’t get longer if the phone’s clock is set back', () => {
  const { now, wait } = start(40);
  wait(5);
  readSms(-3600);
  wait(1);
  // The remaining time is capped at its previous value, 35, so the second just waited isn't
  // counted.
  expect(now()).toEqual([35, false, 0]);
  wait(35);
  expect(now()).toEqual([0, true, 1]);
});

test.each([
  [40, 1, 39],
  [40, -1, 41],
  [0, 0, 0],
  [-5, 0, 0],
])('a countdown from %i to %i takes %i seconds', (from, last, seconds) => {
  const { now, wait } = start(from, last);
  if (seconds > 0) {
    wait(seconds - 0.1);
    expect(now()).toEqual([last + 1, false, 0]);
    wait(0.1);
  }
  // With -1 as the last number, `left` still shows 0. Countdowns from 0 or -5 are over after the
  // first render, without waiting.
  expect(now()).toEqual([Math.max(last, 0), true, 1]);
});
