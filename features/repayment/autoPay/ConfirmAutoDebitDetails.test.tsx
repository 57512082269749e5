/*
 * Tests the AutoPay setup page against the sandbox backend, signed in as customers with and
 * without a mandate. The tests cover the check for an existing mandate, the UPI limit warning with
 * its countdown, and the toast for customers who leave during the setup. Responses are delayed or
 * made to fail per request, and the payment SDK's outcome is chosen in advance.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { sleep } from '../../../core/helpers/sleep';
import { toast } from '../../../platform/toast';
import { upiSdk } from '../../../platform/upiSdk';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { balances } from '../../../shared/cardBill/balances';
import { autoPayStatus } from '../../../shared/repayment/autoPay/autoPayStatus';
import { renderScreen } from '../../../ui/testing/renderScreen';
import ConfirmAutoDebitDetails from './ConfirmAutoDebitDetails';

afterEach(() => jest.restoreAllMocks());

test('a customer who already has AutoPay can’t set up a second mandate, even with a quick press', async () => {
  await signInAs('mohan');
  // The delay keeps the mandate check pending long enough to see the button disabled before the
  // page is replaced.
  mockNextResponse({ key: 'autoPayStatus', delayMs: 100 });
  renderScreen(ConfirmAutoDebitDetails, undefined, ['AutoPayDetails']);
  expect(await screen.findByRole('button', { name: 'Confirm' })).toBeDisabled();
  await screen.findByText('AutoPayDetails');
});

test('if the app can’t check for an existing mandate, the customer can still set up AutoPay', async () => {
  await signInAs('asha');
  // The page treats a failed check like a missing mandate, so the button must become enabled.
  mockNextResponse({ key: 'autoPayStatus', status: 500 });
  renderScreen(ConfirmAutoDebitDetails);
  await waitFor(() => expect(screen.getByRole('button', { name: 'Confirm' })).toBeEnabled());
});

const warning = 'UPI AutoPay Confirmation';

test('the warning about the AutoPay limit closes when another page opens', async () => {
  await signInAs('asha');
  await balances.fetch();
  const { navigation } = renderScreen(ConfirmAutoDebitDetails, undefined, ['VynBot']);
  fireEvent.press(await screen.findByRole('button', { name: 'Confirm' }));
  await screen.findByText(warning);
  // Pushing a page takes the focus away, which runs the cleanup that hides the warning. After the
  // return, the page must show its button without the warning.
  act(() => navigation.push('VynBot'));
  act(() => navigation.pop());
  await screen.findByRole('button', { name: 'Confirm' });
  await waitFor(() => expect(screen.queryByText(warning)).toBeNull());
});

test('if the customer closes the warning about the AutoPay limit, AutoPay isn’t set up', async () => {
  await signInAs('asha');
  await balances.fetch();
  renderScreen(ConfirmAutoDebitDetails);
  fireEvent.press(await screen.findByRole('button', { name: 'Confirm' }));
  await screen.findByText(warning);
  // Releasing a touch on the backdrop closes the sheet without continuing the setup.
  fireEvent(screen.getByTestId('backdrop'), 'responderRelease');
  // The countdown of the warning takes about 5 seconds.
  await act(() => sleep(8000));
  // By now the countdown would have run out, so an empty list shows that closing the sheet stopped
  // it.
  expect(requests('autoPayCnfmAutoDebitDetails')).toEqual([]);
});

test.each([
  ['Approve', 'Auto-Pay is set up'],
  [
    'Approve, the bank takes a day',
    'Your Auto-Pay request is with your bank. Please pay your bill yourself until Auto-Pay is active.',
  ],
])(
  'if the customer has left the AutoPay setup, a toast shows whether AutoPay is active (choice on the bank’s page: %s)',
  async (choice, text) => {
    phone.sdkChoices = [choice];
    const show = jest.spyOn(toast, 'show');
    await signInAs('asha');
    // Loads the empty list into the query first. The final check for one entry then proves that
    // the setup led to a new fetch.
    expect(await autoPayStatus.fetch()).toEqual([]);
    const { navigation } = renderScreen(ConfirmAutoDebitDetails);
    // Keeps the real function before the spy replaces it. Calling `upiSdk.process` inside the mock
    // would call the mock again, without end.
    const { process } = upiSdk;
    jest.spyOn(upiSdk, 'process').mockImplementation((request) => {
      // Leaves the page just before the SDK starts, so that the result arrives while another page
      // has the focus.
      act(() => navigation.navigate('HomeScreen'));
      process(request);
    });
    // Net Banking skips the UPI limit warning, so Confirm starts the setup directly.
    fireEvent.press(await screen.findByRole('radio', { name: /Net Banking/ }));
    fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
    // Compares the complete list of calls, so a second toast would fail the test as well.
    await waitFor(() => expect(show.mock.calls).toEqual([[text, 'long']]));
    await waitFor(() => expect(autoPayStatus.getData()).toHaveLength(1));
  },
);
