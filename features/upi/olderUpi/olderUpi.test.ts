/*
 * Runs the requests, payments and registration of the older UPI service against the sandbox
 * backend, with a new sign-in before each test. The access token from this sign-in is refused at
 * first, so a test without a mocked answer also passes through a token renewal. mockNextResponse
 * changes the answer for one endpoint, requests() shows what was sent, and the ledger shows which
 * payments were really made. Tests of collect requests must call refreshLanding first, because
 * they take the request from UPI_LANDING_DATA.
 */
import { waitFor } from '@testing-library/react-native';
import { authSession } from '../../../core/session/authSession';
import { endSession } from '../../../core/session/endSession';
import { olderSecureStore } from '../../../platform/secureStore';
import { toast } from '../../../platform/toast';
import { olderLedger } from '../../../sandbox/answers/olderUpi';
import { mockNextResponse, personNamed, requests, signInAs } from '../../../sandbox/testing';
import { forgetPsp, readPspToken, readUpiId } from '../../../shared/upi/pspItems';
import { askPsp } from './askPsp';
import { declineRequest } from './declineRequest';
import { outcomeOf, sendPayment } from './paymentOutcome';
import { type Registration, registerUpi } from './registerUpi';
import { refreshLanding, UPI_LANDING_DATA } from './UPI_LANDING_DATA';

beforeEach(() => signInAs('gulab'));

const order = { payeeVpa: 'ravi@arbor', payeeName: 'Ravi', amount: '250.00', remarks: 'UPI' };
/**
 * A function, so that each call reads the ledger as it is at that moment.
 */
const paid = () => olderLedger(personNamed('gulab'));

test('if several requests fail because the UPI access token has expired, the token is renewed only once', async () => {
  const asked = { payeeVpa: 'ravi@arbor' };
  // The delay makes this refusal arrive later than the other two. If the renewal is already over
  // by then, renew finds a different token in the storage and returns it without using the refresh
  // token again.
  mockNextResponse({ key: 'fetchRecentMerchants', status: 401, delayMs: 50 });
  const answers = await Promise.all([
    askPsp('validateVpa', asked),
    askPsp('viewPendingRequests', {}),
    askPsp('fetchRecentMerchants', {}),
  ]);
  expect(answers.map(({ status }) => status)).toEqual([200, 200, 200]);
  expect(requests('refreshToken')).toHaveLength(1);
  // Two equal bodies: the refused request and its repetition with the new token.
  expect(requests('validateVpa').map(({ body }) => body)).toEqual([asked, asked]);
  // The renewal replaces only the two tokens and must keep the other fields of the stored item.
  expect(await readPspToken()).toMatchObject({ kept: 'as it was' });
});

test('if the customer logs out while the UPI access token is being renewed, UPI requests still work after the next login', async () => {
  // Keeps the renewal running long enough for the logout and the next login to happen during it.
  mockNextResponse({ key: 'refreshToken', delayMs: 500 });
  const { sessionId } = authSession;
  // Isn't awaited, because the logout must come before its answer.
  askPsp('viewPendingRequests', {});
  await waitFor(() => expect(requests('refreshToken')).toHaveLength(1));
  endSession();
  // Restoring the session id stands for the next login of the same customer.
  authSession.sessionId = sessionId;
  expect(await askPsp('viewPendingRequests', {})).toMatchObject({ status: 200 });
});

test('a UPI request isn’t sent if the app has no valid access token', async () => {
  // Without a response, renew returns NOT_SENT and the old token stays stored. That lets the next
  // request try another renewal, which the 403 below turns into SIGNED_OUT.
  mockNextResponse({ key: 'refreshToken', status: 0 });
  expect(await askPsp('viewPendingRequests', {})).toEqual({ status: 'NOT_SENT' });
  mockNextResponse({ key: 'refreshToken', status: 403 });
  expect(await sendPayment(order)).toMatchObject({ state_text: 'Failed', isSignedOut: true });
  // Without a stored token, askPsp stops before any request, so the payment has definitely failed
  // and "Retry" is right.
  await forgetPsp();
  expect(await sendPayment(order)).toMatchObject({ state_text: 'Failed', button_text: 'Retry' });
  expect(paid()).toEqual([]);
});

test('if the phone has no space to store a new UPI token, the app doesn’t request the token', async () => {
  // Makes the trial write of the old token fail, which comes before the refresh request in renew.
  const write = jest.spyOn(olderSecureStore, 'setString').mockRejectedValue(new Error('No space left'));
  expect(await askPsp('viewPendingRequests', {})).toEqual({ status: 'NOT_SENT' });
  expect(requests('refreshToken')).toHaveLength(0);
  write.mockRestore();
  // Succeeds only because the refresh token wasn't used up while the storage was failing.
  expect(await askPsp('viewPendingRequests', {})).toMatchObject({ status: 200 });
});

const ofPayment = (status: string) => ({ upiPaymentDetails: { status, txnId: 'T9' } });
// Columns: status shown, description, HTTP status, body, button and transaction number. The number
// is read from the body only with the HTTP status 202, so the row with 200 shows "N/A" although
// its body contains T9.
test.each([
  ['Success', 'the status "success"', 202, ofPayment('success'), 'Done', 'T9'],
  ['Pending', 'the status "in-progress"', 202, ofPayment('in-progress'), 'Done', 'T9'],
  ['Failed', 'the status "failure"', 202, ofPayment('failure'), 'Retry', 'T9'],
  ['Pending', 'an unknown status', 202, ofPayment('who knows'), 'Done', 'T9'],
  ['Failed', 'the HTTP status 200 instead of 202', 200, ofPayment('success'), 'Retry', 'N/A'],
  ['Failed', 'the HTTP status 403', 403, {}, 'Retry', 'N/A'],
  ['Pending', 'the HTTP status 502', 502, {}, 'Done', 'N/A'],
  ['Pending', 'no response', 'LOST' as const, undefined, 'Done', 'N/A'],
])(
  'a UPI payment is shown as "%s" if the backend returns %s',
  (state_text, _, status, data, button_text, transactionNumber) => {
    expect(outcomeOf({ status, data })).toMatchObject({ state_text, button_text, transactionNumber });
  },
);

test('if the access token has expired, a UPI payment still succeeds and is made only once', async () => {
  expect(await sendPayment(order)).toMatchObject({ state_text: 'Success', transactionNumber: 'T1' });
  expect(paid()).toEqual([{ payeeVpa: 'ravi@arbor', amount: '250.00' }]);
});

// The repeated approval is refused the second time, but the request is no longer pending, so
// "Failed" becomes "Pending" and the ledger holds one payment. In the other two rows the request
// is still pending, so "Failed" stays. The status is at the top level of the body here, unlike in
// ofPayment.
test.each([
  ['Pending', 'arrives twice', { isRepeated: true }, 'Done', 1],
  ['Failed', 'fails at the bank', { status: 202, body: { status: 'failure' } }, 'Retry', 0],
  ['Failed', 'is refused by the backend', { status: 403 }, 'Retry', 0],
])(
  'an approved collect request is shown as "%s" if the approval %s',
  async (state_text, _, answer, button_text, payments) => {
    await refreshLanding();
    const [{ PenTxnId: txnId, PenAmount: amount }] = UPI_LANDING_DATA.pendingRequests;
    mockNextResponse({ key: 'confirmCollect', ...answer });
    const request = { paymentMethod: 'CollectMoney', txnId, amount, name: 'Ravi Kumar' };
    expect(await sendPayment(request)).toMatchObject({ state_text, button_text, transactionNumber: txnId });
    expect(paid()).toHaveLength(payments);
  },
);

// With a lost or repeated answer, the response alone doesn't prove the decline. declineRequest
// then checks whether the request is still pending, and counts it as declined if it isn't.
test.each([
  ['succeeded', {}, true, 'You declined the payment request'],
  ['succeeded, although its response was lost', { isLost: true }, true, 'You declined the payment request'],
  ['succeeded, although it arrived twice', { isRepeated: true }, true, 'You declined the payment request'],
  ['was refused', { status: 403 }, false, 'We couldn’t decline the payment request. Please try again'],
  [
    'is still pending',
    { status: 202, body: { status: 'pending' } },
    false,
    'We couldn’t confirm if the payment request was declined. Please check it again later',
  ],
])(
  'the customer sees the right message if the decline of a collect request %s',
  async (_, answer, isDeclined, told) => {
    const tell = jest.spyOn(toast, 'show');
    await refreshLanding();
    const [request] = UPI_LANDING_DATA.pendingRequests;
    // The first row has no mocked answer, so the sandbox itself handles the decline.
    if (Object.keys(answer).length > 0) mockNextResponse({ key: 'confirmCollect', ...answer });
    expect(await declineRequest({ txnId: request?.PenTxnId, amount: request?.PenAmount })).toBe(isDeclined);
    // Compares only the text of the last toast, not its duration.
    expect(tell.mock.lastCall?.[0]).toBe(told);
  },
);

/**
 * Merges the changes in the order in which they are shown, so the result holds the last value of
 * each field, as a page would show it.
 */
async function register(): Promise<Partial<Registration>> {
  const shown: Partial<Registration> = {};
  await registerUpi('e1', (changes) => Object.assign(shown, changes));
  return shown;
}

test('registering for UPI a second time doesn’t create a second UPI ID', async () => {
  // Three failures are the most that can be survived, because the fourth attempt is the last.
  mockNextResponse({ key: 'verifyEncryptedMessage', status: 500, times: 3 });
  expect(await register()).toMatchObject({ createdActivatedState: 'success', userUpiVpa: 'gulab@qvold' });
  expect(await register()).toMatchObject({ createdActivatedState: 'success', userUpiVpa: 'gulab@qvold' });
  // The second registration gets the existing UPI ID from the verification, so it doesn't reach
  // generateVpa.
  expect(requests('generateVpa')).toHaveLength(1);
  expect(await readUpiId()).toBe('gulab@qvold');
  await forgetPsp();
  expect(await readUpiId()).toBeUndefined();
});

// The verification must fail four times to use up its attempts. custRegUpi isn't repeated, so one
// failure is enough.
test.each([
  ['verifyEncryptedMessage', 4, { verifyingState: 'failed' }],
  ['custRegUpi', 1, { verifyingState: 'success', creatingActivatingState: 'failed' }],
] as const)('the registration for UPI stops if the request "%s" fails', async (key, times, state) => {
  mockNextResponse({ key, status: 500, times });
  expect(await register()).toMatchObject({ ...state, createdActivatedState: 'processing' });
});

test('if the recent merchants can’t be loaded, the home page of the older UPI service keeps the previous list of merchants', async () => {
  mockNextResponse({ key: 'fetchRecentMerchants', status: 404 });
  const { recentMerchants } = UPI_LANDING_DATA;
  await refreshLanding();
  expect(UPI_LANDING_DATA.pendingRequests.map(({ PenPayeeName }) => PenPayeeName)).toEqual(['Ravi Kumar']);
  // toBe compares the reference, so even an equal copy of the list would fail here.
  expect(UPI_LANDING_DATA.recentMerchants).toBe(recentMerchants);
});
