/*
 * Covers a page that navigates by itself after 3000 ms with another page for 5000 ms, and checks
 * at each stage which route is shown.
 */
import { act, screen } from '@testing-library/react-native';
import { openPage } from '../../ui/testing/openPage';
import { useGoOnAfter } from './useGoOnAfter';
import { useNavigation } from './useNavigation';

function Passing() {
  const navigation = useNavigation();
  useGoOnAfter(3000, () => navigation.navigate('ApplicationStatus'));
  return null;
}

test('a page that goes on by itself takes nobody away from another one', () => {
  jest.useFakeTimers();
  const { navigation } = openPage(Passing, undefined, ['ApplicationStatus', 'MobileNumber']);
  act(() => void jest.advanceTimersByTime(2000));
  act(() => navigation.push('MobileNumber'));
  act(() => void jest.advanceTimersByTime(5000));
  screen.getByText('MobileNumber');
  act(() => navigation.goBack());
  // Only 2000 ms have passed since the return, so the earlier 2000 ms must not be added.
  act(() => void jest.advanceTimersByTime(2000));
  expect(screen.queryByText('ApplicationStatus')).toBeNull();
  // 4000 ms after the return the full delay is over.
  act(() => void jest.advanceTimersByTime(2000));
  screen.getByText('ApplicationStatus');
});
