import { act, fireEvent, screen } from '@testing-library/react-native';
import { shell } from '../../../platform/shell';
import { openPage } from '../../../ui/testing/openPage';
import UpiTransactionStatus from './UpiTransactionStatus';

const exitApp = jest.spyOn(shell, 'exitApp').mockImplementation(() => {});
beforeEach(() => {
  jest.useFakeTimers();
  exitApp.mockClear();
});
afterEach(() => jest.useRealTimers());

const transactionData = { status: 'SUCCESS', amount: '250', payeeName: 'Ravi' };
const open = () =>
  openPage(UpiTransactionStatus, { transactionData, onward: { wayBack: 'HomeScreen', closes: 'APP' } }, [
    'Store',
  ]);
const wait = () => act(() => jest.advanceTimersByTime(3500));

test('after a payment for another app the customer returns there', () => {
  open();
  expect(screen.getByText('Successful')).toBeVisible();
  wait();
  expect(exitApp).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Successful')).toBeNull();
});

test('who touches the page, or has gone on from it, stays in the app', () => {
  open();
  fireEvent(screen.getByText('Successful'), 'touchStart');
  wait();
  expect(screen.getByText('Successful')).toBeVisible();
  screen.unmount();

  const { navigation } = open();
  act(() => navigation.push('Store'));
  wait();
  expect(exitApp).not.toHaveBeenCalled();
});
