/*
 * Tests the pages about card bills and statements against a simulated backend. A typical test
 * signs in as a named customer, queues special answers with `mockNextResponse`, renders one page
 * and waits for texts, labels or buttons. The order matters: an answer must be queued before the
 * request that should get it, and once the queued answers are used up, requests get the customer's
 * regular data again. Toasts and opened links are replaced by the shared mocks `show` and `open`,
 * so that tests can check them without leaving the app.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { endSession } from '../../../core/session/endSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { links } from '../../../platform/links';
import { toast } from '../../../platform/toast';
import { daysFromNow } from '../../../sandbox/records/dates';
import { billPayment, book } from '../../../sandbox/records/ledger';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { billSummary, billSummaryOf } from '../../../shared/cardBill/billSummary';
import { lastBill } from '../../../shared/cardBill/lastBill';
import { invalidateBill, refetchBill } from '../../../shared/cardBill/refetchBill';
import { MigrationCache } from '../../../shared/repayment/oldCard/MigrationCache';
import { renderScreen } from '../../../ui/testing/renderScreen';
import OldBankStatements from '../oldCard/OldBankStatements';
import BillingDetails from './BillingDetails';
import PreviousStatement from './PreviousStatement';
import QuorvelStatement from './QuorvelStatement';

/**
 * Stands in for `toast.show`. The tests share it, so its calls have to be cleared before each
 * test.
 */
const show = jest.fn();
/**
 * Async like the link opener it replaces, so code that awaits the result keeps working.
 */
const open = jest.fn(async () => {});
/**
 * Names of pages that the page under test can navigate to. After a navigation, the tests look for
 * the page's name as a text on the screen.
 */
const others = [
  'AutoPay',
  'AutoPayDetails',
  'AutoPayStatus',
  'AutoPayFetching',
  'PreviousStatement',
  'OldBankStatements',
  'RePaymentDetails',
];
/**
 * Waits for the button, because it may appear only after a request. The async `act` lets the
 * promises started by the tap settle before the test goes on.
 */
const press = async (name: string | RegExp) => {
  const button = await screen.findByRole('button', { name });
  await act(async () => fireEvent.press(button));
};

beforeEach(() => {
  // `mockClear` forgets the calls but keeps the implementation, so `open` still returns a promise.
  // Without it, calls from earlier tests would be counted, and the check for exactly one toast or
  // opened link would fail.
  show.mockClear();
  open.mockClear();
  jest.spyOn(toast, 'show').mockImplementation(show);
  jest.spyOn(links, 'canOpen').mockResolvedValue(true);
  jest.spyOn(links, 'open').mockImplementation(open);
});

test.each([
  ['an unpaid bill', 'asha', ['Total amount due', '₹ 12,500.50', 'Download PDF']],
  ['an overdue bill', 'nikhil', [/^Overdue since/]],
  ['a partly paid bill', 'zoya', ['Remaining amount due', '₹ 30,500.00']],
  ['a bill with a settlement', 'usha', ['Settlement amount left', '₹ 21,600.00']],
  ['a paid bill', 'sunita', ['Bill paid']],
  ['a note about the bill', 'harish', [/^Note:/]],
  ['when the first bill will come', 'aditya', ['You’ll get your first bill on your next bill date.']],
  ['that there is no bill without spends', 'pooja', ['You spent nothing last month, so you have no bill.']],
  ['that add-on cards have no separate bill', 'neel', [/^Add-on cards have no separate bill/]],
])('the statement page shows %s', async (_, name, texts) => {
  await signInAs(name);
  renderScreen(QuorvelStatement, undefined, others);
  // Amounts can be found by their accessibility label and other texts by their content, so both
  // are tried. The `queryAll` functions accept several matches, where `queryBy` would throw.
  for (const text of texts)
    await waitFor(() =>
      expect(screen.queryAllByText(text).length + screen.queryAllByLabelText(text).length).toBeGreaterThan(0),
    );
  // Checked last, when the page has loaded. Before that, the text would be missing in any case.
  expect(screen.queryByText('Old Quorvel Statement')).toBeNull();
});

test.each([
  ['Due today', 0],
  ['Due tomorrow', 1],
])('the statement page shows when the bill must be paid: "%s"', async (text, days) => {
  const { bill } = await signInAs('asha');
  // Changes the customer's record before the page is rendered, so that the page's request already
  // returns the new due date.
  bill.dueDate = daysFromNow(days);
  renderScreen(QuorvelStatement, undefined, others);
  await screen.findByText(text);
});

test('the statement page tells customers without a card that they have no card bill', async () => {
  await signInAs('priya');
  GLOBAL_DATA.skipToUpi = 'APPROVED';
  renderScreen(QuorvelStatement, undefined, others);
  await screen.findByText('You have no card bill.');
});

test.each([
  [400, 'Error Occurred'],
  [500, 'Service Unavailable'],
  [0, 'Error in Service'],
])('if a statement can’t be loaded (status %s), the customer can try again', async (status, text) => {
  await signInAs('asha');
  // Status 0 stands for a request without a response, which is why it leads to the general text.
  // Only one answer is queued, so the request after "Retry" succeeds and the bill appears.
  mockNextResponse({ key: 'customerBillSummary', status });
  renderScreen(QuorvelStatement, undefined, others);
  await screen.findByText('We couldn’t load your statement.');
  expect(show).toHaveBeenCalledWith(text, 'long');
  await press('Retry');
  await screen.findByText('Total amount due');
});

test('the statement page shows a payment that was made elsewhere while an earlier request was still running', async () => {
  const person = await signInAs('asha');
  await lastBill.fetch();
  // Keeps the bill as it was before the payment. It serves as the outdated answer of the slow
  // request below.
  const unpaid = { billedSummary: lastBill.getData()?.billedSummary };
  mockNextResponse({ key: 'customerBillSummary', status: 200, body: unpaid, delayMs: 50 });
  // Deliberately not awaited: the request has to be still running when the payment is booked. Its
  // answer arrives after 50 ms and still says that the bill is unpaid, so the test fails if the
  // page keeps that answer.
  billSummary.fetchIfNeeded();
  // Pays the full 12,500.50 of this customer's bill, which is why "Bill paid" is expected and not
  // a remaining amount.
  book(person, billPayment(12500.5));
  renderScreen(QuorvelStatement, undefined, others);
  await screen.findByText('Bill paid');
  // The home tab shows the payment, too.
  await waitFor(() => expect(lastBill.getData()?.billedSummary?.statementState).toBe('FULLY_PAID'));
});

test('the rows below the bill appear after the bill, and stay visible during a retry', async () => {
  await signInAs('asha');
  // Another page has already tried to load the bill.
  mockNextResponse({ key: 'customerBillSummary', status: 500, times: 2 });
  // Uses up the first of the two failures. The second one is left for the request that the page
  // sends itself, and the retry then gets the real bill.
  await billSummary.fetchIfNeeded();
  renderScreen(QuorvelStatement, undefined, others);
  const autoPay = { name: /^Auto-Pay/ };
  // The failure from before doesn't count as a result for this page: while its own request is
  // running, the rows stay hidden.
  expect(screen.queryByRole('button', autoPay)).toBeNull();

  await screen.findByRole('button', autoPay);
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  // This check and the next one run right after the tap, without waiting, so they see the page
  // during the retry. `getByRole` throws if the button is missing and needs no `expect`.
  expect(screen.queryByText('We couldn’t load your statement.')).toBeNull();
  screen.getByRole('button', autoPay);
  await screen.findByText('Total amount due');
});

/**
 * Builds an answer with one bank entry. Without a status, `status && { status }` is undefined, so
 * `mandate()` describes an entry that has no repayment mandate although the bank is active.
 */
const mandate = (status?: string, autopayBankActive = true) => ({
  MANDATE_ENACH_STATUS: [{ autopayBankActive, cardholderRepaymentMandate: status && { status } }],
});
// Each row has the expected label, the case, the backend's answer and the page that a tap opens.
// Null means that the tap opens no page and shows a toast. An inactive bank outweighs the status:
// `mandate('ACTIVE', false)` still leads to "Set up Auto-Pay". An unknown status such as RENEWED
// gets a neutral label and opens the details.
test.each([
  ['Set up Auto-Pay', 'the customer has no mandate', { MANDATE_ENACH_STATUS: [] }, 'AutoPay'],
  ['Set up Auto-Pay', 'the mandate has no status', mandate(), 'AutoPay'],
  ['Set up Auto-Pay', 'the bank hasn’t activated Auto-Pay', mandate('ACTIVE', false), 'AutoPay'],
  ['Active', 'the mandate is active', mandate('ACTIVE'), 'AutoPayDetails'],
  ['Re-activate', 'the mandate has expired', mandate('EXPIRED'), 'AutoPayDetails'],
  ['Renew', 'the mandate expires soon', mandate('EXPIRING'), 'AutoPayDetails'],
  ['Failed', 'the mandate couldn’t be created', mandate('FAILURE'), 'AutoPayStatus'],
  ['Inactive', 'the mandate is inactive', mandate('INACTIVE'), null],
  ['Automatic bill payment', 'the status of the mandate is unknown', mandate('RENEWED'), 'AutoPayDetails'],
])('the Auto-Pay tile on the statement page shows "%s" if %s', async (label, _, body, page) => {
  await signInAs('asha');
  mockNextResponse({ key: 'autoPayStatus', status: 200, body });
  renderScreen(QuorvelStatement, undefined, others);
  // Waits for the label first, so that the tap hits the tile in the state under test.
  await screen.findByText(label);
  await press(/^Auto-Pay/);
  if (page) await screen.findByText(page);
  else expect(show).toHaveBeenCalledWith('Something went wrong. Please try again later!', 'long');
});

/**
 * The download request is expected to send `monthValue` 1 as the text "01" and the year as "2025".
 * The day isn't part of the query.
 */
const january = { year: 2025, monthValue: 1, dayOfMonth: 15 };
const PDF = 'https://files.example.com/a.pdf';
// The last column is the expected toast, or null if the PDF should open. A message from the
// backend wins over a URL in the same answer, and a `javascript:` URL is treated like a missing
// one. Unlike the bill request, the download also shows a toast for the status 404.
test.each([
  ['its URL', { body: { fileUrl: PDF } }, null],
  ['a message', { body: { displayMessage: 'Not ready yet', fileUrl: PDF } }, 'Not ready yet'],
  ['no URL', { body: {} }, 'Unable to download the statement'],
  ['an unsafe URL', { body: { fileUrl: 'javascript:alert(1)' } }, 'Unable to download the statement'],
  ['a list', { body: [] }, 'Error in Service'],
  ['the status 500', { status: 500 }, 'Service Unavailable'],
  ['the status 404', { status: 404 }, 'Please try after some time'],
  ['no response', { status: 0 }, 'Error in Service'],
])(
  'if the backend returns %s for a statement, "Download PDF" opens the PDF or shows the reason for the failure',
  async (_, answer, told) => {
    await signInAs('asha');
    renderScreen(PreviousStatement, { statement: { billDate: january } }, others);
    // `answer` is spread last, so its own status replaces the 200, as in the row with the status
    // 500. Rows with only a body keep 200.
    mockNextResponse({ key: 'downloadBillStatement', status: 200, ...answer });
    await press('Download PDF');
    // Adds up both mocks, because the test doesn't wait for a particular one. The sum must be 1: a
    // toast together with an opened PDF would make 2.
    await waitFor(() => expect(show.mock.calls.length + open.mock.calls.length).toBe(1));
    if (told) expect(show).toHaveBeenCalledWith(told, 'long');
    else expect(open).toHaveBeenCalledWith(PDF);
    expect(requests('downloadBillStatement')[0].query).toEqual({ month: '01', year: '2025' });
  },
);

test('the customer can still see the transactions of their previous card', async () => {
  await signInAs('manju');
  renderScreen(OldBankStatements, undefined, others);
  await screen.findByText('No transactions found');
  // Matches the month buttons, such as "Jan 2025", and skips the first one. That month is already
  // open and has no transactions, as the text above shows.
  const [, second] = screen.getAllByRole('button', { name: /^[A-Z][a-z]{2} \d{4}$/ });
  await act(async () => fireEvent.press(second));
  await screen.findByText('Western Ghats Outdoors');
  await press('Show Previous Statements');
  await screen.findByLabelText('₹ 6,150.00');

  // The app sends no more requests, because both months and the statements are already loaded.
  await act(async () => fireEvent.press(second));
  // The second tap on the same month closes it. The third opens it again from the loaded data, so
  // the count stays at two requests, one for each month.
  expect(screen.queryByText('Western Ghats Outdoors')).toBeNull();
  await act(async () => fireEvent.press(second));
  await screen.findByText('Western Ghats Outdoors');
  expect(requests('transactions_v2')).toHaveLength(2);

  const headers = { 'product-code': 'QVO', 'tenant-id': '4', 'source-tenant-id': '4' };
  // Requests about the previous card must carry the product and tenant of that card. Index 1 is
  // the second bill request of this test, the one for the previous statements.
  for (const request of [...requests('transactions_v2'), requests('customerBillSummary')[1]])
    expect(request.headers).toMatchObject(headers);
  // The cache lives outside the components, so it would survive the end of the session. It must be
  // emptied, or the next customer on this device could see these statements.
  act(endSession);
  expect(MigrationCache).toEqual({ statements: null, transactions: {} });
});

test('if the transactions of the customer’s previous card can’t be loaded, the page about this card shows an error', async () => {
  await signInAs('manju');
  // Queued before rendering, because the page requests the transactions of the first month without
  // a tap.
  mockNextResponse({ key: 'transactions_v2', status: 500 });
  renderScreen(OldBankStatements, undefined, others);
  await screen.findByText('We couldn’t load the transactions of this month.');
});

test('the customer can download a PDF statement of their previous card', async () => {
  await signInAs('manju');
  // These details make the page ask for the statement of the previous card instead of the current
  // one. The file name in the expected URL shows which card the backend was asked for.
  const productDetails = { product: 'QVO', tenantId: '4' };
  renderScreen(PreviousStatement, { statement: { billDate: january, tad: 10 }, productDetails }, others);
  await press('Download PDF');
  await waitFor(() => expect(open).toHaveBeenCalledWith(expect.stringContaining('old-statement-2025-01')));
});

test('the page with the previous card’s statements is empty if the customer has never had another card', async () => {
  await signInAs('asha');
  renderScreen(OldBankStatements, undefined, others);
  await screen.findByText('No details found');
});

test('the billing details page shows the bill, whether it was opened from the statement page or from the home tab', async () => {
  await signInAs('asha');
  const fromStatement = await billSummary.fetch();
  // The amount is a text here, while another test passes a number. The page must handle both, and
  // shows "500" as ₹ 500.00.
  const payment = { transactionToken: 't1', state: 'pending', provider: 'JUSPAY', amount: '500' };
  const fromHome = { currentOutstanding: { coTotal: 13000, repayments: [payment] } };
  renderScreen(BillingDetails, { billSummary: fromHome }, others);
  await screen.findByLabelText('₹ 13,000.00');
  await press(/Payment of ₹ 500.00/);
  await screen.findByText('RePaymentDetails');

  renderScreen(BillingDetails, { billSummary: fromStatement }, others);
  await screen.findByText('Previous Statement');
  // The amount may appear in several places on the page, and `findByLabelText` would throw if
  // there was more than one match.
  await screen.findAllByLabelText('₹ 12,500.50');
});

test('if the customer has paid too much, the statement page and the billing details show "Your credit balance"', async () => {
  await signInAs('asha');
  // A negative total means that the customer has paid too much. Both pages show the amount without
  // the minus sign: -7499.5 becomes ₹ 7,499.50 under its own heading.
  const body = { currentOutstanding: { coTotal: -7499.5 } };
  mockNextResponse({ key: 'customerBillSummary', status: 200, body });
  renderScreen(QuorvelStatement, undefined, others);
  await screen.findByText('Your credit balance');
  screen.getByLabelText('₹ 7,499.50');
  renderScreen(BillingDetails, { billSummary: body }, others);
  await screen.findByText('Your credit balance');
  screen.getByLabelText('₹ 7,499.50');
});

test('the billing details show how much of a debt settlement the customer still has to pay', async () => {
  await signInAs('usha');
  renderScreen(BillingDetails, { billSummary: await billSummary.fetch() }, others);
  await screen.findByText('Settlement amount left');
  screen.getByLabelText('₹ 21,600.00');
  // The settlement amount replaces the usual remaining amount, so that the page doesn't name two
  // different sums to pay.
  expect(screen.queryByText('Remaining amount due')).toBeNull();
});

test('the billing details are updated after the customer has paid the bill', async () => {
  await signInAs('asha');
  const before = await billSummary.fetch();
  // Marks the loaded bill as outdated, so that the page requests a new one although it is opened
  // with `before`. The new total fits the payment: 12,500.50 - 500 = 12,000.50.
  invalidateBill();
  const payment = { transactionToken: 't1', state: 'success', provider: 'JUSPAY', amount: 500 };
  const body = { currentOutstanding: { coTotal: 12000.5, repayments: [payment] } };
  mockNextResponse({ key: 'customerBillSummary', status: 200, body });
  renderScreen(BillingDetails, { billSummary: before }, others);
  await screen.findByText('Received');
  screen.getByLabelText('₹ 12,000.50');

  // The customer makes another payment while the page is open.
  mockNextResponse({
    key: 'customerBillSummary',
    status: 200,
    body: { currentOutstanding: { coTotal: 11000 } },
  });
  // Returns the promise of the request to `act`, which waits for it. The open page must then show
  // the new total without being rendered again by the test.
  await act(async () => refetchBill());
  await screen.findByLabelText('₹ 11,000.00');
});

// Invalid fields and invalid list entries are treated differently. A previous statement with a
// wrong `tad` and an incomplete `endDate` stays in the list with both undefined, while the entry 7
// is dropped. Of the repayments, even the empty object is dropped, so the list ends up empty.
test('if a bill contains invalid values, `billSummaryOf` returns the bill without these values', () => {
  const summary = billSummaryOf({
    billedSummary: { statementState: 'FULLY_PAID' },
    previousStatements: [{ tad: 'much', endDate: { year: 2024 } }, 7],
    currentOutstanding: { coTotal: 'x', repayments: [{}, null] },
    notes: ['A', 3],
  });
  expect(summary).toMatchObject({
    previousStatements: [{ tad: undefined, endDate: undefined }],
    currentOutstanding: { coTotal: undefined, repayments: [] },
    notes: ['A'],
  });
  // An object without any part of a bill is refused instead of being read as an empty bill. The
  // arrow function is needed so that `expect` can catch the error.
  expect(() => billSummaryOf({})).toThrow();
});
