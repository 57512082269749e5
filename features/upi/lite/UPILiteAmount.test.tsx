/*
 * Tests the UPI Lite form and its drawer with the real store and a simulated phone. The first two
 * tests sign in and start the process before they render, because the form reads what the store
 * then holds. The last one sets the store directly.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { os } from '../../../platform/os';
import { phone, signInAs } from '../../../sandbox/testing';
import { useUpiLite } from '../../../shared/upi/lite/useUpiLite';
import { said } from '../../../ui/testing/said';
import { UPILiteAmount } from './UPILiteAmount';
import UPILiteDrawer from './UPILiteDrawer';

test('after a wrong UPI PIN, the customer can try the UPI Lite top-up again', async () => {
  await signInAs('asha');
  // The permissions are granted before the process starts.
  Object.assign(phone.permissions, { READ_PHONE_STATE: 'granted', SEND_SMS: 'granted', LOCATION: 'granted' });
  await useUpiLite.getState().startProcess();
  render(<UPILiteAmount />);
  const field = screen.getByLabelText('Add money to UPI Lite');
  fireEvent.changeText(field, '4,751');
  // A refused amount still appears in the button's text as it was typed, but the button is
  // disabled.
  expect(screen.getByRole('button', { name: 'Add ₹ 4,751' })).toBeDisabled();
  fireEvent.changeText(field, '100');

  // The answers are listed in the order of the attempts: the first PIN is wrong, the second is
  // right.
  phone.sdkChoices = ['Enter a wrong PIN', 'Enter the PIN'];
  // The button is looked up again for each press, which also checks that its text is back after
  // the failure.
  const add = () => fireEvent.press(screen.getByRole('button', { name: 'Add ₹ 100' }));
  add();
  await screen.findByText('Invalid UPI PIN');
  add();
  await waitFor(() => expect(useUpiLite.getState().uiState).toBe('SUCCESS'));
});

test('before the first UPI Lite top-up, the form shows if the account isn’t supported, and another account can be chosen', async () => {
  const { upi } = await signInAs('asha');
  upi.accounts = upi.accounts.filter(({ type }) => type === 'SAVINGS');
  // The features are the string "false", not a boolean.
  for (const account of upi.accounts) account.supportedFeatures = { aadhaar: 'false', lite: 'false' };
  await useUpiLite.getState().startProcess();
  render(<UPILiteAmount />);
  screen.getByText('UPI Lite not supported');
  fireEvent.press(screen.getByText('Arbor Bank'));
  expect(useUpiLite.getState().uiState).toBe('ACCOUNTS');
});

test('a screen reader announces a successful UPI Lite top-up', async () => {
  os.name = 'ios';
  said();
  const successData = { title: '₹ 500 Added', subTitle: 'UPI Lite is ready!' };
  useUpiLite.setState({ uiState: 'SUCCESS', successData });
  render(<UPILiteDrawer />);
  await waitFor(() => expect(said()).toEqual(['UPI Lite', '₹ 500 Added', 'UPI Lite is ready!']));
});
