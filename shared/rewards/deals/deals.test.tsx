import { act, render, screen } from '@testing-library/react-native';
import { DealCapsuleTimer } from './DealCapsuleTimer';
import { getExpiryTime, secondsToHms } from './dealTimes';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

afterEach(() => jest.useRealTimers());

test.each([
  [0, '', ''],
  [-5, '', ''],
  [3600, '01h ', '01h '],
  [86399, '23h 59m 59s ', '23h 59m 59s '],
  [90061, '01d 01h 01m 01s ', '1 day '],
  [172800, '02d ', '2 days '],
])('%i seconds', (seconds, text, withDays) => {
  expect([secondsToHms(seconds), secondsToHms(seconds, true)]).toEqual([text, withDays]);
});

test('the time until a deal ends is never below 0 or no number', () => {
  expect(getExpiryTime(Date.now() + 5500)).toBe(5);
  expect([getExpiryTime(1), getExpiryTime('soon'), getExpiryTime(undefined)]).toEqual([0, 0, 0]);
});

test('the capsule counts by the clock and tells the end once', () => {
  jest.useFakeTimers();
  const onTimerEnd = jest.fn();
  render(<DealCapsuleTimer totalTimeInSeconds={100} format="HMS" onTimerEnd={onTimerEnd} />);
  screen.getByText('01m 40s');
  // The phone slept in between.
  jest.setSystemTime(Date.now() + 50_000);
  act(() => jest.advanceTimersByTime(1000));
  screen.getByText('49s');
  act(() => jest.advanceTimersByTime(60_000));
  expect(onTimerEnd).toHaveBeenCalledTimes(1);
});
