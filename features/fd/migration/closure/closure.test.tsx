/*
 * Runs the closure page of the old card against the sandbox backend and checks both what the
 * customer sees and which requests were sent. A test signs a person in, renders the page and acts
 * on it, while changes to the person's records stand for events outside the app. Answers from
 * `mockNextResponse` have to be queued before the action that sends the request. Time is faked, so
 * the countdown and pending payments progress through `countDown`.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { useSessionExpiry } from '../../../../core/session/sessionExpiry';
import { os } from '../../../../platform/os';
import { toast } from '../../../../platform/toast';
import { bankAccountsOf } from '../../../../sandbox/answers/bankAccounts';
import { billPayments } from '../../../../sandbox/answers/billPage';
import { daysFromNow } from '../../../../sandbox/records/dates';
import { billPayment, book } from '../../../../sandbox/records/ledger';
import { billMandate } from '../../../../sandbox/records/mandate';
import type { Person } from '../../../../sandbox/records/person';
import { mockNextResponse, personNamed, phone, requests, signInAs } from '../../../../sandbox/testing';
import { ModalLayer } from '../../../../ui/sheets/ModalLayer';
import { renderScreen } from '../../../../ui/testing/renderScreen';
import OutstandingStatusBeforeMigration from './OutstandingStatusBeforeMigration';

beforeEach(() => {
  // These three stay real so that asynchronous work scheduled through them can finish while the
  // fake clock stands still.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  // Keeps toasts off the platform while recording their texts for the assertions.
  jest.spyOn(toast, 'show').mockImplementation(() => {});
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * Signs in and opens the page in the stage in which the card can be closed. The empty `tasks`
 * matter: with the tasks from the sandbox record, the page shows "Being processed" and no
 * "Proceed", as the last test expects. The last argument names the other pages that a test can
 * open.
 */
async function openClosure(name = 'rustom') {
  const person = await signInAs(name);
  Object.assign(person.move ?? {}, { stage: 'CLOSING', tasks: [] });
  return renderScreen(OutstandingStatusBeforeMigration, undefined, ['BankAccount', 'VynBot']);
}
const proceed = () => screen.getByRole('button', { name: 'Proceed' });
/**
 * Waits for the radio button, because the accounts are loaded after the page is rendered.
 */
const chooseAccount = async () => fireEvent.press(await screen.findByRole('radio', { name: /HDFC/ }));
/** Advances the time in small steps, because the timer for each second only starts after a render. */
async function countDown(ms: number): Promise<void> {
  // `countDown(3500)` takes seven steps of 500 ms. A time between two steps is rounded up, so 1200
  // would advance by 1500.
  for (let passed = 0; passed < ms; passed += 500) await act(() => jest.advanceTimersByTimeAsync(500));
}
/**
 * Reads the sandbox record instead of the screen, so it tells whether the block has reached the
 * backend.
 */
const isBlocked = () => personNamed('rustom').move?.stage === 'BLOCKED';

test('when a customer moves to a new credit card, they have three seconds to cancel before the old card is blocked', async () => {
  await openClosure();
  await screen.findByText('₹ 36,634.23');
  expect(proceed()).toBeDisabled();
  await chooseAccount();
  fireEvent.press(proceed());
  await screen.findByText(/^Proceeding to the next step/);
  // The refund account has to be stored before the countdown starts, since `proceed` opens the
  // dialog only after `payBackTo` has succeeded.
  expect(requests('updateBankAccount')[0].body).toMatchObject({
    bankUid: 'ba-1',
    featureUpdateList: [{ featureUid: 'ECRA', enabled: true }],
  });
  expect(isBlocked()).toBe(false);
  await countDown(3500);
  await screen.findByText('Your old card is blocked');
  // Waits well past the end of the countdown to show that it doesn't send a second block request.
  await countDown(10_000);
  expect(requests('blockCard')).toHaveLength(1);
});

// Each case interrupts the countdown in its own way. Cases that also undo the interruption check
// that the countdown doesn't resume once the page is visible again.
test.each([
  [
    'another page opens',
    async ({ navigation }: Awaited<ReturnType<typeof openClosure>>) => {
      // Opening a page takes the focus away, and the cleanup in `useMigration` then closes the
      // dialog.
      act(() => navigation.push('VynBot'));
      await countDown(5000);
      act(() => navigation.goBack());
    },
  ],
  [
    'another app opens',
    async () => {
      // `useMigration` stops the countdown on an app state other than "active".
      await act(() => phone.send('appState', 'background'));
      await countDown(5000);
      await act(() => phone.send('appState', 'active'));
    },
  ],
  [
    'the customer presses the back button',
    async () => {
      // Sets a product first, because a null afterwards then proves that the back button has reset
      // it.
      GLOBAL_DATA.product = 'QV';
      fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
      expect(GLOBAL_DATA.product).toBeNull();
    },
  ],
  [
    'the session expires',
    async () => {
      act(() => useSessionExpiry.setState({ isExpired: true }));
      await countDown(1000);
      act(() => useSessionExpiry.setState({ isExpired: false }));
    },
  ],
  [
    'a purchase needs approval',
    async () => {
      // Renders a second tree with a layer over the page, then removes it after a second.
      const { unmount } = render(<ModalLayer isVisible covers="everyPage" />);
      await countDown(1000);
      unmount();
    },
  ],
])(
  'during a migration to a new card, the old card isn’t blocked if %s before the countdown has ended',
  async (_, leave) => {
    const page = await openClosure();
    await chooseAccount();
    fireEvent.press(proceed());
    await screen.findByText(/^Proceeding to the next step/);
    // After two of the three seconds the countdown is still running, so `leave` interrupts it. The
    // five seconds after that exceed the remaining one, so a countdown that had continued would
    // have sent its request.
    await countDown(2000);
    await leave(page);
    await countDown(5000);
    expect(requests('blockCard')).toEqual([]);
  },
);

test('a customer who switches to a new card can stop the countdown before their old card is blocked', async () => {
  os.name = 'ios';
  await openClosure();
  await chooseAccount();
  fireEvent.press(proceed());
  await screen.findByText(/^Proceeding to the next step/);
  await countDown(1000);
  // Ends a touch on the backdrop, which closes the dialog like a tap outside it. "Proceed" is
  // enabled afterwards because the chosen account is kept.
  fireEvent(screen.getByTestId('backdrop'), 'responderRelease');
  await countDown(5000);
  expect(requests('blockCard')).toEqual([]);
  expect(proceed()).toBeEnabled();
});

test('a card with a fixed deposit isn’t closed if the backend refuses the bank account that should receive the deposit', async () => {
  await openClosure();
  bankAccountsOf(personNamed('rustom'))[0].bankFeaturesTag = [];
  await chooseAccount();
  // The refusal makes `proceed` return before it opens the dialog, so no countdown can start.
  mockNextResponse({ key: 'updateBankAccount', status: 400 });
  fireEvent.press(proceed());
  await waitFor(() => expect(toast.show).toHaveBeenCalledWith('Please try after some time', 'long'));
  await countDown(5000);
  expect(requests('blockCard')).toEqual([]);
});

test('if the list of bank accounts for an FD refund can’t be loaded, the customer can try again', async () => {
  // Queued before the page opens, because the list is fetched as soon as the page gets the focus.
  // The failure applies to one request, so the retry succeeds.
  mockNextResponse({ key: 'fdRefundBankList', status: 500 });
  await openClosure();
  fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  await chooseAccount();
  expect(proceed()).toBeEnabled();
});

test('after the customer has opened the page to add a bank account, they must choose where the FD refund goes', async () => {
  const { navigation } = await openClosure();
  await chooseAccount();
  // A visit to an unrelated page keeps the choice. "Proceed" is enabled again once the balance,
  // which is refetched on return, has arrived.
  act(() => navigation.push('VynBot'));
  act(() => navigation.goBack());
  await waitFor(() => expect(proceed()).toBeEnabled());
  fireEvent.press(screen.getByRole('button', { name: 'Add Bank Account' }));
  const [account] = bankAccountsOf(personNamed('rustom'));
  // Adds the account to the sandbox while the page is in the background. Going back refetches the
  // list, which then contains `ba-9`.
  bankAccountsOf(personNamed('rustom')).push({ ...account, uid: 'ba-9', bankName: 'Federal Bank' });
  act(() => navigation.goBack());
  fireEvent.press(await screen.findByRole('radio', { name: /Federal Bank/ }));
  expect(screen.getByRole('radio', { name: /HDFC/ })).not.toBeChecked();
  fireEvent.press(proceed());
  // The array has one element, so this also fails if a request for the first account was sent.
  await waitFor(() => expect(requests('updateBankAccount')).toMatchObject([{ body: { bankUid: 'ba-9' } }]));
});

test('during a card migration, the old card is shown as blocked even if the response to the block request is lost', async () => {
  await openClosure();
  await chooseAccount();
  // The sandbox carries out the block but its response doesn't arrive, so the page has to find out
  // by itself that the card is blocked.
  mockNextResponse({ key: 'blockCard', isLost: true });
  fireEvent.press(proceed());
  await screen.findByText(/^Proceeding to the next step/);
  await countDown(3500);
  await screen.findByText('Your old card is blocked');
  expect(requests('blockCard')).toHaveLength(1);
});

test('to close a card with a fixed deposit, the customer pays only the debt that the deposit doesn’t cover', async () => {
  await openClosure('tehmina');
  // The choice in the payment SDK is set before the press, because the SDK asks for it during the
  // payment.
  phone.sdkChoices = ['Pay'];
  fireEvent.press(await screen.findByText('Pay ₹ 7,750.50'));
  await countDown(5000);
  await screen.findByRole('button', { name: 'Proceed' });
  expect(requests('jusPayProcessPayment')[0].body).toEqual({ platform: 'android', amount: 7750.5 });
});

// Covers both ways in which `duesOf` returns the whole debt. Without `fdAmount`, 0 is subtracted
// and 61,250.50 remains. In the second row the debt is 1250.50 + 100 = 1350.50, and subtracting
// 53,500 gives a negative number, so the debt itself is returned.
test.each([
  ['is unknown', { outstanding: 61_250.5 }, '₹ 61,250.50'],
  ['is large enough', { outstanding: 1250.5, emiOutstanding: 100, fdAmount: 53_500 }, '₹ 1,350.50'],
])(
  'if the old card’s FD %s but the backend requires a payment before the card migration, the customer must pay all dues',
  async (_, owed, sum) => {
    await signInAs('tehmina');
    const body = { eligibleForClosure: true, repaymentRequired: true, ...owed };
    mockNextResponse({ key: 'getBalance', status: 200, body });
    renderScreen(OutstandingStatusBeforeMigration);
    await screen.findByText(`Pay ${sum}`);
  },
);

test('if the customer has just paid the old card’s bill on another phone, the Pay button doesn’t charge them again', async () => {
  await openClosure('tehmina');
  const pay = await screen.findByRole('button', { name: 'Pay ₹ 7,750.50' });
  // Books the payment directly in the sandbox, so the page still shows the old amount when "Pay"
  // is pressed.
  book(personNamed('tehmina'), billPayment(7750.5));
  fireEvent.press(pay);
  await countDown(1000);
  await screen.findByRole('button', { name: 'Proceed' });
  expect(toast.show).toHaveBeenLastCalledWith(
    'Your bill is now lower, so this payment was not made. Please check the new amount.',
    'long',
  );
  expect(requests('jusPayConfirmPayment')).toEqual([]);
});

test('if a payment for the customer’s old card is still pending, the app warns them before they pay again', async () => {
  await openClosure('tehmina');
  phone.sdkChoices = ['Pay, known in 5 seconds'];
  const pay = await screen.findByRole('button', { name: 'Pay ₹ 7,750.50' });
  fireEvent.press(pay);
  // After two of the five seconds the result is still unknown, so the second press has to bring up
  // the warning.
  await countDown(2000);
  await screen.findByText('Your payment of ₹ 7,750.50');
  fireEvent.press(pay);
  fireEvent.press(await screen.findByRole('button', { name: 'Wait' }));
  // Passes the moment at which the first payment becomes known, after which the page moves on to
  // "Proceed".
  await countDown(9000);
  await screen.findByRole('button', { name: 'Proceed' });
  expect(toast.show).toHaveBeenLastCalledWith(
    expect.stringMatching(/^Your bill payment of ₹ 7,750.50/),
    'long',
  );
  expect(requests('jusPayProcessPayment')).toHaveLength(1);
});

test.each<[string, string, (person: Person) => void]>([
  [
    'a payment from another phone',
    'Your bill payment of ₹ 7,750.50',
    (person) => {
      // The result stays unknown for a minute, far longer than the four seconds that the test
      // counts down.
      const end = { status: 'charged', state: 'success', knownAt: Date.now() + 60_000 } as const;
      billPayments(person).set('t-other', { txnId: 't-other', amount: 7750.5, bill: person.bill, end });
    },
  ],
  [
    'an AutoPay debit',
    'Your Auto-Pay payment of ₹ 7,750.50',
    (person) => {
      const debit = { createdAt: `${daysFromNow(0)}T09:00:00`, amount: 7750.5, status: 'PENDING' };
      person.billMandate = billMandate({ debits: [debit] });
    },
  ],
])(
  'while %s is pending, the customer must confirm before they pay the dues of their old card',
  async (_, name, happens) => {
    await openClosure('tehmina');
    const pay = await screen.findByRole('button', { name: 'Pay ₹ 7,750.50' });
    // Happens after the page has loaded, so the pending payment has to be discovered when "Pay" is
    // pressed.
    happens(personNamed('tehmina'));
    fireEvent.press(pay);
    await countDown(2000);
    await screen.findByText(name);
    fireEvent.press(await screen.findByRole('button', { name: 'Wait' }));
    await countDown(2000);
    expect(requests('jusPayProcessPayment')).toEqual([]);
  },
);

test('the customer can’t close their old card while a shop still has to collect a payment from the card', async () => {
  await signInAs('rustom');
  // The first load fails with this answer. The first retry reaches the sandbox, which still fails
  // until the stage is `CLOSING`, and the second retry succeeds.
  mockNextResponse({ key: 'getBalance', status: 401 });
  const { pressBack } = renderScreen(OutstandingStatusBeforeMigration);
  fireEvent.press(await screen.findByText('Retry'));
  await screen.findByText('Oh no!');
  // Unlike `openClosure`, this keeps the person's tasks, which is why the page lists them instead
  // of offering "Proceed".
  Object.assign(personNamed('rustom').move ?? {}, { stage: 'CLOSING' });
  fireEvent.press(screen.getByText('Retry'));
  await screen.findByText('Being processed');
  expect(screen.queryByRole('button', { name: 'Proceed' })).toBeNull();
  GLOBAL_DATA.product = 'QV';
  expect(pressBack()).toBe(true);
  expect(GLOBAL_DATA).toMatchObject({ product: null, tenantId: null, bankCode: null });
});
