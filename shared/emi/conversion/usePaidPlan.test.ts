/*
 * Runs down payments against the sandbox backend and checks when, how often and with which tenure
 * the conversion request follows. No test registers a page for a plan, so the result of a
 * conversion reaches the customer as a toast, and the tests read the recorded toasts and requests.
 * The last test instead follows a stored plan to the page that the home tab opens.
 */
import { waitFor } from '@testing-library/react-native';
import { endSession } from '../../../core/session/endSession';
import { toast } from '../../../platform/toast';
import { mockNextResponse, phone, requests, resetSandbox, signInAs } from '../../../sandbox/testing';
import { QuorvelUPISDK } from '../../paymentSdk/QuorvelUPISDK';
import { pay } from '../../repayment/payment/pay';
import { useBalanceEmi } from '../bill/useBalanceEmi';
import { eligibleTransactions } from '../eligibleTransactions';
import { type ConversionRequest, requestOf } from './convertToInstalments';
import { captureEmiIntent } from './emiIntents';
import { convertOncePaid } from './usePaidPlan';

let toasts: string[];
/** Plans of a customer who must make a down payment before a purchase can be converted to EMIs. */
let plans: ConversionRequest[];
let names: string[];
beforeEach(async () => {
  resetSandbox();
  new QuorvelUPISDK().terminate();
  toasts = [];
  jest.spyOn(toast, 'show').mockImplementation((text) => void toasts.push(text));
  await signInAs('ritu');
  const { list } = await eligibleTransactions.fetch();
  // Has the same order as `plans`, so `names[0]` is the toast subject for `plans[0]`.
  names = list.map(({ merchantName }) => `Your purchase at ${merchantName}`);
  plans = list.map((purchase) => requestOf(purchase, { tenure: 3, tenureUnit: 'M' }));
});
afterEach(() => jest.restoreAllMocks());

/**
 * Makes the down payment from a page that the customer leaves immediately. Confirms each question about paying again.
 */
const payFirst = (plan: ConversionRequest) =>
  pay(
    { amount: 1420, onPaid: convertOncePaid(plan) },
    { isFocused: () => false, show: (question) => question?.answer(true) },
  );
/**
 * Queues the payment state for the next `times` status requests, so a high number keeps a payment
 * pending throughout a test.
 */
const says = (state: string, times = 1) =>
  mockNextResponse({ key: 'jusPayConfirmPayment', status: 200, body: { response: { state } }, times });
const converted = () =>
  requests('convertToInstallment').map(({ body }) => {
    const { txnId, src, tenure } = body as ConversionRequest;
    return [txnId, src, tenure];
  });
const settle = () => new Promise((resolve) => setTimeout(resolve, 300));

test('a purchase is converted to EMIs as soon as its down payment has arrived', async () => {
  says('pending', 9);
  expect(await payFirst(plans[0])).toBe('open');
  expect(converted()).toEqual([]);
  await waitFor(() => expect(toasts.at(-1)).toBe(`${names[0]} has been converted to EMI`));
  // Gives a second request or toast time to appear. Without this wait, the checks below could pass
  // before a duplicate arrives.
  await settle();
  expect(converted()).toEqual([[plans[0].txnId, 'PURCHASE', 3]]);
  expect(toasts.filter((text) => /has been converted/.test(text))).toHaveLength(1);
});

test('if the customer makes the down payment for a purchase twice, the purchase is converted to EMIs only once', async () => {
  phone.sdkChoices = ['Cancel', 'Pay'];
  says('aborted');
  expect(await payFirst(plans[0])).toBeUndefined();
  // From now on, the backend reports both payments as successful.
  says('success', 99);
  // Both payments share one key, because the key is the purchase id without the tenure. This call
  // replaces the stored tenure 3 with 6, and whichever payment arrives first converts the stored
  // plan. The other finds the state "converting" or "over" and stops.
  await payFirst({ ...plans[0], tenure: 6 });
  await settle();
  expect(converted()).toEqual([[plans[0].txnId, 'PURCHASE', 6]]);
});

test('after the down payments for two purchases have succeeded, both purchases are converted to EMIs', async () => {
  says('pending', 30);
  for (const plan of plans.slice(0, 2)) expect(await payFirst(plan)).toBe('open');
  const told = (name: string) => expect(toasts).toContain(`${name} has been converted to EMI`);
  await waitFor(() => names.slice(0, 2).forEach(told));
});

test('if the customer logs out before the app starts to convert a purchase to EMIs, the conversion is cancelled', async () => {
  expect(await payFirst(plans[0])).toMatchObject({ payment: { state: 'success' } });
  // The payment has succeeded, but the conversion still waits for its delay, so the session ends
  // before the request is sent. Signing in again as the same customer shows that the new session
  // doesn't resume it.
  endSession();
  await signInAs('ritu');
  await settle();
  expect(converted()).toEqual([]);
});

test.each([
  ['contains the id of the purchase', 1],
  // The backend doesn't return which of the two purchases the plan is for.
  ['contains no id if two purchases have the same amount', 2],
])('the EMI plan of a purchase that the home tab opens %s', async (_, purchases) => {
  const [plan] = plans;
  const { planId, amount, tenure, tenureUnit, txnId } = plan;
  // Stored without `txnId`, so the id can only come from the plans of this session.
  await captureEmiIntent({ planId, amount, tenure, tenureUnit });
  says('pending', 99);
  // Both plans have the same `planId` and amount but are stored under different ids. The pending
  // payments keep them from being "over", so with two purchases both match and no id is returned.
  for (const id of [txnId, 'other'].slice(0, purchases)) await payFirst({ ...plan, txnId: id });
  const navigate = jest.fn();
  await useBalanceEmi.getState().handleConvertBalanceEmiDrawer({ navigate, isFocused: () => true });
  const [[page, { paymentInformation }]] = navigate.mock.calls;
  expect([page, paymentInformation.requestData.txnId]).toEqual([
    'PaymentConfirmation',
    purchases === 1 ? txnId : undefined,
  ]);
});
