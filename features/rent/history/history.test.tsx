/*
 * Checks how rent payments are worded, dated, listed and followed up. The first tests call
 * `lookOf` and `renderDate` directly; the others sign in a sandbox customer, render a page and
 * press what the customer would press. `mockNextResponse` replaces a single answer, so a test can
 * let one request fail and have the sandbox answer the next.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { links } from '../../../platform/links';
import { toast } from '../../../platform/toast';
import { rentsOf } from '../../../sandbox/answers/rentPayments';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import RentHistory from './RentHistory';
import { lookOf, renderDate } from './RentPayment';
import RentPaymentStatusScreen from './RentPaymentStatusScreen';

/**
 * Waits for the button, because many of them appear only after a request has finished.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

// The last two rows cover values that the app doesn't know: an unknown stage reads "Initiated"
// even with "SUCCESS", and the status "ON_HOLD" counts as pending, so a transfer still reads
// "Paid". Neither may read "Failed", which could make customers pay twice.
test.each([
  ['INITIATE', 'PENDING', 'Initiated', null],
  ['INITIATE', 'SUCCESS', 'Paid', null],
  ['INITIATE', 'FAIL', 'Failed', false],
  ['TRANSFER', 'PENDING', 'Paid', null],
  ['TRANSFER', 'SUCCESS', 'Success', true],
  ['TRANSFER', 'FAIL', 'Failed', false],
  ['REFUND', 'PENDING', 'Refund Initiated', null],
  ['REFUND', 'SUCCESS', 'Refund Successful', null],
  ['REFUND', 'FAIL', 'Refund Failed', false],
  ['SOMETHING', 'SUCCESS', 'Initiated', null],
  ['TRANSFER', 'ON_HOLD', 'Paid', null],
])('a rent payment with the stage %s and the status %s is shown as "%s"', (stage, status, title, isGood) =>
  expect(lookOf({ stage, status })).toMatchObject({ title, isGood }),
);

// Months count from 1 here, but from 0 in `Date`: 3 must give March, and 12 must not slip into the
// next year. The other rows cover noon and midnight.
test.each([
  [[2026, 3, 5, 15, 7, 0, 0], '| 5 March, 3:07 PM'],
  [[2026, 12, 31, 12, 5, 0, 0], '| 31 December, 12:05 PM'],
  [[2026, 3, 5, 0, 5, 0, 0], '| 5 March, 12:05 AM'],
])('the time %j of a rent payment is shown as "%s"', (date, text) => expect(renderDate(date)).toBe(text));

// Six numbers are enough for `paidAt`, but the formatted time needs all seven.
test('a rent payment with an invalid or missing time is shown without a time', () => {
  expect([[2026, 3, 5, 15, 7, 0], undefined].map(renderDate)).toEqual(['', '']);
});

test('if the rent history can’t be loaded, the page shows an error instead of a button to pay rent', async () => {
  await signInAs('gopal');
  // Only the first request fails, so Retry gets the real list of the sandbox.
  mockNextResponse({ key: 'rentPaymentHistory', status: 500 });
  renderScreen(RentHistory, undefined, ['RentPaymentStatusScreen']);
  await screen.findByText('We couldn’t load your rent payments');
  // Paying again must not be offered while past payments are unknown.
  expect(screen.queryByText('Pay Rent')).toBeNull();
  await press('Retry');
  fireEvent.press((await screen.findAllByText('Lakshmi Iyer'))[0]);
  await screen.findByText('RentPaymentStatusScreen');
});

test('a double tap on a rent payment opens its status page only once', async () => {
  await signInAs('gopal');
  const { navigation } = renderScreen(RentHistory, undefined, ['RentPaymentStatusScreen']);
  const [row] = await screen.findAllByText('Lakshmi Iyer');
  // Both presses share one `act`, so the second reaches the row before the page has been rendered
  // again. Only the focus check in `RentHistory` can stop it.
  act(() => {
    fireEvent.press(row);
    fireEvent.press(row);
  });
  await screen.findByText('RentPaymentStatusScreen');
  // If the status page had been pushed twice, one copy would still be open after going back once.
  act(() => navigation.goBack());
  expect(screen.queryByText('RentPaymentStatusScreen')).toBeNull();
});

/**
 * The two page names are the places where the back button can lead; the tests recognise each page
 * by its name on the screen.
 */
const openStatus = (orderId: string, calledFrom = 'RentHistory') =>
  renderScreen(RentPaymentStatusScreen, { orderId, calledFrom }, ['RentHistory', 'RentDashboard']);

test('the customer can download the receipt of a rent that has reached the landlord', async () => {
  await signInAs('asha');
  // Both spies replace the real calls, so no toast is shown and no link leaves the test.
  const told = jest.spyOn(toast, 'show').mockImplementation(() => {});
  const opened = jest.spyOn(links, 'open').mockResolvedValue(undefined);
  const { pressBack } = openStatus('R-900');
  await screen.findByText('Your rent has been paid to your landlord.');
  // Time when the rent was charged to the card.
  screen.getByText(/, 3:07 PM$/);
  // The first download gets no link and must end in a toast; the second gets the sandbox's own
  // answer and opens it.
  mockNextResponse({ key: 'generateRentReceipt', status: 200, body: { url: null } });
  await press('Download Receipt');
  await waitFor(() => expect(told).toHaveBeenCalledWith('Unable to download the receipt', 'short'));
  expect(opened).not.toHaveBeenCalled();
  await press('Download Receipt');
  await waitFor(() => expect(opened).toHaveBeenCalledWith(expect.stringContaining('/receipts/R-900')));
  pressBack();
  await screen.findByText('RentHistory');
});

test('the customer can check the status of a pending rent payment again', async () => {
  const person = await signInAs('asha');
  // With `asked` at 0, the sandbox first answers that the transfer is pending, and after one more
  // check that it has succeeded.
  rentsOf(person)[0].asked = 0;
  openStatus('R-900');
  await screen.findByText('You have paid your rent. We’re sending the money to your landlord.');
  await press('Check status');
  await screen.findByText('Your rent has been paid to your landlord.');
  // A finished payment has nothing left to check, so the button must be gone.
  expect(screen.queryByText('Check status')).toBeNull();
});

test('if the status of a rent payment is unknown, the page asks the customer not to pay again', async () => {
  const person = await signInAs('asha');
  rentsOf(person)[0].way = 'refused';
  // The empty body has no stage, so `askedPaymentOf` throws and the page has no payment to show.
  mockNextResponse({ key: 'rentPaymentStatus', status: 200, body: {} });
  // Opened from a page other than the history, so that going back from the failed payment leads to
  // the dashboard.
  const { pressBack } = openStatus('R-900', 'RentAmountConfirmation');
  await screen.findByText('Payment status not available');
  screen.getByText(/please don’t pay again/);
  await press('Check status');
  await screen.findByText('Failed');
  expect(screen.queryByText('Download Receipt')).toBeNull();
  // One request on opening and one for the button: the page must not repeat a failed check by
  // itself here.
  expect(requests('rentPaymentStatus')).toHaveLength(2);
  pressBack();
  await screen.findByText('RentDashboard');
});
