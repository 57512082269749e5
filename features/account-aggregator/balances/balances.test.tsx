/*
 * Checks the pages for linked accounts against the sandbox backend: waiting after consent, the
 * list with its total, and the transactions of one account. Tests sign in a sandbox customer,
 * queue special responses with `mockNextResponse` where needed, render one page and check what is
 * shown. Some also inspect the recorded requests, to prove when data is reused and when it is
 * fetched again. A response must be queued before the action that triggers its request.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { toast } from '../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { trackStatus } from '../../../shared/account-aggregator/trackStatus';
import { renderScreen } from '../../../ui/testing/renderScreen';
import AccountList from './AccountList';
import AccountsLoader from './AccountsLoader';
import TrackedAccountDetails from './TrackedAccountDetails';
import { accountsBalances, totalBalanceOf, transactionsOf } from './trackedAccounts';

const others = ['Analysis', 'AccountList', 'AccountDetails', 'AccountAggregator'];
/**
 * `returnScreen` differs from the default `HomeScreen`, so the tests can tell whether the
 * parameter was respected.
 */
const afterConsent = { btnType: 'AFTER_CONSENT', returnScreen: 'Analysis' };

describe('balances of shared accounts', () => {
  // The spy sits on one instance while `AccountsLoader` creates its own, so this depends on the
  // constructor handing out a shared object. The empty implementation keeps the list from really
  // opening.
  const navigate = jest.spyOn(new NavigationService(), 'navigate').mockImplementation(() => {});
  // Forgets earlier calls but keeps the empty implementation. Otherwise the `not.toHaveBeenCalled`
  // check would see calls from previous tests.
  beforeEach(() => navigate.mockClear());

  test.each([
    ['ACCOUNTS', false],
    ['PENDING', true],
  ])(
    'after the customer has agreed to share bank accounts, the status %s opens the list of these accounts',
    async (status, showPendingBar) => {
      await signInAs('asha');
      mockNextResponse({ key: 'fiStatus', status: 200, body: { status } });
      renderScreen(AccountsLoader, afterConsent, others);
      await waitFor(() => expect(navigate).toHaveBeenCalledWith('AccountList', { showPendingBar }));
      // The loading page has closed itself, so the page below it is visible again.
      screen.getByText('home');
    },
  );

  // The last column is the page expected afterwards. In the last row there are no parameters, so
  // the page returns before asking for a status and falls back to the default page.
  test.each<[string, object, object | undefined, string]>([
    ['if there are no accounts', { status: 200, body: { status: 'CONSENT' } }, afterConsent, 'Analysis'],
    ['if the status is unknown', { status: 200, body: { status: '??' } }, afterConsent, 'Analysis'],
    ['if there is no response', { status: 0 }, afterConsent, 'Analysis'],
    ['if it was opened without a consent', {}, undefined, 'home'],
  ])(
    'the page that loads the balances of shared accounts returns to the previous page %s',
    async (_, answer, params, page) => {
      await signInAs('asha');
      mockNextResponse({ key: 'fiStatus', ...answer });
      renderScreen(AccountsLoader, params, others);
      await screen.findByText(page);
      expect(navigate).not.toHaveBeenCalled();
    },
  );
});

test('the message that bank account details are being fetched disappears when the accounts appear', async () => {
  await signInAs('manju');
  await trackStatus.ensureData();
  renderScreen(AccountList, { showPendingBar: true }, others);
  await screen.findByText('We are fetching your account details');
  // The delay is longer than the polling interval of 3000 ms, which proves that a slow response is
  // still used. The first round starts after about 3 seconds and gets its status about 3.1 seconds
  // later, so the accounts appear after roughly 6.1 seconds. The timeouts of 9 and 15 seconds
  // leave room for that.
  mockNextResponse({ key: 'fiStatus', status: 200, body: { status: 'ACCOUNTS' }, delayMs: 3100 });
  const account = { fipName: 'Arbor Bank', balance: '1,250.50', linkRefNumber: 'acc-1' };
  mockNextResponse({ key: 'fiAccountBalances', status: 200, body: { accounts: [account] } });
  await screen.findByText('Arbor Bank', {}, { timeout: 9000 });
  expect(screen.queryByText('We are fetching your account details')).toBeNull();
  // With a single account, its card and the total show the same amount, so more than one element
  // matches.
  screen.getAllByLabelText('₹ 1,250.50');
}, 15_000);

test('if the customer’s bank balances can’t be loaded, the customer can press "Retry" to load them', async () => {
  await signInAs('sudha');
  // Only the first request fails. Pressing "Retry" then gets the sandbox's normal answer.
  mockNextResponse({ key: 'fiAccountBalances', status: 500 });
  renderScreen(AccountList, undefined, others);
  fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  await screen.findByText('Total balance');
  const [known, ...rest] = await accountsBalances.ensureData();
  // One unknown balance makes the whole total unknown, because a sum of the rest would look like a
  // complete amount.
  expect(totalBalanceOf([known, { ...known, balance: undefined }])).toBeUndefined();
  // The total must be rounded. Here the first balance is 18250.4, and subtracting 18250.5 in
  // floating point gives about -0.0999999999985 instead of -0.1.
  expect(totalBalanceOf([known, { ...known, balance: -18250.5 }])).toBe(-0.1);
  expect(rest).toHaveLength(11);
});

test('if a bank hasn’t sent an account’s balance, the balance and the total are shown as "–" instead of 0', async () => {
  await signInAs('sudha');
  const accounts = [{ fipName: 'Arbor Bank' }, { fipName: 'Harbour Bank', balance: 20 }];
  mockNextResponse({ key: 'fiAccountBalances', status: 200, body: { accounts } });
  renderScreen(AccountList, undefined, others);
  await screen.findByText('Arbor Bank');
  // One dash belongs to Arbor Bank and the other to the total, although the balance of Harbour
  // Bank is known.
  expect(screen.getAllByLabelText('₹ –')).toHaveLength(2);
  screen.getByLabelText('₹ 20.00');
  expect(screen.queryByLabelText('₹ 0.00')).toBeNull();
});

test('only bank transactions with the type "CREDIT" are shown as incoming money', async () => {
  await signInAs('sudha');
  // Besides the two directions, this covers another type and a missing one. Both must appear
  // without an arrow.
  const transactions = ['CREDIT', 'DEBIT', 'TDS', undefined].map((type) => ({ type, amount: 10 }));
  mockNextResponse({ key: 'fiAccountAndTransactions', status: 200, body: { transactions } });
  const found = await transactionsOf({ consentHandlerId: 'h-1', linkedRef: 'acc-3107' }).ensureData();
  expect(found.map(({ icon }) => icon?.name)).toEqual([
    'arrow-downward',
    'arrow-upward',
    undefined,
    undefined,
  ]);
  // The three transactions after "CREDIT" share one amount colour, so neither an unknown nor a
  // missing type looks like income.
  expect(new Set(found.slice(1).map(({ amountColor }) => amountColor)).size).toBe(1);
});

test('the app refetches the transactions of the customer’s bank account only if the customer presses "Refresh"', async () => {
  await signInAs('sudha');
  const [account, other] = await accountsBalances.ensureData();
  // Opens the page, waits for its transactions and closes it again, like a customer visiting and
  // leaving.
  const see = async () => {
    renderScreen(TrackedAccountDetails, { account }, others);
    await screen.findAllByText('UPI/Blue Lantern Cafe');
    screen.unmount();
  };
  await see();
  await see();
  // Two visits lead to one request, so the second visit used the stored transactions.
  expect(requests('fiAccountAndTransactions').map(({ query }) => query)).toEqual([
    { consentHandlerId: 'h-0', linkedRef: 'acc-3100' },
  ]);
  renderScreen(TrackedAccountDetails, { account: other }, others);
  await screen.findAllByText('NEFT/Salary');
  await act(async () => fireEvent.press(screen.getByLabelText('Refresh')));
  // The other account is requested once on opening and once for "Refresh". The first account isn't
  // requested again.
  expect(requests('fiAccountAndTransactions').map(({ query }) => query.linkedRef)).toEqual([
    'acc-3100',
    'acc-3107',
    'acc-3107',
  ]);

  const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
  // Lets the balances fail while the transactions can still load. One failure is enough for the
  // toast, and the transactions must stay on the page.
  mockNextResponse({ key: 'fiAccountBalances', status: 500 });
  await act(async () => fireEvent.press(screen.getByLabelText('Refresh')));
  await waitFor(() => expect(show).toHaveBeenCalledTimes(1));
  screen.getAllByText('NEFT/Salary');
});
