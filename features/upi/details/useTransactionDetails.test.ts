/*
 * Checks first how the shared helpers turn types and bank response codes into texts, then how the
 * store behaves with SDK responses from the sandbox. The tests of the store sign in first, because
 * the status request needs the VPA of a signed-in customer. They call the store's method directly
 * and read the state afterwards, without rendering the page.
 */
import { upiSdk } from '../../../platform/upiSdk';
import { mockNextResponse, phone, signInAs } from '../../../sandbox/testing';
import { upiSession } from '../../../shared/upi/bridge/sessionToken';
import {
  getStatusPillData,
  getTimelineUiData,
  getTitleBar,
} from '../../../shared/upi/details/transactionParts';
import { getTransactionType } from '../../../shared/upi/details/transactionTypes';
import { useTransactionDetails } from './useTransactionDetails';

const details = () => useTransactionDetails.getState();
/**
 * `index` selects a transaction in the sandbox: the tests below use 0 for a payment to a person
 * and 6 for one to a merchant. `selfInitiated` is a string, not a boolean.
 */
const reference = (index: number, type = 'PAY') => ({
  upiRequestId: `QVHasha@qv${index}`,
  type,
  selfInitiated: 'true',
});

// The customer is debited by a payment that they started or by a collect request that someone else
// started. The other two combinations credit them, and an unknown type gives `null`.
test.each([
  ['PAY', 'true', 'CUSTOMER_DEBITED_VIA_PAY'],
  ['PAY', 'false', 'CUSTOMER_CREDITED_VIA_PAY'],
  ['COLLECT', 'true', 'CUSTOMER_CREDITED_VIA_COLLECT'],
  ['COLLECT', 'false', 'CUSTOMER_DEBITED_VIA_COLLECT'],
  ['REFUND', 'true', null],
])(
  'for a UPI transaction with the type "%s" and `selfInitiated` "%s", `getTransactionType` returns %s',
  (type, selfInitiated, kind) => {
    expect(getTransactionType({ type, selfInitiated })).toBe(kind);
  },
);

test.each([
  ['00', 'Transaction Completed', 'Paid', undefined],
  ['01', 'Transaction Pending', 'Pending', undefined],
  ['ZA', 'Transaction Declined', 'Declined', undefined],
  ['U69', 'Transaction Expired', 'Expired', undefined],
  ['Z9', 'Transaction Failed', 'Failed', 'Insufficient funds'],
])(
  'a UPI payment with the bank’s response code %s shows "%s"',
  (gatewayResponseCode, header, text, errorMessage) => {
    // The bank's message is the same in all rows, but only the row for `Z9` expects an error text,
    // converted from capitals to `Insufficient funds`.
    const transaction = {
      type: 'CUSTOMER_DEBITED_VIA_PAY',
      gatewayResponseCode,
      gatewayResponseMessage: 'INSUFFICIENT FUNDS',
    };
    // Index 1 is the second step of the timeline, the one whose header depends on the response
    // code.
    expect(getTimelineUiData(transaction)[1].header).toBe(header);
    expect(getStatusPillData(transaction)).toMatchObject({ text, ...(errorMessage && { errorMessage }) });
  },
);

test('a UPI payment is shown as pending if the bank’s response code is missing', () => {
  const transaction = { type: 'CUSTOMER_DEBITED_VIA_PAY', payeeName: 'Ravi', amount: '10' };
  expect(getTimelineUiData(transaction)).toEqual([]);
  expect(getStatusPillData(transaction).text).toBe('Pending');
  expect(getTitleBar({ ...transaction, transactionTimestamp: '2024-03-05T14:05:00' })).toMatchObject({
    logo: 'R',
    transactionTime: '05 Mar, 24 at 14:05 PM',
  });
});

// With `selfInitiated` set to `true`, the collect request credits the customer, so `getButtons`
// returns early without looking up the payee.
test.each([
  ['a payment to a person: pay again', 0, 'PAY', { showPayAgain: true, showRaiseComplaint: false }],
  ['a payment to a merchant: complain', 6, 'PAY', { showPayAgain: false, showRaiseComplaint: true }],
  ['a collect request: no button', 0, 'COLLECT', { showPayAgain: false, showRaiseComplaint: false }],
])(
  'the UPI transaction details offer to pay again or to complain, depending on the transaction: %s',
  async (_, index, type, buttons) => {
    await signInAs('asha');
    await details().getTransactionDetails(reference(index, type));
    expect(details().transactionDetails?.uiData).toMatchObject({
      buttons,
      receivedFrom: { bankName: 'Arbor Bank XX4321', logo: 'tree', utr: expect.stringMatching(/^UTR : 411/) },
    });
  },
);

/** Mocks the payload of the next SDK response. */
const sayNext = (payload: object) =>
  jest.spyOn(upiSdk, 'process').mockImplementationOnce((request) => {
    // The response has to repeat the ID of the request, so that it can be matched to the call that
    // is waiting for it.
    const { requestId } = JSON.parse(request);
    phone.send('sdk', {
      event: 'upi',
      payload: { event: 'process_result', requestId, error: false, payload },
    });
  });

test('the details of a pending UPI payment have no button to pay again', async () => {
  await signInAs('asha');
  // Loads the session data before the mock is set. `sayNext` replaces a single SDK call, and that
  // call has to be the status request.
  const { vpaAccounts } = await upiSession.ensureData();
  expect(vpaAccounts).not.toHaveLength(0);
  const payee = { payeeName: 'Ravi Kumar', payeeVpa: 'ravi@arbor', amount: '75.00' };
  // The response code is in the nested object here, so this also covers the merge of both levels
  // in `getTransactionStatus`.
  sayNext({ ...payee, transactionStatus: { gatewayResponseCode: '01', gatewayResponseMessage: 'Pending' } });
  await details().getTransactionDetails(reference(0));
  expect(details().transactionDetails?.uiData).toMatchObject({
    statusPillData: { text: 'Pending' },
    buttons: { showPayAgain: false },
  });

  // The same payee without any response code: the store must report an error instead of showing
  // details with a guessed status.
  sayNext(payee);
  await details().getTransactionDetails(reference(0));
  expect(details().transactionDetailsState).toBe('ERROR');
});

test('a late response for another UPI transaction doesn’t replace the details of the open transaction', async () => {
  await signInAs('asha');
  // The missing `type` makes this call fail before a status request, so the calls below also show
  // that the store recovers from an error.
  await details().getTransactionDetails({ upiRequestId: 'x' });
  expect(details().transactionDetailsState).toBe('ERROR');
  // Delays only the next status response, so the first of the two calls below finishes after the
  // second.
  mockNextResponse({ key: 'getTransactionStatusPayload', delayMs: 50 });
  const late = details().getTransactionDetails(reference(0));
  await details().getTransactionDetails(reference(5));
  // Waits until the slow call has had its chance to change the store. Without this line, the check
  // could pass before the late response arrives.
  await late;
  expect(details().transactionDetails?.uiData.transactionData.gatewayTransactionId).toBe('QVHasha@qv5');
});
