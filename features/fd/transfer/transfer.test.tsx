/*
 * Tests the two pages for paying an FD by bank transfer: the account details and the list of
 * transfers. Each test signs in as a sandbox customer, queues backend answers where the default
 * ones don't fit, renders a page and checks the visible texts. Queued answers must be set before
 * the step that sends the request.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { updateFDSelection } from '../../../shared/fd/depositFigures';
import { readCreditLimitIncrease } from '../../../shared/fd/readCreditLimitIncrease';
import { renderScreen } from '../../../ui/testing/renderScreen';
import BankTransfer from './BankTransfer';
import BankTransferTransactionDetails from './BankTransferTransactionDetails';

test.each([
  [{ amount: 25_000 }, 'Please make sure you transfer only ₹ 25,000.00 as FD amount.'],
  [undefined, undefined],
])(
  'the page for paying an FD by bank transfer names the amount only if the amount is known (route parameters %j, note %p)',
  async (params, note) => {
    await signInAs('uma');
    renderScreen(BankTransfer, params, []);
    // Waits for the account number first. While the page is loading, the note is missing in any
    // case, so the check for its absence would prove nothing.
    await screen.findByText('QVFD6500731');
    if (note) screen.getByText(note);
    else expect(screen.queryByText(/^Please make sure/)).toBeNull();
  },
);

test('if the bank account for FD transfers can’t be created, the customer can try again', async () => {
  await signInAs('uma');
  // The first answer fails the request on opening, and the second one serves the request that
  // "Retry" sends.
  mockNextResponse({ key: 'fdVirtualAccountCreate', status: 500 });
  mockNextResponse({
    key: 'fdVirtualAccountCreate',
    status: 200,
    body: { result: { virtualAccountNumber: 'V1', virtualAccountIfsc: '' } },
  });
  renderScreen(BankTransfer, undefined, []);
  fireEvent.press(await screen.findByText('Retry'));
  fireEvent.press(await screen.findByLabelText('Copy Account number'));
  expect(phone.clipboard).toBe('V1');
  // Of the four rows, only the account number has a value, which leaves three. The customer's own
  // account is unknown too, but its "N/A" is part of a longer sentence and isn't matched here.
  expect(screen.getAllByText('N/A')).toHaveLength(3);
});

test('if a bank transfer for a fixed deposit has no date, the list of transfers leaves out the date', async () => {
  await signInAs('uma');
  // The two entries differ on purpose: the amount is once a number and once a text, and the second
  // entry has neither a transaction ID nor a date.
  const transfers = [
    { status: 'in progress', txnId: 'NEFT1', amount: 20_000, date: '2024-03-05T16:07:00' },
    { status: 'Refunded', amount: '500', date: null },
  ];
  mockNextResponse({ key: 'fdBankTransferStatus', status: 200, body: { transfers } });
  renderScreen(BankTransferTransactionDetails, undefined, []);
  await screen.findByText('In Progress');
  screen.getByText('05 Mar 24 4:07 PM');
  screen.getByText('₹500');
  // Two cards but one heading, so the card without a date has dropped the whole row and not just
  // its value.
  expect(screen.getAllByText('Date & Time')).toHaveLength(1);
  screen.getByText('2/2');
  // Removes the first page, so that the queries below can't find its texts.
  screen.unmount();

  // Status 0 stands for a request without an HTTP answer, for which the page closes instead of
  // showing its error box.
  mockNextResponse({ key: 'fdBankTransferStatus', status: 0 });
  renderScreen(BankTransferTransactionDetails, undefined, []);
  await screen.findByText('home');
  // One request for each time the page was opened, so the failed one wasn't repeated.
  expect(requests('fdBankTransferStatus')).toHaveLength(2);
});

test('the page for paying an FD by bank transfer shows the minimum and maximum deposit, if they are known', async () => {
  await signInAs('omar');
  // Sets figures that must not show up as limits for this customer, whose own limits aren't known
  // yet.
  updateFDSelection(5000, 100_000);
  renderScreen(BankTransferTransactionDetails, undefined, []);
  await screen.findByText('Important');
  expect(screen.queryByText(/^Acceptable Limit/)).toBeNull();
  screen.unmount();
  mockNextResponse({
    key: 'creditLimitIncEligibility',
    status: 200,
    body: { eligible: true, minAmount: 2000, maxAmount: 200_000 },
  });
  // Brings in the limits of 2000 and 200,000, so the page opened next can name them.
  await readCreditLimitIncrease();
  renderScreen(BankTransferTransactionDetails, undefined, []);
  await screen.findByText('₹2000 to ₹200000');
});

test('for card holders, "Check your FD status" opens the credit limit page, because their fixed deposit (FD) increases the limit', async () => {
  await signInAs('omar');
  // The button needs at least one transfer to appear. A status alone is enough, because the other
  // details are optional.
  mockNextResponse({
    key: 'fdBankTransferStatus',
    status: 200,
    body: { transfers: [{ status: 'Success' }] },
  });
  renderScreen(BankTransferTransactionDetails, undefined, ['LimitIncreaseLandingPage']);
  fireEvent.press(await screen.findByText('Check your FD status'));
  await screen.findByText('LimitIncreaseLandingPage');
});
