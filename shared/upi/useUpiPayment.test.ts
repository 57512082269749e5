import { waitFor } from '@testing-library/react-native';
import { NavigationService } from '../../core/navigation/NavigationService';
import type { ScreenNavigation } from '../../core/navigation/useNavigation';
import { toast } from '../../platform/toast';
import { upiSdk } from '../../platform/upiSdk';
import { preparedRequest } from '../../sandbox/provider';
import { mockNextResponse, personNamed, phone, requests, signInAs } from '../../sandbox/testing';
import { balances } from '../repayment/balances';
import { initUpiSdk } from './bridge/initUpiSdk';
import { markPinSet } from './bridge/linkedAccounts';
import { isCoveredByLite } from './payment/accountFor';
import { usePinSetModal } from './pin/usePinSetModal';
import { useUpiPayment } from './useUpiPayment';

const store = () => useUpiPayment.getState();
const ledger = () =>
  personNamed('asha').upi.payments.map(({ payeeName, amount }) => `${payeeName} ${amount}`);

let isInFront = true;
const replace = jest.fn();
const push = jest.spyOn(NavigationService.prototype, 'push');
// Mock of the page's navigation, with the methods that a payment uses.
const page = {
  replace,
  navigate: jest.fn(),
  isFocused: () => isInFront,
} as unknown as ScreenNavigation;
const told = (mock: jest.Mock | jest.SpyInstance) =>
  mock.mock.calls.map(([, { transactionData }]) => `${transactionData.status} ${transactionData.payingTo}`);

beforeEach(async () => {
  jest.clearAllMocks();
  isInFront = true;
  await signInAs('asha');
  await initUpiSdk();
});

const begin = (query: string) =>
  store().beginPayment({ paymentData: { paymentType: 'INTENT', intentUrl: `upi://pay?${query}` } });
async function open(query: string): Promise<void> {
  begin(query);
  await store().startProcess();
}
const fruits = 'pa=fruits@arbor&pn=Fruits&am=350';
const music = 'pa=raga@arbor&pn=Raga&am=400';

test('UPI Lite is selected if it covers the amount, and a bank account otherwise', async () => {
  await open('pa=ravi@arbor&am=200');
  expect(store().selectedAccount?.account.type).toBe('SAVINGS||LITE');
  expect(store().vpaAccounts.map(({ uiData }) => uiData.isSelected)).toEqual([true, false, false]);

  await open('pa=fruits@arbor');
  const chosen = () => store().selectedAccount?.account.bankName;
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

test('a UPI payment to a person uses a bank account if the primary account is a credit card', async () => {
  const { accounts } = personNamed('asha').upi;
  for (const account of accounts) account.isPrimary = account.type === 'CREDIT' ? 'true' : 'false';
  await initUpiSdk();
  await open('pa=ravi@arbor');
  for (const amount of ['2', '25', '250', '2,500']) store().changePaymentInfo({ amount });
  expect(store().selectedAccount?.account.type).toBe('SAVINGS');
  store().onAccountSelect(store().vpaAccounts[1]);
  store().changePaymentInfo({ amount: '2,600' });
  expect(store().selectedAccount?.account.bankName).toBe('Harbour Bank');
});

test('UPI Lite isn’t selected if its balance is unknown', async () => {
  const withoutBalance = preparedRequest(personNamed('asha'), 'getSessionToken');
  mockNextResponse({ key: 'upiCheckBalance', status: 200, body: { RESPONSE: withoutBalance } });
  await open('pa=ravi@arbor&am=200');
  expect(store().selectedAccount?.account.bankName).toBe('Arbor Bank');
  expect(isCoveredByLite('')).toBe(false);
});

test('a late response for an earlier payment link doesn’t change the newer payment', async () => {
  mockNextResponse({ key: 'getValidVpa', delayMs: 50 });
  const first = open(fruits);
  await open('pa=ravi@arbor&am=10');
  await first;
  expect(store().paymentInfo).toMatchObject({ upiId: 'ravi@arbor', amount: '10' });
});

test('pressing Pay twice pays only once, even if the payment link is opened again meanwhile', async () => {
  await open(fruits);
  const { process } = upiSdk;
  // Opens the link again while the SDK's PIN page is open.
  jest.spyOn(upiSdk, 'process').mockImplementationOnce((request) => {
    process(request);
    begin(fruits);
  });
  await Promise.all([store().startPayment(page), store().startPayment(page)]);
  expect(ledger()).toEqual(['Fruits 350.00']);
  // The new payment page stays open, and the result of the first payment opens above it.
  expect(told(push)).toEqual(['SUCCESS Fruits']);
  expect(replace).not.toHaveBeenCalled();
  expect(store()).toMatchObject({ isPaying: false, isOver: false, paymentInfo: { amountEditable: true } });

  // After closing the result, the customer is on the payment page that the second link opened.
  await open(fruits);
  const again = store().startPayment(page);
  expect(await question()).toMatchObject({ isMade: true });
  store().question?.answer(false);
  await again;
  expect(ledger()).toHaveLength(1);
});

test.each([
  ['a link opens another payment', () => begin(music)],
  ['the customer leaves the page', () => store().leave()],
])('a UPI payment isn’t sent to the SDK if %s first', async (_, happens) => {
  await open(fruits);
  const process = jest.spyOn(upiSdk, 'process').mockClear();
  const say = jest.spyOn(toast, 'show').mockImplementation(() => {});
  mockNextResponse({ key: 'upiSendMoney', delayMs: 50 });
  const paid = store().startPayment(page);
  setTimeout(happens, 10);
  await paid;
  expect(process).not.toHaveBeenCalled();
  expect(say.mock.calls).toEqual([['Your payment to Fruits was not made', 'long']]);
  expect(store().isPaying).toBe(false);
});

test.each([
  ['Pay', 'SUCCESS Fruits'],
  ['Let the bank refuse', 'FAIL Fruits'],
  ['Leave it pending', 'PENDING Fruits'],
  ['Lose the connection', 'PENDING Fruits'],
])('a payment link that ends with "%s" on the SDK’s page shows the result %s', async (choice, end) => {
  await open(fruits);
  phone.sdkChoices = [choice];
  await store().startPayment(page);
  expect(told(replace)).toEqual([end]);
});

/** Returns the question of the confirmation dialog when it appears. */
async function question() {
  await waitFor(() => expect(store().question).not.toBeNull());
  return store().question;
}
const lost = 'pa=fruits@arbor&pn=Fruits&am=900&mam=300&tr=T1';
async function loseOrder(): Promise<void> {
  await open(lost);
  phone.sdkChoices = ['Leave it pending'];
  await store().startPayment(page);
  expect(told(replace)).toEqual(['PENDING Fruits']);
  await open(lost);
}

test('a customer who decides not to pay twice returns to the UPI payment form', async () => {
  await loseOrder();
  const waits = store().startPayment(page);
  expect(await question()).toMatchObject({ name: '₹ 900 to Fruits', isMade: false });
  store().question?.answer(false);
  await waits;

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

  // A different order with the same amount and shop needs no confirmation.
  await open(lost.replace('T1', 'T2'));
  await store().startPayment(page);
  expect(ledger()).toHaveLength(2);
});

test.each([
  ['while the confirmation dialog is open', question],
  ['before the confirmation dialog opens', async () => {}],
])(
  'leaving the UPI payment page %s pays nothing, and the next attempt asks again before paying twice',
  async (_, moment) => {
    await loseOrder();
    store().changeState({ upiCollectModalState: 'CONTENT' });
    const say = jest.spyOn(toast, 'show').mockClear();
    const left = store().startPayment(page);
    await moment();
    store().leave();
    await left;
    expect(store()).toMatchObject({ isPaying: false, question: null, upiCollectModalState: 'DEFAULT' });
    // No message, because the earlier payment may still succeed.
    expect(say).not.toHaveBeenCalled();

    const again = store().startPayment(page);
    (await question())?.answer(true);
    await again;
    expect(ledger()).toHaveLength(2);
  },
);

test('the question about a second payment doesn’t appear above the payment of a newer link', async () => {
  await loseOrder();
  const left = store().startPayment(page);
  await question();
  await open(music);
  await left;
  expect(store()).toMatchObject({ question: null, isPaying: false, paymentInfo: { payingTo: 'Raga' } });
  await store().startPayment(page);
  expect(told(replace)).toEqual(['PENDING Fruits', 'SUCCESS Raga']);
});

test.each([
  ['the card', 'QUORVEL', 2],
  ['a bank account', 'OTHER', 1],
])('a UPI payment from %s refetches the card’s balance only if the card paid', async (_, type, times) => {
  await balances.fetch();
  await open(music);
  const account = store().vpaAccounts.find(({ uiData }) => uiData.accountType === type);
  if (!account) throw new Error(`There is no account of the kind ${type}`);
  store().onAccountSelect(account);
  phone.sdkChoices = ['Pay'];
  await store().startPayment(page);
  await balances.ensureData();
  expect(requests('balanceDetails')).toHaveLength(times);
});

test('leaving the UPI PIN page returns to the payment form with the entered amount and note', async () => {
  await open('pa=fruits@arbor&am=900&mam=300');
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
  store().beginPayment(replace.mock.calls[0][1].onward.again);
  await store().startProcess();
  expect(store().paymentInfo).toMatchObject({ amount: '350', note: 'Mangoes', amountEditable: true });

  await open('pa=fruits@arbor');
  expect(store().paymentInfo).toMatchObject({ amount: '', note: '' });
});

test('a UPI payment without a response from the SDK is pending, not failed', async () => {
  await open(fruits);
  mockNextResponse({ key: 'upiSendMoney', status: 500 });
  await store().startPayment(page);
  await open(music);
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

test('after the customer has answered a mandate request, only the page of the mandate closes', async () => {
  const beginMandate = () =>
    store().beginPayment({
      paymentData: { paymentType: 'MANDATE_INTENT', intentUrl: 'upi://mandate?pn=Raga' },
    });
  isInFront = false;
  beginMandate();
  await store().startPayment(page);
  // `isOver` closes the payment page when the customer returns to it.
  expect(store().isOver).toBe(true);

  isInFront = true;
  beginMandate();
  const answered = store().startPayment(page);
  begin(fruits);
  await answered;
  expect(page.navigate).not.toHaveBeenCalled();
  expect(store().isOver).toBe(false);
});

test('a mandate without a response shows a message about the mandate, not about a payment', async () => {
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

test('a payment link with an invalid signature isn’t paid', async () => {
  await open(`${fruits}&sign=bad`);
  await store().startPayment(page);
  expect(told(replace)).toEqual(['FAIL Fruits']);
  expect(requests('upiSendMoney')).toEqual([]);
});

test('an account without a UPI PIN must get one before it can pay', async () => {
  const [account] = personNamed('asha').upi.accounts;
  account.mpinSet = 'false';
  await open(fruits);
  const paid = store().startPayment(page);
  await waitFor(() => expect(usePinSetModal.getState().uiState).not.toBe('HIDDEN'));
  usePinSetModal.getState().close();
  await paid;
  expect(store().isPaying).toBe(false);
  expect(ledger()).toEqual([]);

  // After the PIN is set, the sheet doesn't open again, even if the customer leaves the PIN page once.
  markPinSet(account.referenceId);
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

  personNamed('asha').upi.accounts = [];
  await store().refreshAccounts();
  expect(store()).toMatchObject({ accountsUiState: 'ERROR', isAccountInfoModal: true });
});
