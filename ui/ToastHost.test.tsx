import { act, render, screen } from '@testing-library/react-native';
import { toast } from '../platform/toast';
import { ToastHost } from './ToastHost';

test('a toast stays for its time, counted anew for the one that takes its place', () => {
  jest.useFakeTimers();
  render(<ToastHost />);
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

  act(() => toast.show('Copied', 'short'));
  wait(1500);
  act(() => toast.show('Enter valid pincode', 'long'));
  expect(screen.queryByText('Copied')).toBeNull();
  wait(3000);
  expect(screen.getByRole('alert')).toHaveTextContent('Enter valid pincode');
  wait(500);
  expect(screen.queryByRole('alert')).toBeNull();
  jest.useRealTimers();
});
