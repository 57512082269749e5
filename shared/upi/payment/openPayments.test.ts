/*
 * Plays UPI payments through in the sandbox and checks what the customer learns when a result
 * arrives late, gets lost or belongs to a repeated payment. The cases set up how a payment ends,
 * start it with `pay` or `scanAndPay`, and then read the outcome from `openPayments.follow`, from
 * the question before a second payment, or from the recorded toasts. `startAgain` ends the session
 * in between, so that the app has to manage with what the phone has stored.
 */
import { stringAt } from '../../../core/helpers/lookups';
import { sleep } from '../../../core/helpers/sleep';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { endSession } from '../../../core/session/endSession';
import { toast } from '../../../platform/toast';
import {
  loseSdkAnswer,
  mockNextResponse,
  personNamed,
  phone,
  setPhoneClock,
  signInAs,
} from '../../../sandbox/testing';
import { initUpiSdk } from '../bridge/initUpiSdk';
import { isSameAs, openPayments, orderOf } from './openPayments';
import type { Payment, PaymentData } from './PaymentRequest';
import { payAndGetStatus } from './payAndGetStatus';
import { scanAndPay } from './payOnSdkPage';

const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
const toasts = () => show.mock.calls.map(([text]) => text);
const shown = jest.spyOn(NavigationService.prototype, 'navigate').mockImplementation(() => {});

const payments = () => personNamed('asha').upi.payments;

/** Returns the question that the customer sees before a second payment. Undefined if there is no question. */
async function asked(
  payAgain = false,
  isSame: ReturnType<typeof isSameAs> = () => true,
): Promise<string | undefined> {
  let question: string | undefined;
  // `question` stays undefined if `mayPay` doesn't call this callback, which is how the cases
  // recognise that nothing was asked.
  await openPayments.mayPay(isSame, async ({ name, isMade }) => {
    question = `${name}: ${isMade ? 'made' : 'open'}`;
    return payAgain;
  });
  return question;
}

beforeEach(async () => {
  // The list of toasts would otherwise still contain those of the previous case.
  show.mockClear();
  await signInAs('asha');
  await initUpiSdk();
});

const link: PaymentData = { paymentType: 'INTENT', intentUrl: 'upi://pay?pa=fruits@arbor' };
/** Payment of ₹ 900 from the bank account. */
const paymentOf = (paymentData: PaymentData, info = {}) =>
  ({
    paymentData,
    paymentInfo: { payingTo: 'Fruits', upiId: 'fruits@arbor', amount: '900', ...info },
    selectedAccount: { vpa: 'asha@qv', account: { referenceId: 'ref-asha@qv-1', mpinSet: 'true' } },
  }) as Payment;
/**
 * `link` has the type INTENT, so `payAndGetStatus` passes the payment through `remembered`, which
 * stores it before sending.
 */
const pay = (paymentData = link) => payAndGetStatus(paymentOf(paymentData));

test.each([
  ['Pay', []],
  ['Back', []],
  ['Pay, confirmed later', ['₹ 250 to Fresh Fruit Mart: paid']],
  ['Lose the connection', ['₹ 250 to Fresh Fruit Mart: paid']],
])(
  'a toast shows the result of a UPI payment only if the result arrives late (choice in the SDK: "%s", toasts: %j)',
  async (choice, told) => {
    // `scanAndPay` stores an empty order, so the payee and the amount in the expected toast can
    // only come from the payment's result.
    phone.sdkChoices = ['Fresh Fruit Mart', choice];
    await scanAndPay();
    const page = shown.mock.lastCall?.[1];
    // `remembered` adds `openId` only to pending results. The fallback covers payments whose
    // result was known at once.
    await openPayments.follow(stringAt('transactionData.openId', page) ?? '');
    expect(toasts()).toEqual(told);
    // A customer who missed the toast is informed by the question before a second payment.
    expect(await asked()).toBe(told.length > 0 ? '₹ 250 to Fresh Fruit Mart: made' : undefined);
  },
);

test('as long as the status of a UPI payment can’t be loaded, the payment counts as pending', async () => {
  phone.sdkChoices = ['Leave it pending'];
  const { openId = '' } = await pay();
  // These failures are set up after `pay`, so they affect the later status requests and not the
  // payment itself.
  mockNextResponse({ key: 'getTransactionStatusPayload', status: 0, times: 3 });
  mockNextResponse({ key: 'getTransactionStatusPayload', status: 500, times: 3 });
  expect(await openPayments.follow(openId)).toMatchObject({ status: 'PENDING', amount: '900.00' });
  // Three days are far beyond the ten minutes in `outcomeOf`, but that rule only ends payments
  // with neither a payee nor a transaction id. This payment has a payee, so it stays open.
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3 * 24 * 60 * 60 * 1000);
  expect(await asked()).toBe('₹ 900 to Fruits: open');
  now.mockRestore();
});

test('if the response to a UPI payment is lost, the app finds the result in the payment SDK’s history', async () => {
  loseSdkAnswer('Pay');
  expect(await pay()).toEqual({ status: 'PENDING', openId: expect.any(String) });
  // The bank then refuses a payment to another payee and a payment of another amount.
  phone.sdkChoices = ['Let the bank refuse', 'Let the bank refuse'];
  await payAndGetStatus(paymentOf(link, { upiId: 'ravi@arbor' }));
  await payAndGetStatus(paymentOf(link, { amount: '500' }));
  // The restart empties `answeredIds`. From here on, only the payee and the amount tell the lost
  // payment from the two refused ones in the SDK's history.
  await startAgain();
  expect(await asked()).toBe('₹ 900 to Fruits: made');
  expect(payments()).toHaveLength(3);

  // For payments on the SDK's own page, the app doesn't know the payee in advance.
  phone.sdkChoices = ['Ravi Kumar', 'Pay'];
  await scanAndPay();
  expect(await asked()).toBe('₹ 1,200.50 to Ravi Kumar: made');
});

/** Starts a payment that reaches neither the bank nor the payment provider. */
async function payInVain(paymentData?: PaymentData): Promise<string> {
  const { fetch } = globalThis;
  globalThis.fetch = async (...call) => {
    // Only requests that contain "Pay" as a quoted string fail, with the same error type that
    // `fetch` uses for network failures. Other requests still get through.
    if (String(call[1]?.body).includes('"Pay"')) throw new TypeError('Network request failed');
    return fetch(...call);
  };
  const { openId = '' } = await pay(paymentData);
  globalThis.fetch = fetch;
  return openId;
}

test('a UPI payment with an unknown result stays pending, even if the customer successfully pays the same amount again', async () => {
  const openId = await payInVain();
  expect(await asked(true)).toBe('₹ 900 to Fruits: open');
  expect(await pay()).toMatchObject({ status: 'SUCCESS' });
  // `findTransactionId` has two reasons to skip the second payment: its id is in `answeredIds`,
  // and it was made after `paidAgain.at`. After the restart below, only the second reason is left.
  expect(await openPayments.follow(openId)).toEqual({ status: 'PENDING' });
  // After an app restart, the app no longer knows which payment was the second one.
  endSession();
  await signInAs('asha');
  expect(await openPayments.follow(openId)).toEqual({ status: 'PENDING' });
  expect(toasts()).toEqual([]);
});

async function startAgain(): Promise<void> {
  // Waits until finished payments are deleted from the phone's storage.
  await sleep(20);
  endSession();
  await signInAs('asha');
}

test.each([180, -180])(
  'a UPI payment without a response isn’t confused with an older payment if the phone’s clock is wrong by %i seconds',
  async (ahead) => {
    await pay();
    // The older payment is 60 s old, which is less than the clock error of 180 s. If `since` came
    // from a phone clock that is 180 s slow, the search would begin 185 s ago and find this
    // payment. With the server's time, it begins 5 s before the new payment.
    payments()[0].transactionTimestamp = new Date(Date.now() - 60_000).toISOString();
    await startAgain();
    setPhoneClock(ahead);
    const openId = await payInVain();
    expect(await openPayments.follow(openId)).toEqual({ status: 'PENDING' });
    // Without this, the question at the end could be about this payment instead of the next one.
    openPayments.drop(openId);
    loseSdkAnswer('Pay');
    await pay();
    await startAgain();
    // This is the opposite risk: with a clock that is 180 s fast, `since` would lie after the
    // payment, and the search would miss it.
    expect(await asked()).toBe('₹ 900 to Fruits: made');
  },
);

test('if the customer makes the same UPI payment twice, the app doesn’t show the first payment’s result for the second payment', async () => {
  loseSdkAnswer('Pay');
  await pay();
  expect(await asked(true)).toBe('₹ 900 to Fruits: made');
  // The second payment starts 20 s later, because `findTransactionId` accepts payments from up to
  // 5 s before `since`. Within that tolerance, the first payment would pass for the second one
  // after the restart.
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 20_000);
  const openId = await payInVain();
  now.mockRestore();
  await startAgain();
  expect(await openPayments.follow(openId)).toEqual({ status: 'PENDING' });
});

test('when a customer has paid a UPI collect request at the second attempt, no message about the failed first attempt appears', async () => {
  const [request] = personNamed('asha').upi.collects;
  const approval = { ...request, paymentType: 'COLLECT', collectActionType: 'APPROVE' } as const;
  const openId = await payInVain(approval);
  expect(await asked(true)).toBe('₹ 900 to Fruits: open');
  expect(await pay(approval)).toMatchObject({ status: 'SUCCESS' });
  // Both attempts share the request's transaction id, so the first one now settles as successful
  // too. `onSettled` sees that `paidAgain.by` ends with this id and returns no text for a toast.
  await openPayments.follow(openId);
  expect(toasts()).toEqual([]);
});

const linkWith = (orderId: string): PaymentData => ({
  ...link,
  intentUrl: `${link.intentUrl}&tr=${orderId}`,
});
const collect: PaymentData = {
  paymentType: 'COLLECT',
  collectActionType: 'APPROVE',
  gatewayTransactionId: 'collect-1',
};
// `isSameAs` compares only the payee and the amount, so a new order id or another payment type
// still leads to the question. "901.00" instead of "900.00" or another UPI ID doesn't, which the
// rows express with an undefined name.
test.each([
  ['a new link from the same shop', '₹ 900 to Fruits', linkWith('2'), {}],
  ['a collect request from the same shop', '₹ 900 to Fruits', collect, {}],
  ['a link with another amount', undefined, linkWith('2'), { amount: '901' }],
  ['a link from another payee', undefined, linkWith('2'), { upiId: 'ravi@arbor' }],
])(
  'if the customer pays %s while a UPI payment is pending, the app asks about the earlier payment (name in the question: %s)',
  async (_, name, paymentData, info) => {
    phone.sdkChoices = ['Leave it pending'];
    await pay(linkWith('1'));
    const press = () => asked(false, isSameAs(orderOf(paymentOf(paymentData, info))));
    expect(await press()).toBe(name && `${name}: open`);
    // The bank confirms the payment while the customer presses Pay.
    payments()[0].gatewayResponseCode = '00';
    expect(await press()).toBe(name && `${name}: made`);
    // The shop sends the next link after the customer has closed the question with "Done".
    expect(await press()).toBe(name && `${name}: made`);
  },
);

test('if a shop’s collect request and its new link are both paid, a toast says that the earlier payment was successful too', async () => {
  const [request] = personNamed('asha').upi.collects;
  phone.sdkChoices = ['Leave it pending', 'Pay'];
  const { openId = '' } = await pay({ ...request, paymentType: 'COLLECT', collectActionType: 'APPROVE' });
  // The collect request and the link have the same payee and amount, so the question appears
  // although the payment types differ.
  expect(await asked(true, isSameAs(orderOf(paymentOf(link))))).toBe('₹ 900 to Fruits: open');
  expect(await pay()).toMatchObject({ status: 'SUCCESS' });
  for (const payment of payments()) payment.gatewayResponseCode = '00';
  await openPayments.follow(openId);
  // Unlike two attempts at one collect request, these payments have different transaction ids. The
  // customer has really paid twice and must be told.
  expect(toasts()).toEqual(['₹ 900 to Fruits: the earlier one was successful.']);
});
