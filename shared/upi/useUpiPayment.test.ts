/*
 * Takes UPI payments of the sandbox customer asha from a payment link to the status page. `open`
 * begins a payment and loads its form and accounts, and `startPayment(page)` then runs it on the
 * simulated SDK, where `phone.sdkChoices` decides what the customer does. The checks compare the
 * store with the payments in the sandbox, the navigation calls and the messages. Many tests keep
 * the promise of `startPayment` and await it later, so that a second link, a dialog or leaving the
 * page can come in between.
 */
import { waitFor } from '@testing-library/react-native';
import { NavigationService } from '../../core/navigation/NavigationService';
import type { ScreenNavigation } from '../../core/navigation/useNavigation';
import { toast } from '../../platform/toast';
import { upiSdk } from '../../platform/upiSdk';
import { preparedRequest } from '../../sandbox/provider';
import { mockNextResponse, personNamed, phone, requests, signInAs } from '../../sandbox/testing';
import { balances } from '../cardBill/balances';
import { initUpiSdk } from './bridge/initUpiSdk';
import { markPinSet } from './bridge/linkedAccounts';
import { isCoveredByLite } from './payment/accountFor';
import { usePinSetModal } from './pin/usePinSetModal';
import { useUpiPayment } from './useUpiPayment';

const store = () => useUpiPayment.getState();
/**
 * Lists the payments in asha's sandbox record. A payment that was left pending is listed too, so
 * the length counts attempts that reached the bank, not only successful ones.
 */
const ledger = () =>
  personNamed('asha').upi.payments.map(({ payeeName, amount }) => `${payeeName} ${amount}`);

let isInFront = true;
const replace = jest.fn();
/**
 * Calls the real method and only records the calls. It is created once for the whole file, so its
 * calls are cleared before each test.
 */
const push = jest.spyOn(NavigationService.prototype, 'push');
// Mock of the page's navigation, with the methods that a payment uses.
const page = {
  replace,
  navigate: jest.fn(),
  // Reads the variable on each call, so a test can move the page to the back while a payment is
  // running.
  isFocused: () => isInFront,
} as unknown as ScreenNavigation;
/**
 * Shortens calls that opened a status page to texts such as "SUCCESS Fruits". It expects the
 * transaction in the second argument, after the name of the route.
 */
const told = (mock: jest.Mock | jest.SpyInstance) =>
  mock.mock.calls.map(([, { transactionData }]) => `${transactionData.status} ${transactionData.payingTo}`);

beforeEach(async () => {
  // Clears the recorded calls but keeps mock implementations, so a spy from an earlier test can
  // still be in place.
  jest.clearAllMocks();
  isInFront = true;
  await signInAs('asha');
  await initUpiSdk();
});

/**
 * Only stores the link, without loading the form. Tests use it on its own when a second link has
 * to arrive in the middle of a payment.
 */
const begin = (query: string) =>
  store().beginPayment({ paymentData: { paymentType: 'INTENT', intentUrl: `upi://pay?${query}` } });
async function open(query: string): Promise<void> {
  begin(query);
  await store().startProcess();
}
/**
 * In a UPI link, `pa` is the UPI ID of the payee, `pn` the name and `am` the amount.
 */
const fruits = 'pa=fruits@arbor&pn=Fruits&am=350';
const music = 'pa=raga@arbor&pn=Raga&am=400';

test('a UPI payment selects UPI Lite if its balance covers the amount, and a bank account otherwise', async () => {
  await open('pa=ravi@arbor&am=200');
  expect(store().selectedAccount?.account.type).toBe('SAVINGS||LITE');
  expect(store().vpaAccounts.map(({ uiData }) => uiData.isSelected)).toEqual([true, false, false]);

  await open('pa=fruits@arbor');
  const chosen = () => store().selectedAccount?.account.bankName;
  // Traces the automatic choice. 250 fits into UPI Lite and replaces even the account that the
  // customer picked; 2,500 doesn't fit and goes back to a savings account. Changing 2,500 to
  // 2,500.0 leaves the amount the same, so the picked Harbour Bank stays.
  const type = (amount: string) => store().changePaymentInfo({ amount });
  expect(chosen()).toBe('Arbor Bank');
  store().onAccountSelect(store().vpaAccounts[1]);
  expect(chosen()).toBe('Harbour Bank');
  type('250');
  expect(store().selectedAccount?.account.type).toBe('SAVINGS||LITE');
  type('2,500');
  expect(store().selectedAccount?.account.type).toBe('SAVINGS');
  store().onAccountSelect(store().vpaAccounts[1]);
  type('2,500.0');
  expect(chosen()).toBe('Harbour Bank');
});

test('a UPI payment to a person uses a bank account, even if the customer’s primary account is a credit card', async () => {
  const { accounts } = personNamed('asha').upi;
  // The flags are strings, not booleans, in the provider's data.
  for (const account of accounts) account.isPrimary = account.type === 'CREDIT' ? 'true' : 'false';
  await initUpiSdk();
  await open('pa=ravi@arbor');
  // Enters the amount step by step, as a customer types it. The small amounts fit into UPI Lite,
  // and at 2,500 the choice has to fall back to a savings account, not to the primary credit card.
  for (const amount of ['2', '25', '250', '2,500']) store().changePaymentInfo({ amount });
  expect(store().selectedAccount?.account.type).toBe('SAVINGS');
  store().onAccountSelect(store().vpaAccounts[1]);
  // The amount changes but still exceeds UPI Lite, so the account that the customer picked must
  // stay.
  store().changePaymentInfo({ amount: '2,600' });
  expect(store().selectedAccount?.account.bankName).toBe('Harbour Bank');
});

test('a UPI payment doesn’t select UPI Lite if the balance of UPI Lite is unknown', async () => {
  // The body belongs to another kind of request and so has no balance. The balance request itself
  // succeeds, which makes this different from a failed request.
  const withoutBalance = preparedRequest(personNamed('asha'), 'getSessionToken');
  mockNextResponse({ key: 'upiCheckBalance', status: 200, body: { RESPONSE: withoutBalance } });
  await open('pa=ravi@arbor&am=200');
  expect(store().selectedAccount?.account.bankName).toBe('Arbor Bank');
  expect(isCoveredByLite('')).toBe(false);
});

test('if the customer opens two UPI payment links in a row, the payment form shows the payee of the second link', async () => {
  // Delays the check of the first payee, so that its answer arrives after the second link has been
  // loaded. Awaiting `first` at the end makes sure that the late answer was handled before the
  // check.
  mockNextResponse({ key: 'getValidVpa', delayMs: 50 });
  const first = open(fruits);
  await open('pa=ravi@arbor&am=10');
  await first;
  expect(store().paymentInfo).toMatchObject({ upiId: 'ravi@arbor', amount: '10' });
});

test('if the customer presses "Pay" twice, only one UPI payment is made', async () => {
  await open(fruits);
  // Taken before the method is mocked, so that the mock can still pass the request on to the real
  // SDK.
  const { process } = upiSdk;
  // Opens the link again while the SDK's PIN page is open.
  jest.spyOn(upiSdk, 'process').mockImplementationOnce((request) => {
    process(request);
    begin(fruits);
  });
  // Both presses start in the same tick, so the second must be stopped by state that the first
  // sets before it waits for anything.
  await Promise.all([store().startPayment(page), store().startPayment(page)]);
  expect(ledger()).toEqual(['Fruits 350.00']);
  // The new payment page stays open, and the result of the first payment opens above it.
  expect(told(push)).toEqual(['SUCCESS Fruits']);
  expect(replace).not.toHaveBeenCalled();
  // These values belong to the payment of the second link. The end of the first payment must not
  // mark it as over.
  expect(store()).toMatchObject({ isPaying: false, isOver: false, paymentInfo: { amountEditable: true } });

  // After closing the result, the customer is on the payment page that the second link opened.
  await open(fruits);
  const again = store().startPayment(page);
  // The link is the same as that of the successful payment, so the app asks first and says that
  // the payment was already made.
  expect(await question()).toMatchObject({ isMade: true });
  store().question?.answer(false);
  await again;
  expect(ledger()).toHaveLength(1);
});

test.each([
  ['a link opens another payment', () => begin(music)],
  ['the customer leaves the page', () => store().leave()],
])('a UPI payment isn’t made if %s before the payment SDK has received the payment', async (_, happens) => {
  await open(fruits);
  // Creating the spy again returns an existing one, so earlier calls have to be cleared.
  const process = jest.spyOn(upiSdk, 'process').mockClear();
  const say = jest.spyOn(toast, 'show').mockImplementation(() => {});
  mockNextResponse({ key: 'upiSendMoney', delayMs: 50 });
  const paid = store().startPayment(page);
  // The payment request takes 50 ms and the event comes after 10 ms, so the event happens while
  // the request is still being prepared.
  setTimeout(happens, 10);
  await paid;
  expect(process).not.toHaveBeenCalled();
  expect(say.mock.calls).toEqual([['Your payment to Fruits was not made', 'long']]);
  expect(store().isPaying).toBe(false);
});

// A lost connection leads to PENDING and not to FAIL, because the app can't tell whether the bank
// has received the payment.
test.each([
  ['Pay', 'SUCCESS Fruits'],
  ['Let the bank refuse', 'FAIL Fruits'],
  ['Leave it pending', 'PENDING Fruits'],
  ['Lose the connection', 'PENDING Fruits'],
])(
  'if the customer chooses "%s" on the payment SDK’s page, the status page of the UPI payment opens with "%s"',
  async (choice, end) => {
    await open(fruits);
    phone.sdkChoices = [choice];
    await store().startPayment(page);
    expect(told(replace)).toEqual([end]);
  },
);

/** Returns the question of the confirmation dialog when it appears. */
async function question() {
  await waitFor(() => expect(store().question).not.toBeNull());
  return store().question;
}
/**
 * `mam` sets a minimum of 300, which makes the amount editable, and `tr` is the reference of the
 * order. The tests below change only `tr` to imitate a new link for the same purchase.
 */
const lost = 'pa=fruits@arbor&pn=Fruits&am=900&mam=300&tr=T1';
/**
 * Leaves a payment of 900 pending and opens the same link again. Afterwards, `replace` has one
 * call and the ledger one payment, and the later counts build on this.
 */
async function loseOrder(): Promise<void> {
  await open(lost);
  phone.sdkChoices = ['Leave it pending'];
  await store().startPayment(page);
  expect(told(replace)).toEqual(['PENDING Fruits']);
  await open(lost);
}

test('if the app warns that a UPI payment may be a duplicate, the customer can cancel the payment', async () => {
  await loseOrder();
  // Not awaited yet, because the promise settles only after the question has been answered.
  const waits = store().startPayment(page);
  expect(await question()).toMatchObject({ name: '₹ 900 to Fruits', isMade: false });
  store().question?.answer(false);
  await waits;

  // The response code 00 marks the earlier payment as successful, so the question changes from a
  // possible duplicate to a payment that was made.
  personNamed('asha').upi.payments[0].gatewayResponseCode = '00';
  const isDone = store().startPayment(page);
  expect(await question()).toMatchObject({ name: '₹ 900 to Fruits', isMade: true });
  store().question?.answer(false);
  await isDone;
  expect(told(replace)).toHaveLength(1);
  expect(store()).toMatchObject({
    ...{ isPaying: false, isOver: false, question: null },
    paymentInfo: { amount: '900', amountEditable: true },
  });
  expect(ledger()).toHaveLength(1);

  // The shop may send a new link for the payment. After the customer has paid again, there is no further question.
  await open(lost.replace('T1', 'T2'));
  // The reference is new, but payee and amount are the same, so the app still asks. The answer
  // `true` makes the second payment.
  const again = store().startPayment(page);
  (await question())?.answer(true);
  await again;
  await open(lost.replace('T1', 'T3'));
  // Awaited directly: if a question appeared, nobody would answer it and the test would time out.
  await store().startPayment(page);
  expect(ledger()).toHaveLength(3);
});

test.each([
  ['while the confirmation dialog is open', question],
  ['before the confirmation dialog opens', async () => {}],
])(
  'a UPI payment that may be a duplicate isn’t made if the customer leaves the payment page %s',
  async (_, moment) => {
    await loseOrder();
    // Opens a dialog that leaving the page has to close as well.
    store().changeState({ upiCollectModalState: 'CONTENT' });
    const say = jest.spyOn(toast, 'show').mockClear();
    const left = store().startPayment(page);
    // The second row returns at once, so the customer leaves while the app is still looking for
    // the earlier payment.
    await moment();
    store().leave();
    await left;
    expect(store()).toMatchObject({ isPaying: false, question: null, upiCollectModalState: 'DEFAULT' });
    // No message, because the earlier payment may still succeed.
    expect(say).not.toHaveBeenCalled();

    // Leaving must not block later attempts. The question appears again, and `true` adds the
    // second payment to the ledger.
    const again = store().startPayment(page);
    (await question())?.answer(true);
    await again;
    expect(ledger()).toHaveLength(2);
  },
);

test('the warning about a possible duplicate UPI payment disappears when the customer opens a payment link for another payee', async () => {
  await loseOrder();
  const left = store().startPayment(page);
  await question();
  await open(music);
  // Ends without an answer, because the new link withdraws the question.
  await left;
  expect(store()).toMatchObject({ question: null, isPaying: false, paymentInfo: { payingTo: 'Raga' } });
  await store().startPayment(page);
  expect(told(replace)).toEqual(['PENDING Fruits', 'SUCCESS Raga']);
});

// The last value counts the balance requests, including the one before the payment. Paying with
// the card makes that balance outdated, so a second request follows; paying from a bank account
// leaves the count at 1.
test.each([
  ['the card', 'QUORVEL', 2],
  ['a bank account', 'OTHER', 1],
])(
  'after a UPI payment from %s, the balance of the Quorvel card is refetched only if this card was charged',
  async (_, type, times) => {
    await balances.fetch();
    await open(music);
    const account = store().vpaAccounts.find(({ uiData }) => uiData.accountType === type);
    if (!account) throw new Error(`There is no account of the kind ${type}`);
    store().onAccountSelect(account);
    phone.sdkChoices = ['Pay'];
    await store().startPayment(page);
    // Sends a request only if the payment has made the earlier balance outdated.
    await balances.ensureData();
    expect(requests('balanceDetails')).toHaveLength(times);
  },
);

test('leaving the UPI PIN page returns to the payment form with the entered amount and note', async () => {
  await open('pa=fruits@arbor&am=900&mam=300');
  // 350 lies between the minimum of 300 and the 900 of the link, so it can only come from the
  // customer's entry.
  store().changePaymentInfo({ amount: '350', note: 'Mangoes' });
  phone.sdkChoices = ['Back'];
  await store().startPayment(page);
  expect(replace).not.toHaveBeenCalled();
  expect(store()).toMatchObject({
    isPaying: false,
    paymentInfo: { amount: '350', note: 'Mangoes', amountEditable: true },
  });
  expect(ledger()).toEqual([]);
});

test('paying again after a failed UPI payment keeps the entered amount and note', async () => {
  await open('pa=fruits@arbor&am=900&mam=300');
  store().changePaymentInfo({ amount: '350', note: 'Mangoes' });
  phone.sdkChoices = ['Let the bank refuse'];
  await store().startPayment(page);
  // The status page receives in `onward.again` what is needed to begin the payment again,
  // including the entered amount and note.
  store().beginPayment(replace.mock.calls[0][1].onward.again);
  await store().startProcess();
  expect(store().paymentInfo).toMatchObject({ amount: '350', note: 'Mangoes', amountEditable: true });

  // A new link without an amount starts with an empty form, so the entries of the earlier payment
  // must not carry over.
  await open('pa=fruits@arbor');
  expect(store().paymentInfo).toMatchObject({ amount: '', note: '' });
});

test('a UPI payment without a clear response from the payment SDK is pending, not failed', async () => {
  await open(fruits);
  // This request fails before the SDK receives anything, so it is clear that nothing was paid, and
  // the result is FAIL.
  mockNextResponse({ key: 'upiSendMoney', status: 500 });
  await store().startPayment(page);
  await open(music);
  // Here the SDK has already received the payment when it reports an error, so the outcome is open
  // and the result is PENDING. The answer repeats the `requestId`, which links it to the request.
  jest.spyOn(upiSdk, 'process').mockImplementationOnce((request) => {
    const { requestId } = JSON.parse(request);
    const payload = {
      event: 'process_result',
      requestId,
      error: true,
      errorCode: 'JP_012',
      errorMessage: 'Cut',
    };
    phone.send('sdk', { event: 'upi', payload });
  });
  await store().startPayment(page);
  expect(told(replace)).toEqual(['FAIL Fruits', 'PENDING Raga']);
});

test('when the payment SDK’s page for a UPI mandate closes, the app’s payment page closes too', async () => {
  const beginMandate = () =>
    store().beginPayment({
      paymentData: { paymentType: 'MANDATE_INTENT', intentUrl: 'upi://mandate?pn=Raga' },
    });
  // Another page covers the payment page when the SDK answers, so the payment page can't be closed
  // right away.
  isInFront = false;
  beginMandate();
  await store().startPayment(page);
  // `isOver` closes the payment page when the customer returns to it.
  expect(store().isOver).toBe(true);

  isInFront = true;
  beginMandate();
  const answered = store().startPayment(page);
  // A new link arrives before the mandate is answered. The end of the mandate must not close the
  // page, which now belongs to the new payment.
  begin(fruits);
  await answered;
  expect(page.navigate).not.toHaveBeenCalled();
  expect(store().isOver).toBe(false);
});

test('a UPI Autopay mandate is shown as pending if the payment SDK returns an error without a reason', async () => {
  // `as const` keeps the payment type as a literal; as a plain string, it wouldn't fit the type of
  // `paymentData`.
  const paymentData = { paymentType: 'MANDATE_INTENT', intentUrl: 'upi://mandate?pn=Raga' } as const;
  store().beginPayment({ paymentData });
  jest.spyOn(upiSdk, 'process').mockImplementationOnce((request) => {
    const { requestId } = JSON.parse(request);
    phone.send('sdk', { event: 'upi', payload: { event: 'process_result', requestId, error: true } });
  });
  await store().startPayment(page);
  expect(replace.mock.calls[0][1].transactionData).toMatchObject({
    status: 'PENDING',
    reason: expect.stringMatching(/^Your reply to the Autopay request is not confirmed yet/),
  });
});

test('a UPI payment link with an invalid signature shows a failed payment, and nothing is paid', async () => {
  await open(`${fruits}&sign=bad`);
  await store().startPayment(page);
  expect(told(replace)).toEqual(['FAIL Fruits']);
  // The payment is refused before any request, so the failed status comes from the app and not
  // from the bank.
  expect(requests('upiSendMoney')).toEqual([]);
});

test('a bank account without a UPI PIN can only be used for a payment after the customer has set a PIN', async () => {
  const [account] = personNamed('asha').upi.accounts;
  account.mpinSet = 'false';
  await open(fruits);
  // Not awaited, because the payment waits for the PIN sheet. Closing the sheet without setting a
  // PIN ends the payment.
  const paid = store().startPayment(page);
  await waitFor(() => expect(usePinSetModal.getState().uiState).not.toBe('HIDDEN'));
  usePinSetModal.getState().close();
  await paid;
  expect(store().isPaying).toBe(false);
  expect(ledger()).toEqual([]);

  // After the PIN is set, the sheet for a missing PIN doesn't open again, even if the customer leaves the PIN page
  // once.
  markPinSet(account.referenceId);
  // There is only one choice, so it applies to the first attempt. The second attempt goes through
  // and makes the payment.
  phone.sdkChoices = ['Back'];
  await store().startPayment(page);
  await store().startPayment(page);
  expect(ledger()).toEqual(['Fruits 350.00']);
});

test('if the accounts for a UPI payment can’t be loaded, the page shows an error, not "no accounts"', async () => {
  mockNextResponse({ key: 'upiSessionToken', status: 500 });
  await open(fruits);
  expect(store()).toMatchObject({ accountsUiState: 'ERROR', isAccountInfoModal: false });
  await store().refreshAccounts();
  expect(store().accountsUiState).toBe('CONTENT');

  // Loading works here but returns no accounts. The UI state is ERROR in both cases, and only
  // `isAccountInfoModal` tells them apart.
  personNamed('asha').upi.accounts = [];
  await store().refreshAccounts();
  expect(store()).toMatchObject({ accountsUiState: 'ERROR', isAccountInfoModal: true });
});
