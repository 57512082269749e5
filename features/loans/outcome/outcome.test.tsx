/*
 * Checks which page a confirmed loan leads to, with mocked answers to the request for loan
 * applications. Queued answers are used in order, so a test queues them before it renders a
 * screen. The loan under test is VC-1, which is added to the pendingLoans poller first, because
 * the screens follow it there.
 */
import { act, screen } from '@testing-library/react-native';
import { timeScale } from '../../../core/requests/timing';
import { mockNextResponse, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import type { LoanTerms } from '../application/LoanTerms';
import { pendingLoans } from '../myLoans/pendingLoans';
import LoanTransferScreen from './LoanTransferScreen';
import TransactionPendingScreen from './TransactionPendingScreen';

/**
 * The account number ends in 9013, so the result page shows it as "xxxx xxxx 9013". The last test
 * recognises the page by that text.
 */
const terms: LoanTerms = {
  selectedAmount: 20000,
  selectedCategory: 'Travel',
  selectedTenure: 6,
  tenureUnit: 'M',
  installmentAmount: 3510.5,
  totalInterest: 1063,
  processingAmount: 400,
  account: { uid: 'ba-1', accountNumber: '123456789013', bankFeaturesTag: [] },
};
const others = ['MyLoanDashboard', 'LoanTransferScreen', 'TransferErrorScreen', 'TransactionPendingScreen'];
/**
 * Opens the result page as it opens right after a confirmation: the loan is already pending, and
 * the route has its terms.
 */
const open = async () => {
  await pendingLoans.add({ id: 'VC-1', since: Date.now() });
  return renderScreen(LoanTransferScreen, { emiId: 'VC-1', terms }, others);
};
/**
 * Queues the same answer for the given number of requests. VC-0 is listed first and paid out, so a
 * page that picked the wrong loan would show a success in the tests of failed and pending loans.
 */
const answer = (issuerEmiRequestStatus: string, times = 1) =>
  mockNextResponse({
    key: 'getPlccIntents',
    status: 200,
    body: {
      RESPONSE: [
        { emiId: 'VC-0', issuerEmiRequestStatus: 'EMI Created' },
        { emiId: 'VC-1', loanAmt: 20000, productCategory: 'Travel', issuerEmiRequestStatus },
      ],
    },
    times,
  });

beforeEach(() => signInAs('asha'));

// The result depends on the loan status in the backend, not on the URL that the payment page redirects to.
test.each([
  ['Transfer Initiated', 'Transfer Initiated Successfully'],
  ['EMI Created', 'Transfer is Successful'],
  ['Transfer Failed', 'TransferErrorScreen'],
  ['Transaction Failed', 'TransferErrorScreen'],
  ['EMI Creation Pending', 'TransactionPendingScreen'],
  ['Transaction Pending', 'TransactionPendingScreen'],
  ['A status of next year', 'TransactionPendingScreen'],
])(
  'after the customer has confirmed a loan, the status "%s" from the backend leads to "%s"',
  async (status, shown) => {
    // A pending loan is polled repeatedly, so the answer is queued far more often than the test
    // should need it.
    answer(status, 99);
    await open();
    await screen.findByText(shown);
  },
);

test.each([
  ['Refund initiated', /It will be refunded to your card within 48-72 hours/],
  ['Refunded', /It was refunded to your card/],
])('a refunded loan with the status "%s" shows the refund and no EMIs', async (status, text) => {
  answer(status, 99);
  await open();
  await screen.findByText(text);
  screen.getByText('Travel');
  // The route does have terms here, so these rows are missing because of the refund alone.
  for (const name of ['Account', 'EMI', 'Tenure']) expect(screen.queryByText(name)).toBeNull();
});

test('if the request for the loan status gets no response, the loan is shown as pending, not as failed', async () => {
  // Status 0 stands for a request without a response. Repeating it keeps a retry from reaching the
  // sandbox's own answer.
  mockNextResponse({ key: 'getPlccIntents', status: 0, times: 99 });
  await open();
  await screen.findByText('TransactionPendingScreen');
});

test('if one of two pending loan transfers succeeds, the page of the other transfer still shows "Transfer Pending"', async () => {
  await pendingLoans.add({ id: 'VC-0', since: Date.now() });
  await pendingLoans.add({ id: 'VC-1', since: Date.now() });
  // Nine answers keep VC-1 pending while VC-0 already counts as paid out. Only the answers queued
  // after them settle VC-1.
  answer('Transaction Pending', 9);
  answer('Transfer Initiated', 99);
  renderScreen(TransactionPendingScreen, { emiId: 'VC-1' }, others);
  expect(await pendingLoans.follow('VC-0')).toMatchObject({ issuerEmiRequestStatus: 'EMI Created' });
  expect(await pendingLoans.follow('VC-1')).toMatchObject({ issuerEmiRequestStatus: 'Transaction Pending' });
  // Looks without waiting, because the page must still be there right after VC-0 has settled.
  screen.getByText('Transfer Pending');
  await screen.findByText('LoanTransferScreen');
});

test('if the customer leaves the page while the loan status is loading, the response doesn’t open another page', async () => {
  // At this speed, the app gets the loan's status within the 800 ms that the test waits.
  timeScale.speed = 200;
  // The delay and the failures keep the status loading until the customer has gone back.
  mockNextResponse({ key: 'getPlccIntents', status: 500, delayMs: 100, times: 3 });
  const { pressBack } = await open();
  await screen.findByText('Checking if the loan has reached your bank account …');
  expect(pressBack()).toBe(true);
  await screen.findByText('MyLoanDashboard');
  // Gives the late response time to arrive. Without this wait, the last check would pass even if
  // the response opened a page afterwards.
  await act(() => new Promise((resolve) => setTimeout(resolve, 800)));
  screen.getByText('MyLoanDashboard');
});

test('the back button on the result page of a loan opens the list of loans, not the loan application', async () => {
  // The first request gets no response and the next one succeeds, so the page must also get over a
  // single lost response.
  mockNextResponse({ key: 'getPlccIntents', status: 0 });
  answer('Transfer Initiated');
  const { pressBack } = await open();
  await screen.findByText('xxxx xxxx 9013');
  expect(pressBack()).toBe(true);
  await screen.findByText('MyLoanDashboard');
  expect(screen.queryByText('xxxx xxxx 9013')).toBeNull();
});
