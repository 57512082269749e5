/*
 * Checks the path from a deal's expiry to the text on its timer: seconds left, their format, and
 * the ticking capsule.
 */
import { act, render, screen } from '@testing-library/react-native';
import { setPhoneClock } from '../../../sandbox/testing';
import { DealCapsuleTimer } from './DealCapsuleTimer';
import { getExpiryTime, secondsToHms } from './dealTimes';

afterEach(() => jest.useRealTimers());

// 90061 is 86400 + 3600 + 60 + 1, so each part is 1.
test.each([
  [0, '', ''],
  [-5, '', ''],
  [3600, '01h ', '01h '],
  [86399, '23h 59m 59s ', '23h 59m 59s '],
  [90061, '01d 01h 01m 01s ', '1 day '],
  [172800, '02d ', '2 days '],
])('`secondsToHms` formats %i seconds as the remaining time of a deal', (seconds, text, withDays) => {
  expect([secondsToHms(seconds), secondsToHms(seconds, true)]).toEqual([text, withDays]);
});

test('the remaining time of a deal is 0 if its expiry date is past or invalid', () => {
  // The extra 500 ms are rounded down, and absorb the time between the two clock readings.
  expect(getExpiryTime(Date.now() + 5500)).toBe(5);
  expect([getExpiryTime(1), getExpiryTime('soon'), getExpiryTime(undefined)]).toEqual([0, 0, 0]);
});

test('the countdown of a deal is right even if the phone’s clock is an hour fast', () => {
  const expiry = Date.now() + 600_000;
  setPhoneClock(3600);
  // Measured with the phone's clock, the deal would have expired 50 minutes ago, giving 0.
  expect(getExpiryTime(expiry)).toBeGreaterThan(595);
});

test('the countdown of a deal decreases by one second each second', () => {
  jest.useFakeTimers();
  render(<DealCapsuleTimer totalTimeInSeconds={100} format="HMS" />);
  screen.getByText('01m 40s');
  act(() => jest.advanceTimersByTime(51_000));
  screen.getByText('49s');
});
