import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { upiSdk } from '../../../platform/upiSdk';
import { phone, signInAs } from '../../../sandbox/testing';
import { balances } from '../../../shared/cardBill/balances';
import { autoPayStatus } from '../../../shared/repayment/autoPay/autoPayStatus';
import { renderScreen } from '../../../ui/testing/renderScreen';
import ConfirmAutoDebitDetails from './ConfirmAutoDebitDetails';

afterEach(() => jest.restoreAllMocks());

const warning = 'UPI AutoPay Confirmation';

test('the warning about the AutoPay limit closes when another page opens', async () => {
  await signInAs('asha');
  await balances.fetch();
  const { navigation } = renderScreen(ConfirmAutoDebitDetails, undefined, ['VynBot']);
  fireEvent.press(await screen.findByRole('button', { name: 'Confirm' }));
  await screen.findByText(warning);
  act(() => navigation.push('VynBot'));
  act(() => navigation.pop());
  await screen.findByRole('button', { name: 'Confirm' });
  await waitFor(() => expect(screen.queryByText(warning)).toBeNull());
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
    expect(await autoPayStatus.fetch()).toEqual([]);
    const { navigation } = renderScreen(ConfirmAutoDebitDetails);
    const { process } = upiSdk;
    jest.spyOn(upiSdk, 'process').mockImplementation((request) => {
      act(() => navigation.navigate('HomeScreen'));
      process(request);
    });
    fireEvent.press(await screen.findByRole('radio', { name: /Net Banking/ }));
    fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
    await waitFor(() => expect(show.mock.calls).toEqual([[text, 'long']]));
    await waitFor(() => expect(autoPayStatus.getData()).toHaveLength(1));
  },
);
