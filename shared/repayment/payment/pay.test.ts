import { endSession } from '../../../core/session/endSession';
import { toast } from '../../../platform/toast';
import { upiSdk } from '../../../platform/upiSdk';
import { answerNext, phone, requests, signInAs } from '../../../sandbox/testing';
import { QuorvelUPISDK } from '../../upi/sdk/QuorvelUPISDK';
import { balances } from '../balances';
import { followOpenPayment } from './followOpenPayment';
import { pay } from './pay';
import { usePaymentSdk } from './usePaymentSdk';

// Nobody waits for the two seconds between the questions.
jest.mock('../../../core/helpers/sleep', () => ({ sleep: () => Promise.resolve() }));
jest.mock('./followOpenPayment', () => ({ followOpenPayment: jest.fn() }));

const { leave } = usePaymentSdk.getState();
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

let told: string[];
beforeEach(async () => {
  await signInAs('asha');
  await balances.read();
  new QuorvelUPISDK().terminate();
  told = [];
  jest.spyOn(toast, 'show').mockImplementation((text) => void told.push(text));
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.mocked(followOpenPayment).mockClear();
});

const bodies = (key: string) => requests(key).map(({ body }) => body);
const says = (state: string, times = 1) =>
  answerNext({ key: 'jusPayConfirmPayment', status: 200, body: { response: { state } }, times });

test.each([
  ['Pay', { payment: { state: 'success', amount: 625 } }, true, []],
  ['Be declined', { payment: { state: 'failed' } }, false, []],
  ['Cancel', undefined, true, ['Repayment Cancelled']],
  ['Back', undefined, true, []],
])('"%s" on the SDK’s page ends as %p', async (choice, end, isBillOld, toasts) => {
  phone.sdkChoices = [choice];
  const settled = await pay({ amount: 625 });
  if (end) expect(settled).toMatchObject(end);
  else expect(settled).toBeUndefined();
  expect(bodies('jusPayProcessPayment')).toMatchObject([
    { amount: 625, additionalData: { channel: 'APP', repaymentType: 'NORMAL_REP' } },
  ]);
  expect(requests('jusPayConfirmPayment')).toHaveLength(1);
  expect(balances.isOld()).toBe(isBillOld);
  expect(told).toEqual(toasts);
  expect(followOpenPayment).not.toHaveBeenCalled();
});

test('two presses make one payment; an amount of nothing makes none', async () => {
  const ends = await Promise.all([pay({ amount: 625 }), pay({ amount: 625 }), pay({ amount: 0 })]);
  expect(ends).toEqual([expect.objectContaining({ isLate: false }), undefined, undefined]);
  expect(requests('jusPayProcessPayment')).toHaveLength(1);
  expect(await pay({ amount: 0 })).toBeUndefined();
  expect(requests('jusPayProcessPayment')).toHaveLength(1);
});

test.each([
  'pending',
  // A word that the app doesn’t know is no refusal.
  'under_review',
])('a payment that is "%s" is asked for five times more, and then it is open', async (state) => {
  says(state, 6);
  expect(await pay({ amount: 625 })).toBe('open');
  expect(requests('jusPayConfirmPayment')).toHaveLength(6);
  expect(told).toEqual(['We will notify about your payment soon']);
  expect(followOpenPayment).toHaveBeenCalledTimes(1);
  expect(balances.isOld()).toBe(true);
});

test('what the company says in between counts', async () => {
  says('pending', 3);
  expect(await pay({ amount: 625 })).toMatchObject({
    isLate: true,
    payment: { state: 'success' },
  });
  expect(told).toEqual([]);
});

test.each([
  ['lost', { isLost: true }],
  ['nonsense', { status: 200, body: { response: 'yes' } }],
])('a confirmation that is %s never means that the payment failed', async (_, answer) => {
  answerNext({ key: 'jusPayConfirmPayment', ...answer });
  expect(await pay({ amount: 625 })).toBe('open');
  expect(told).toEqual(['We will update your payment status soon']);
  expect(followOpenPayment).toHaveBeenCalledTimes(1);
  expect(balances.isOld()).toBe(true);
});

test.each([
  ['the SDK doesn’t start', () => (phone.upiSdkStarts = false)],
  ['the company prepares nothing', () => answerNext({ key: 'jusPayProcessPayment', status: 500 })],
])('nothing is paid where %s, and the next press can', async (_, happens) => {
  happens();
  expect(await pay({ amount: 625 })).toBeUndefined();
  expect(told).toEqual(['Please try after sometime']);
  phone.upiSdkStarts = true;
  expect(await pay({ amount: 625 })).toBeDefined();
});

test('a page that is left before the payment opens gets none, and whoever comes next can pay', async () => {
  const process = jest.spyOn(upiSdk, 'process');
  answerNext({ key: 'jusPayProcessPayment', delayMs: 30 });
  const first = pay({ amount: 625 });
  await settle();
  leave();
  expect(await pay({ amount: 100 })).toMatchObject({ payment: { amount: 100 } });
  expect(await first).toBeUndefined();
  expect(process).toHaveBeenCalledTimes(1);
  expect(told).toEqual([]);
});

test('a payment ends with the session: nothing of it reaches the next customer', async () => {
  jest.spyOn(upiSdk, 'process').mockImplementation(() => {});
  pay({ amount: 625 });
  await settle();
  endSession();
  await signInAs('zoya');
  await settle();
  expect(usePaymentSdk.getState().stage).toBeNull();
  expect(requests('jusPayConfirmPayment')).toHaveLength(0);
  expect(told).toEqual([]);
});
