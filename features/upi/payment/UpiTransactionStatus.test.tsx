/*
 * Tests when the status page closes by itself after a successful payment, and what keeps it open.
 * The tests open the same result with `closes: 'APP'`, move fake timers past the closing delay,
 * and check whether `exitApp` was called or the result is still visible.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { shell } from '../../../platform/shell';
import { phone } from '../../../sandbox/testing';
import { useUpiLite } from '../../../shared/upi/lite/useUpiLite';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { said } from '../../../ui/testing/said';
import UpiTransactionStatus from './UpiTransactionStatus';

const exitApp = jest.spyOn(shell, 'exitApp').mockImplementation(() => {});
beforeEach(() => {
  jest.useFakeTimers();
  // The spy is shared by the tests, so calls from an earlier test would otherwise be counted in
  // the next one.
  exitApp.mockClear();
});
afterEach(() => jest.useRealTimers());

/**
 * Has no `reason`, because the page only closes automatically after a success without one.
 */
const transactionData = { status: 'SUCCESS', amount: '250', payeeName: 'Ravi' };
const open = () =>
  renderScreen(UpiTransactionStatus, { transactionData, onward: { wayBack: 'HomeScreen', closes: 'APP' } }, [
    'Store',
  ]);
/**
 * 3500 ms is longer than the 3000 ms of `CLOSE_DELAY_MS`, so a closing timer that is still active
 * fires.
 */
const wait = () => act(() => jest.advanceTimersByTime(3500));

test('after a UPI payment that another app has requested, the customer returns to that app', () => {
  open();
  expect(screen.getByText('Successful')).toBeVisible();
  wait();
  expect(exitApp).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Successful')).toBeNull();
});

// The first two cases reach `stay` through the handlers of the surrounding view, the third through
// `onOpen` of the UPI Lite offer. That offer appears because UPI Lite is inactive and 250 is
// within its limit of 500.
test.each([
  ['a finger or a mouse', () => fireEvent(screen.getByText('Successful'), 'startShouldSetResponderCapture')],
  ['a keyboard', () => fireEvent(screen.getByText('Successful'), 'focus')],
  ['a screen reader', () => fireEvent.press(screen.getByRole('button', { name: /Activate UPI Lite/ }))],
])(
  'if the customer uses the status page of a UPI payment with %s, the app doesn’t close automatically',
  (_, use) => {
    useUpiLite.setState({ upiLiteState: 'INACTIVE', startProcess: async () => {} });
    open();
    act(use);
    wait();
    expect(screen.getByText('Successful')).toBeVisible();
    expect(exitApp).not.toHaveBeenCalled();
  },
);

test('the page with the result of a UPI payment stays open if the customer switches to another app and back', async () => {
  open();
  // This event alone marks the page as used, and becoming active again doesn't undo it.
  await act(() => phone.send('appState', 'background'));
  await act(() => phone.send('appState', 'active'));
  wait();
  expect(exitApp).not.toHaveBeenCalled();
});

test('if the customer opens another page after a UPI payment, they aren’t sent back to the app that requested the payment', () => {
  const { navigation } = open();
  act(() => navigation.push('Store'));
  wait();
  expect(exitApp).not.toHaveBeenCalled();
});

test('with a screen reader, the status page of a UPI payment stays open until the customer presses "Done"', async () => {
  said();
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValueOnce(true);
  open();
  // Lets the mocked answer about the screen reader arrive before the timers move. Until then the
  // page assumes that there is none and would close.
  await act(async () => {});
  wait();
  expect(said()).toEqual(['Paid ₹ 250 to Ravi']);
  expect(exitApp).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Done' }));
  expect(screen.queryByText('Successful')).toBeNull();
});
