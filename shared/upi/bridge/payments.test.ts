/*
 * Checks UPI payments and other SDK requests end to end against the sandbox: a simulated phone
 * makes the choices on the SDK's pages, and the sandbox records payments and backend requests. The
 * tests mainly pin down when a payment counts as paid, failed, pending or never made. Each one
 * starts with a fresh sign-in followed by the start of the SDK, and queues its choices in
 * `phone.sdkChoices` before the page needs them.
 */
import { upiSdk } from '../../../platform/upiSdk';
import { mockNextResponse, personNamed, phone, requests, signInAs } from '../../../sandbox/testing';
import { initUpiSdk } from './initUpiSdk';
import { getUiScanAndPay, handlePaymentStatus, startPaymentProcess } from './payments';
import { hasLeftSdk } from './runOnSdk';
import { getSessionTokenState } from './sessionToken';
import { checkUpiAccountBalance, getPendingMandates } from './upiRunners';

beforeEach(async () => {
  await signInAs('asha');
  await initUpiSdk();
});
afterEach(() => jest.restoreAllMocks());

const fruits = { payeeName: 'Fresh Fruit Mart', amount: '250.00', customerVpa: 'asha@qv' };

test.each([
  ['Pay', { ...fruits, status: 'SUCCESS', gatewayResponseCode: '00' }],
  ['Let the bank refuse', { ...fruits, status: 'FAIL', reason: 'Insufficient funds' }],
  ['Leave it pending', { ...fruits, status: 'PENDING' }],
  // The money was debited, but the SDK received no response.
  ['Lose the connection', { status: 'PENDING', gatewayTransactionId: 'QVasha1' }],
])(
  'if the customer chooses "%s" on the simulated scan-and-pay page, `getUiScanAndPay` returns the status of the payment',
  async (choice, result) => {
    phone.sdkChoices = ['Fresh Fruit Mart', choice];
    expect(await getUiScanAndPay()).toMatchObject(result);
    // Even a refused or pending attempt leaves one recorded payment, so the count also shows that
    // nothing was sent twice.
    expect(personNamed('asha').upi.payments).toHaveLength(1);
  },
);

test('if the customer presses Back on the scan-and-pay page before confirming the payment, no money is debited', async () => {
  // Covers leaving at once and leaving after choosing the payee. Both must reject with the error
  // that `hasLeftSdk` recognises, because `payOnce` turns unclear errors into a pending payment.
  for (const choices of [['Back'], ['Fresh Fruit Mart', 'Back']]) {
    phone.sdkChoices = choices;
    const error = await getUiScanAndPay().catch((reason) => reason);
    expect(hasLeftSdk(error)).toBe(true);
  }
  expect(personNamed('asha').upi.payments).toEqual([]);
});

// "ZA" succeeds only together with `upiDeclineCollect`, because declining is what the customer
// asked for there. Rows with neither a code nor a transaction id are judged by `status`, and an
// unknown text such as "On its way" stays pending.
test.each([
  [{ gatewayResponseCode: '00' }, 'SUCCESS'],
  [{ gatewayResponseCode: 'ZA', action: 'upiDeclineCollect' }, 'SUCCESS'],
  [{ gatewayResponseCode: 'ZA', action: 'upiPay' }, 'FAIL'],
  [{ gatewayResponseCode: 'U69' }, 'FAIL'],
  [{ transactionStatus: { gatewayResponseCode: '00' } }, 'SUCCESS'],
  [{ status: 'Successful' }, 'SUCCESS'],
  [{ status: 'Failed' }, 'FAIL'],
  [{ status: 'On its way' }, 'PENDING'],
  [{}, 'PENDING'],
])('the payment SDK’s response %j sets the status of the UPI payment to %s', (payload, status) => {
  expect(handlePaymentStatus({ payload }).status).toBe(status);
});

test('`startPaymentProcess` throws an error if the payment type is unknown', async () => {
  const link = 'upi://pay?pa=shop@arbor&pn=Shop&am=10.00';
  const pay = startPaymentProcess;
  expect(await pay({ upiIntentUrl: link })).toMatchObject({ status: 'SUCCESS', amount: '10.00' });
  const [collect] = personNamed('asha').upi.collects;
  const answer = { upiRequestId: collect.gatewayTransactionId, amount: collect.amount, payeeName: 'Ravi' };
  expect(await pay({ ...answer, action: 'DECLINE' }, 'COLLECT')).toMatchObject({ status: 'SUCCESS' });
  // `collectMoney` uses `action` to pick the request and strips it, so the backend receives
  // exactly `answer`.
  expect(requests('upiCollectDecline')[0].body).toEqual(answer);
  const mandate = { intentData: 'upi://mandate?pn=Raga' };
  expect(await pay(mandate, 'MANDATE_INTENT')).toMatchObject({ action: 'incomingMandate' });
  await expect(pay({}, 'CASH')).rejects.toThrow('Unknown paymentType -> CASH');
  // "toString" exists on every plain object by inheritance, so this fails if the `Object.hasOwn`
  // check becomes a plain lookup.
  await expect(pay({ action: 'toString' }, 'COLLECT')).rejects.toThrow('Unknown action -> toString');
});

test('a UPI payment link with an invalid signature isn’t paid', async () => {
  mockNextResponse({ key: 'upiVerifySignedUrl', status: 500 });
  const payment = { upiIntentUrl: 'upi://pay?pa=shop@arbor', verifySign: true };
  await expect(startPaymentProcess(payment)).rejects.toThrow();
  expect(requests('upiSendMoney')).toEqual([]);
});

test('UPI requests that run at the same time each return their own response', async () => {
  const balance = checkUpiAccountBalance({ accountReferenceId: 'ref-asha@qv-1' });
  phone.sdkChoices = ['Enter the PIN'];
  const token = getSessionTokenState();
  const mandates = getPendingMandates({ status: 'PENDING' });
  // Neither stray event, one with a foreign request id and one without an object as payload, may
  // settle the three requests still running.
  phone.send('sdk', { event: 'upi', payload: { event: 'process_result', requestId: 'stranger' } });
  phone.send('sdk', { event: 'upi', payload: 'no event at all' });
  expect(await balance).toEqual({ balance: '12450.75' });
  expect(await token).toMatchObject({ status: 'LINKED' });
  expect(await mandates).toMatchObject([{ payeeName: 'Raga Music' }]);
});

test('if the backend returns invalid data for the payment SDK, the app doesn’t call the SDK', async () => {
  const process = jest.spyOn(upiSdk, 'process');
  mockNextResponse({ key: 'upiCheckBalance', status: 200, body: { RESPONSE: 'later' } });
  await expect(checkUpiAccountBalance({ accountReferenceId: 'x' })).rejects.toThrow();
  // The rejection alone isn't enough, since an error from the SDK would reject as well.
  expect(process).not.toHaveBeenCalled();
});
