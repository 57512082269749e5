/*
 * Uses fake timers to show that time spent on the page before it was covered doesn't count after
 * the return.
 */
import { act, screen } from '@testing-library/react-native';
import { renderScreen } from '../../ui/testing/renderScreen';
import { useFocusedTimeout } from './useFocusedTimeout';
import { useNavigation } from './useNavigation';

function Passing() {
  const navigation = useNavigation();
  useFocusedTimeout(3000, () => navigation.navigate('ApplicationStatus'));
  return null;
}

test('`useFocusedTimeout` stops its timer while another page is open above, and restarts it afterwards', () => {
  jest.useFakeTimers();
  const { navigation } = renderScreen(Passing, undefined, ['ApplicationStatus', 'MobileNumber']);
  act(() => void jest.advanceTimersByTime(2000));
  act(() => navigation.push('MobileNumber'));
  act(() => void jest.advanceTimersByTime(5000));
  screen.getByText('MobileNumber');
  act(() => navigation.goBack());
  // With the 2000 ms before the push, the page has now been visible for 4000 ms, so a timer that
  // was merely paused would have fired.
  act(() => void jest.advanceTimersByTime(2000));
  expect(screen.queryByText('ApplicationStatus')).toBeNull();
  // Now 4000 ms have passed since the return, more than the 3000 needed.
  act(() => void jest.advanceTimersByTime(2000));
  screen.getByText('ApplicationStatus');
});
