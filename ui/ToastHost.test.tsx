/*
 * Tests with fake timers that a second toast removes the first one and isn't cut short by the
 * first one's timer.
 */
import { act, render, screen } from '@testing-library/react-native';
import { toast } from '../platform/toast';
import { ToastHost } from './ToastHost';
import { said } from './testing/said';

test('a new toast replaces the current toast and stays for its full duration', () => {
  jest.useFakeTimers();
  render(<ToastHost />);
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

  act(() => toast.show('Copied', 'short'));
  wait(1500);
  act(() => toast.show('Enter valid pincode', 'long'));
  expect(screen.queryByText('Copied')).toBeNull();
  // The first toast's 2000 ms would end 500 ms into this wait. The second toast lasts 3500 ms.
  wait(3000);
  expect(screen.getByText('Enter valid pincode')).toBeVisible();
  wait(500);
  expect(screen.queryByText('Enter valid pincode')).toBeNull();
  expect(said()).toEqual(['Copied', 'Enter valid pincode']);
  jest.useRealTimers();
});
