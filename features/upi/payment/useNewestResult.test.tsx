/*
 * Checks that the status page replaces a pending result with the final one, both while it is open
 * and after the customer returns to it. The tests leave a payment pending through the simulated
 * phone, write a bank code into the sandbox payment, and wait for the page to change.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import type { RouteName } from '../../../core/navigation/Routes';
import { toast } from '../../../platform/toast';
import { phone, signInAs } from '../../../sandbox/testing';
import { getUiScanAndPay } from '../../../shared/upi/bridge/payments';
import { remembered } from '../../../shared/upi/payment/openPayments';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { said } from '../../../ui/testing/said';
import UpiTransactionStatus from './UpiTransactionStatus';

// Each row holds the bank's code, the new tag, the number of "Try again" buttons and the
// announcement. Only the failed payment gets a button, because the page ignores `again` for other
// statuses.
test.each([
  ['00', 'Successful', 0, 'Paid ₹ 250 to Fresh Fruit Mart'],
  ['Z9', 'Failed', 1, 'Payment failed: ₹ 250 to Fresh Fruit Mart'],
])(
  'the status page of a pending UPI payment shows the result once the bank returns the code "%s"',
  async (code, end, offers, heard) => {
    const { upi } = await signInAs('asha');
    phone.sdkChoices = ['Fresh Fruit Mart', 'Leave it pending'];
    const transactionData = await remembered({}, getUiScanAndPay);
    const onward = { wayBack: 'HomeScreen', again: { paymentData: {} } };
    renderScreen(UpiTransactionStatus, { transactionData, onward });
    expect(screen.getByText('Pending')).toBeVisible();
    expect(screen.queryByText('Try again')).toBeNull();
    // Reads the pending announcement first, so that the next `said()` returns only the one for the
    // final result.
    await waitFor(() => expect(said()).toEqual([expect.stringContaining('Please don’t pay again')]));
    upi.payments[0].gatewayResponseCode = code;
    await screen.findByText(end);
    expect(said()).toEqual([expect.stringMatching(heard)]);
    expect(screen.queryAllByText('Try again')).toHaveLength(offers);
  },
);

test('the status page of a UPI payment shows the newest result when the customer returns to the page', async () => {
  const { upi } = await signInAs('asha');
  const told = jest.spyOn(toast, 'show').mockImplementation(() => {});
  phone.sdkChoices = ['Fresh Fruit Mart', 'Leave it pending'];
  const transactionData = await remembered({}, getUiScanAndPay);
  const { navigation } = renderScreen(UpiTransactionStatus, { transactionData }, ['Profile']);
  act(() => navigation.push('Profile' as RouteName));
  upi.payments[0].gatewayResponseCode = '00';
  // Waits for the message while "Profile" is still on top, so the result is known to have arrived
  // before the customer goes back.
  await waitFor(() => expect(told).toHaveBeenCalledWith('₹ 250 to Fresh Fruit Mart: paid', 'long'));
  act(() => navigation.goBack());
  await screen.findByText('Successful');
});
