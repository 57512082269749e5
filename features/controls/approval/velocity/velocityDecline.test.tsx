/*
 * Renders the two pages about a declined purchase, presses their buttons as the customer would and
 * checks the texts, toasts and requests that follow. Each page test first puts a purchase into the
 * shared `SELECTED_TRANSACTION_DATA`, as the pages read it from there, and then opens a page.
 * Backend answers are replaced one at a time where a test needs a failure, a delay or another
 * purchase.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../../sandbox/testing';
import { SELECTED_TRANSACTION_DATA } from '../../../../shared/notifications/SELECTED_TRANSACTION_DATA';
import { renderScreen } from '../../../../ui/testing/renderScreen';
import ApproveFailedTransaction from './ApproveFailedTransaction';
import { initiatedOn } from './TransactionDetails';
import VelocityDeclineTransaction from './VelocityDeclineTransaction';

/**
 * Screens that the pages can lead to. The tests wait for such a name as text to tell that it was
 * opened.
 */
const others = ['DashBoardHome', 'ApproveFailedTransaction'];
const say = jest.spyOn(toast, 'show');
beforeEach(async () => {
  // Without this, a toast from an earlier test could satisfy a later check.
  say.mockClear();
  await signInAs('asha');
});

/**
 * Changes the shared object in place, because the pages read that same object. The default number
 * contains "/" so that the request has to encode it.
 */
const handOver = (transactionId: string, rrn: unknown = 'r/9') =>
  Object.assign(SELECTED_TRANSACTION_DATA, { transactionId, data: { rrn } });
/**
 * The purchase is handed over before rendering, because `useNamedTransaction` reads it during the
 * first render. Leaving out `rrn` gives the default "r/9", but "" is kept.
 */
function open(Page: typeof ApproveFailedTransaction, transactionId = 't&1', rrn?: unknown) {
  handOver(transactionId, rrn);
  return renderScreen(Page, undefined, others);
}
const see = (text: string) => waitFor(() => expect(screen.getByText(text)).toBeOnTheScreen());

test.each([
  ['Yes, it was me', true, 'Thank you for confirming'],
  ['No, it wasn’t me', false, 'We have stopped this purchase'],
])(
  'pressing "%s" on the page of a declined purchase sends the answer %s to the backend',
  async (button, customerResponse, title) => {
    open(ApproveFailedTransaction);
    await see('Annapurna Stores');
    // Both values contain a character with a meaning in URLs. Unencoded, "t&1" would be split at
    // the "&".
    expect(requests('velocity_transaction')[0].query).toEqual({ transactionToken: 't&1', rrn: 'r/9' });
    fireEvent.press(screen.getByText(button));
    await see(title);
    // Compares the whole list, so a second request would fail the test too.
    expect(requests('velocity_decline').map(({ body }) => body)).toEqual([
      {
        customerNumber: 'ch-1',
        mccCode: '5411',
        merchantName: 'Annapurna Stores',
        originalAmount: '499.00',
        merchantId: 'm-1',
        customerResponse,
      },
    ]);
    fireEvent.press(screen.getByText('Got it'));
    await see('DashBoardHome');
    // Leaving the page clears the shared purchase.
    expect(SELECTED_TRANSACTION_DATA.transactionId).toBeNull();
  },
);

test('after the customer has confirmed a purchase as theirs, the thank-you message stays visible even if another request fails', async () => {
  // The delay lets the answer arrive before the status check fails.
  mockNextResponse({ key: 'velocity_status', status: 500, delayMs: 1000 });
  open(ApproveFailedTransaction);
  await see('Did you make this purchase?');
  fireEvent.press(screen.getByText('Yes, it was me'));
  await see('Thank you for confirming');
  // Waits just longer than the delay of 1000 ms, so the failure has arrived when the title is
  // checked again.
  await act(() => new Promise((resolve) => setTimeout(resolve, 1050)));
  expect(screen.getByText('Thank you for confirming')).toBeOnTheScreen();
});

test('the page of a declined purchase shows another declined purchase only after the customer has tapped the notification about it', async () => {
  const { navigation } = open(ApproveFailedTransaction, 'first');
  await see('Did you make this purchase?');
  const result = { mcc: '1', amount: '20.00', merchantId: 'm-2', merchantName: 'Second Shop' };
  // Changes only the shared data. The page keeps the first purchase because its navigation
  // parameters are still the same.
  act(() => void handOver('second'));
  expect(screen.getByText('Annapurna Stores')).toBeOnTheScreen();

  // Sending the answer for the first purchase fails when the page already shows the second purchase.
  mockNextResponse({ key: 'velocity_decline', status: 500, delayMs: 50 });
  // This body has no `transactionResponse`, so no status check follows for the second purchase.
  mockNextResponse({ key: 'velocity_transaction', status: 200, body: { result } });
  fireEvent.press(screen.getByText('No, it wasn’t me'));
  // New parameters make `useNamedTransaction` read the shared data again. The new id is the key of
  // `Question`, so the component starts afresh.
  act(() =>
    navigation.navigate<'QuorvelControls'>('StatusScreen' as 'QuorvelControls', { calledFrom: 'PN' }),
  );
  await see('Second Shop');
  await waitFor(() => expect(say).toHaveBeenCalledWith('Error occurred', 'long'));
  // The late failure shows its toast but must not open the home tab, because the component that
  // sent the answer is gone.
  expect(screen.getByText('Second Shop')).toBeOnTheScreen();
  expect(requests('velocity_decline').map(({ body }) => body)).toMatchObject([{ merchantId: 'm-1' }]);
});

// The second case answers with status 200, but an empty `result` counts as no purchase. In the
// third, the details load and only the check after them fails.
test.each([
  ['details', { key: 'velocity_transaction', status: 404 }, 'Transaction not found.'],
  ['details', { key: 'velocity_transaction', status: 200, body: { result: {} } }, 'Error occurred.'],
  ['status', { key: 'velocity_status', status: 500 }, 'Error occurred.'],
])(
  'if the %s of a declined purchase can’t be loaded, the page shows an error and opens the home tab',
  async (_, answer, text) => {
    mockNextResponse(answer);
    open(ApproveFailedTransaction);
    await see('DashBoardHome');
    expect(say).toHaveBeenCalledWith(text, 'long');
  },
);

test('if a notification about a declined purchase contains no reference number, the home tab opens instead of the purchase', async () => {
  open(ApproveFailedTransaction, 't1', '');
  await see('DashBoardHome');
  // The page gives up before it sends anything.
  expect(requests('velocity_transaction')).toEqual([]);
});

// The purchase "old-1" has to be older than 15 minutes and "t-new" more recent, as only the age
// decides here.
test.each([
  ['old-1', 'Sorry!\nYour Feedback Time has Expired'],
  ['t-new', 'ApproveFailedTransaction'],
])(
  'on iOS, tapping the notification about the declined purchase "%s" opens "%s"',
  async (transactionId, text) => {
    open(VelocityDeclineTransaction, transactionId);
    await see(text);
  },
);

// The answered ids are kept outside the components, so the second page knows of an answer given on
// the first. Without that answer, "t-new" would lead to the question, as in the test above.
test('on iOS, a second tap on the notification about a declined purchase doesn’t repeat the question that the customer has answered', async () => {
  open(ApproveFailedTransaction, 't-new');
  fireEvent.press(await screen.findByText('Yes, it was me'));
  await see('Thank you for confirming');
  open(VelocityDeclineTransaction, 't-new');
  await see('We’ve already received your\nfeedback on this transaction.');
});

test('the time of a declined purchase is shown in the phone’s time zone', () => {
  // The time is built from local parts, so the expected text is the same in every time zone.
  // Months count from 0: 2 is March.
  expect(initiatedOn(String(new Date(2025, 2, 7, 16, 5).getTime()))).toBe('Initiated on 07 Mar, 4:05 pm');
  expect(initiatedOn(String(new Date(2025, 11, 17, 0, 30).getTime()))).toBe('Initiated on 17 Dec, 12:30 am');
  expect([initiatedOn(''), initiatedOn()]).toEqual(['', '']);
});
