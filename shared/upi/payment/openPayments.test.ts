import { textAt } from '../../../core/helpers/lookups';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { endSession } from '../../../core/session/endSession';
import { toast } from '../../../platform/toast';
import { answerNext, loseSdkAnswer, personNamed, phone, signInAs } from '../../../sandbox/testing';
import { initUpiSdk } from '../bridge/initUpiSdk';
import { openPayments } from './openPayments';
import type { Payment } from './PaymentRequest';
import { payAndGetStatus } from './payAndGetStatus';
import { scanAndPay } from './payOnSdkPage';

const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
const toasts = () => show.mock.calls.map(([text]) => text);
const shown = jest.spyOn(NavigationService.prototype, 'navigate').mockImplementation(() => {});

const payments = () => personNamed('asha').upi.payments;
const all = () => true;

beforeEach(async () => {
  show.mockClear();
  await signInAs('asha');
  await initUpiSdk();
});

/** By a link, from the bank account. */
const pay = () =>
  payAndGetStatus({
    paymentData: { paymentType: 'INTENT', intentUrl: 'upi://pay?pa=fruits@arbor' },
    paymentInfo: { payingTo: 'Fruits', upiId: 'fruits@arbor', amount: '900' },
    selectedAccount: { vpa: 'asha@qv', account: { referenceId: 'ref-asha@qv-1', mpinSet: 'true' } },
  } as Payment);

test.each([
  ['Pay', []],
  ['Back', []],
  ['Pay, confirmed later', ['₹ 250 to Fresh Fruit Mart: paid']],
  ['Lose the connection', ['₹ 250 to Fresh Fruit Mart: paid']],
])('a code that is paid with "%s" is told in the end: %j', async (choice, told) => {
  phone.sdkChoices = ['Fresh Fruit Mart', choice];
  await scanAndPay();
  const page = shown.mock.lastCall?.[1];
  await openPayments.follow(textAt('transactionData.openId', page) ?? '');
  expect(toasts()).toEqual(told);
  // Who has missed the toast hears of it before paying the same again.
  expect((await openPayments.check(all))?.is).toBe(told.length > 0 ? 'made' : undefined);
});

test('nobody’s silence ends a payment, nor does time', async () => {
  phone.sdkChoices = ['Leave it pending'];
  const { openId = '' } = await pay();
  answerNext({ key: 'getTransactionStatusPayload', status: 0, times: 3 });
  answerNext({ key: 'getTransactionStatusPayload', status: 500, times: 3 });
  expect(await openPayments.follow(openId)).toMatchObject({ status: 'PENDING', amount: '900.00' });
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3 * 24 * 60 * 60 * 1000);
  expect(await openPayments.check(all)).toMatchObject({ is: 'open', item: { payeeName: 'Fruits' } });
  now.mockRestore();
});

test('a payment without any answer is found in the SDK’s history, also after a new start of the app', async () => {
  loseSdkAnswer('Pay');
  expect(await pay()).toEqual({ status: 'PENDING', openId: expect.any(String) });
  endSession();
  await signInAs('asha');
  expect(await openPayments.check(all)).toMatchObject({ is: 'made', state: { amount: '900.00' } });
  expect(payments()).toHaveLength(1);

  // On the SDK's own page only the SDK knows whom the customer pays.
  phone.sdkChoices = ['Ravi Kumar', 'Pay'];
  await scanAndPay();
  expect(await openPayments.check(all)).toMatchObject({ is: 'made', state: { payeeName: 'Ravi Kumar' } });
});

test('a payment that never went isn’t taken for the one that was made in its place', async () => {
  const { fetch } = globalThis;
  globalThis.fetch = async (...call) => {
    if (String(call[1]?.body).includes('"Pay"')) throw new TypeError('Network request failed');
    return fetch(...call);
  };
  const { openId = '' } = await pay();
  globalThis.fetch = fetch;
  expect(await pay()).toMatchObject({ status: 'SUCCESS' });
  expect(await openPayments.follow(openId)).toEqual({ status: 'PENDING' });
  expect(toasts()).toEqual([]);
});
