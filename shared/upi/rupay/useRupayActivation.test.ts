/*
 * Runs the UPI flows against the sandbox backend and a simulated phone, from `checkEligibility` to
 * the page that opens. Each test prepares the sandbox person, the phone or the next response,
 * starts a flow, and then compares the dialog in the store, the recorded navigation and the
 * requests sent. The stores are shared by the tests, so `beforeEach` signs in again and reloads
 * the cards and the configuration.
 */
import { waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { upiSdk } from '../../../platform/upiSdk';
import { linkedUpi } from '../../../sandbox/records/upi';
import { mockNextResponse, personNamed, phone, requests, signInAs } from '../../../sandbox/testing';
import { CardDetailsList } from '../../card/details/CardDetailsList';
import { RupayActivation } from '../../card/rupay/RupayActivation';
import { getQuorvelUpiState } from '../bridge/upiTiles';
import { openStatus } from '../payment/openStatus';
import { markRead } from '../payment/useUnreadResult';
import { useUpiLock } from '../useUpiLock';
import { useUpiManagement } from '../useUpiManagement';
import { useRupayActivation } from './useRupayActivation';

/**
 * Collects the arguments of both `navigate` and `push`, such as `['RupayActivation']` or `['UPI',
 * {…}]`, in the order of the calls.
 */
const opened: unknown[][] = [];
const navigation = {
  navigate: (...route: unknown[]) => void opened.push(route),
  push: (...route: unknown[]) => void opened.push(route),
};
const store = () => useRupayActivation.getState();
const start = (processType: string) => store().checkEligibility(processType, { navigation });

beforeEach(async () => {
  // Empties the array in place, because `navigation` keeps writing to this same array.
  opened.length = 0;
  await signInAs('ishita');
  await new CardDetailsList().refreshCardDetailList();
  RupayActivation.loadConfig({ UPI: { featureConfig: { upiEnabled: true, rupayEnabled: true } } });
});
// Puts back the methods replaced by `jest.spyOn`, such as `toast.show` and `upiSdk.process`, for
// the next test.
afterEach(() => jest.restoreAllMocks());

test('after the customer has activated their RuPay card, the UPI setup starts', async () => {
  const flows: string[] = [];
  const stop = RupayActivation.eventSubscriber.addListener('SETUP', () => flows.push('SETUP'));
  expect(await RupayActivation.getRupayState()).toBe('SETUP');
  await start('RUPAY_UPI_SETUP');
  // The second start imitates a customer who presses the button again before activating the card.
  await start('RUPAY_UPI_SETUP');
  expect(opened.at(-1)).toEqual(['RupayActivation']);

  await store().startActivation();
  expect(store()).toMatchObject({ isActivating: false, modalState: 'HIDDEN' });
  expect(await new CardDetailsList().getCard('RUPAY')).toMatchObject({ cardStatus: 'ACTIVE' });
  expect(await RupayActivation.getRupayState()).toBe('ACTIVATED');

  // Two starts and two success events must still give a single "SETUP". Otherwise the setup would
  // start several times.
  RupayActivation.eventSubscriber.emitEvent('RUPAY_ACTIVATION_SUCCESS');
  RupayActivation.eventSubscriber.emitEvent('RUPAY_ACTIVATION_SUCCESS');
  expect(flows).toEqual(['SETUP']);
  stop();
});

test('if the response to the activation of a RuPay card is lost, the app checks whether the card is active', async () => {
  const show = jest.spyOn(toast, 'show');
  mockNextResponse({ key: 'retrieveCard', isLost: true });
  await store().startActivation();
  expect(await RupayActivation.getRupayState()).toBe('ACTIVATED');
  // A lost response alone is no failure: the card turned out to be active, so no error toast may
  // appear.
  expect(show).not.toHaveBeenCalled();
});

test('the activation of the RuPay card can be retried after an error', async () => {
  mockNextResponse({ key: 'retrieveCard', status: 500 });
  await store().startActivation();
  expect(await RupayActivation.getRupayState()).toBe('SETUP');

  // Now the activation goes through and the error hits the `cardStatus` request instead, which
  // must not undo the result.
  mockNextResponse({ key: 'cardStatus', status: 500 });
  await store().startActivation();
  expect(await RupayActivation.getRupayState()).toBe('ACTIVATED');
});

// The last two columns are the expected dialog and the number of opened pages. Without a card,
// `RUPAY_SETUP` ends at the dialog, while `RUPAY_UPI_SETUP` continues as `SETUP`, which is also
// the process type that the page receives.
test.each([
  ['activating only the card stops with a message', 'RUPAY_SETUP', 'NOT_ELIGIBLE', 0],
  ['the UPI setup continues without the card', 'RUPAY_UPI_SETUP', 'HIDDEN', 1],
])('if the customer has no RuPay card, %s', async (_, processType, notice, pages) => {
  // Removes the last card in the person's list, so the test relies on the RuPay card being the
  // last one.
  personNamed('ishita').cards.pop();
  await start(processType);
  expect(store().statusModalState).toBe(notice);
  expect(opened).toHaveLength(pages);
  if (pages)
    expect(opened[0]).toEqual(['UPI', expect.objectContaining({ status: 'FRESH', processType: 'SETUP' })]);
});

test('if the customer’s phone is already linked to UPI, "Scan and Pay" opens without a new UPI setup', async () => {
  personNamed('ishita').upi = linkedUpi('ishita@qv');
  // An error from this request must not keep a linked customer away from the UPI pages.
  mockNextResponse({ key: 'upiEligibility', status: 417 });
  await start('SCAN_AND_PAY');
  expect(opened).toEqual([
    [
      'UPI',
      { status: 'LINKED', processType: 'SCAN_AND_PAY', data: expect.objectContaining({ error: false }) },
    ],
  ]);
  expect(requests('setLinkedAccounts')[0].body).toMatchObject({
    vpaList: [
      { vpa: 'ishita@qv', accounts: [{ accountType: 'SAVINGS', accountReferenceId: 'ref-ishita@qv-1' }] },
    ],
  });
  // `toEqual` on the whole list also checks the order and that no further status update was sent.
  expect(requests('updateUpiStatus').map(({ body }) => body)).toEqual([
    { upiLiteEnabled: false },
    { status: 'ACTIVE' },
  ]);
});

test('moving UPI to a new phone deactivates UPI on the old phone and starts the SIM verification on the new phone', async () => {
  await start('REACTIVATE_UPI');
  expect(requests('updateUpiStatus').map(({ body }) => body)).toEqual([{ status: 'INACTIVE' }]);
  expect(useUpiManagement.getState().reactivationUiState).toBe('SIM_VERIFICATION');
  expect(store().statusModalState).toBe('HIDDEN');
});

test.each(['denied', 'blocked'] as const)(
  'the UPI setup can be retried after a phone permission was %s',
  async (answer) => {
    phone.permissionAnswer = answer;
    await start('SETUP');
    // The name of the dialog is built from the answer: "denied" becomes
    // `PERMISSION_REQUIRED_DENIED`.
    expect(store().statusModalState).toBe(`PERMISSION_REQUIRED_${answer.toUpperCase()}`);
    expect(opened).toEqual([]);

    // `retry` reaches the flow through this "SETUP" listener, which takes the place of a page that
    // would start the setup.
    const stop = RupayActivation.eventSubscriber.addListener('SETUP', () => start('SETUP'));
    Object.assign(phone.permissions, {
      SEND_SMS: 'granted',
      READ_PHONE_STATE: 'granted',
      LOCATION: 'granted',
    });
    store().retry();
    // The listener is removed right after `retry`, so the test passes only if the event is sent
    // synchronously.
    stop();
    // The flow started by the listener can't be awaited from here, so the test polls for its page.
    await waitFor(() => expect(opened).toEqual([['UPI', expect.objectContaining({ status: 'FRESH' })]]));
    expect(store().statusModalState).toBe('HIDDEN');
  },
);

test('if the payment SDK fails to start during the UPI setup, the customer can try again', async () => {
  phone.upiSdkStarts = false;
  await start('SETUP');
  expect(store().statusModalState).toBe('ERROR');
  phone.upiSdkStarts = true;
  await start('SETUP');
  expect(opened).toHaveLength(1);
  // The second request shows that a failed start isn't remembered: the next flow starts the SDK
  // again.
  expect(requests('initiateUpiSdk')).toHaveLength(2);
});

/**
 * Makes the SDK answer each request with the given event, under the `requestId` of that request.
 * Returns the spy, so that a test can count the calls.
 */
const sdkAnswers = (event: object) =>
  jest.spyOn(upiSdk, 'process').mockImplementation((text) => {
    const { requestId } = JSON.parse(text);
    phone.send('sdk', { event: 'upi', payload: { event: 'process_result', requestId, ...event } });
  });

test.each([
  ['an error message', { error: true, errorCode: 'JP_012', errorMessage: 'Bank is down' }, 'Bank is down'],
  ['a failure without a code', { payload: { status: 'FAILURE' } }, /bad day/],
  ['an unknown status', { payload: { status: 'HALF' } }, /bad day/],
])('the UPI setup shows an error if the payment SDK responds with %s', async (_, event, line) => {
  sdkAnswers(event);
  await start('SETUP');
  // A string stands for a message from the SDK, which is shown as a single line. A pattern stands
  // for the default message, which has two lines, so any second string is accepted.
  expect(store()).toMatchObject({
    statusModalState: 'ERROR',
    errorMessage: [expect.stringMatching(line), ...(line instanceof RegExp ? [expect.any(String)] : [])],
  });
  expect(opened).toEqual([]);
});

test('if the payment SDK reports missing permissions, the UPI setup retries once and then shows an error', async () => {
  const process = sdkAnswers({ error: true, errorCode: 'JP_018', errorMessage: 'Permissions are missing' });
  await start('SETUP');
  // The first call belongs to the original attempt and the second to the restart. After that the
  // flow gives up.
  expect(process).toHaveBeenCalledTimes(2);
  expect(store().statusModalState).toBe('ERROR');
});

test('if a second UPI flow starts while the first flow is still loading, only the page of the second flow opens', async () => {
  // Not awaited, so the dialog closes while the flow is still waiting for its first result.
  const closed = start('SETUP');
  store().closeStatusModal();
  await closed;
  expect(opened).toEqual([]);

  // Both calls register their flow before either one gets past its first `await`, so the first
  // flow is already outdated when it continues.
  await Promise.all([start('MANAGEMENT'), start('SCAN_AND_PAY')]);
  expect(opened).toEqual([['UPI', expect.objectContaining({ processType: 'SCAN_AND_PAY' })]]);
});

test.each(['UPDATE_REQUIRED', 'ACCESS_LOCKED'] as const)(
  'if UPI is locked for the reason %s, the UPI setup shows this reason instead of starting',
  async (lock) => {
    useUpiLock.getState().lock(lock);
    await start('SETUP');
    expect(store().statusModalState).toBe(lock);
    // The lock is checked before anything else, so no session token may have been requested.
    expect(requests('upiSessionToken')).toEqual([]);
  },
);

test('`toggleModalState` ignores unknown dialog names and keeps the current dialog open', () => {
  store().toggleModalState('TERMS');
  // Every object inherits `toString`, so a lookup that includes inherited names would wrongly
  // accept it as a dialog.
  store().toggleModalState('toString');
  expect(store().modalState).toBe('TERMS');
});

test('if the customer hasn’t set up UPI yet, the UPI tile on the home page opens the setup', async () => {
  // Asks for the state again on every call, so each expectation sees the latest person and
  // configuration.
  const tile = async () => (await getQuorvelUpiState())?.redirectionAction.redirectValue;
  expect(await tile()).toBe('RUPAY_UPI_SETUP');
  personNamed('ishita').upi = linkedUpi('ishita@qv');
  expect(await tile()).toBe('SCAN_AND_PAY');
  // With `upiEnabled` missing, the tile offers only the card, although this customer is linked to
  // UPI.
  RupayActivation.loadConfig({ UPI: { featureConfig: { rupayEnabled: true } } });
  expect(await tile()).toBe('RUPAY_SETUP');
  RupayActivation.loadConfig({});
  expect(await tile()).toBeUndefined();
});

test('if a payment result appears while a UPI page is loading, the result stays visible until the customer closes it', async () => {
  personNamed('ishita').upi = linkedUpi('ishita@qv');
  const onTheWay = start('PENDING_TRANSACTIONS');
  // Marks a result as unread while the flow is still loading, so the flow hands its page to
  // `openAfterResult` instead of opening it.
  openStatus({ status: 'SUCCESS' }, { paymentData: {} });
  await onTheWay;
  expect(opened).toEqual([]);
  // Runs the delayed callback synchronously, so the page can be checked on the next line without
  // waiting.
  markRead();
  expect(opened).toHaveLength(1);

  // A new flow opens immediately, because the customer has seen the result.
  openStatus({ status: 'SUCCESS' }, { paymentData: {} });
  await start('PENDING_TRANSACTIONS');
  expect(opened).toHaveLength(2);
});
