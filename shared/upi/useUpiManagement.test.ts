/*
 * Runs the UPI section of the home page against the sandbox, where a simulated payment SDK and
 * backend answer the real store code. `signIn` prepares the session, the cards and the RuPay
 * configuration of a sandbox customer, and a test then drives `useUpiManagement` and looks at the
 * store, the recorded requests or the customer's sandbox record. Calls to `navigate` on the
 * navigation service land in `opened` and don't change the page. `phone.sdkChoices` lists in
 * advance what the customer picks on the SDK's pages.
 */
import { waitFor } from '@testing-library/react-native';
import { NavigationService } from '../../core/navigation/NavigationService';
import { setRoutePaths } from '../../core/navigation/navigate';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { resetAllState } from '../../features/upi/resetAllState';
import { upiSdk } from '../../platform/upiSdk';
import { linkedUpi, upi } from '../../sandbox/records/upi';
import { mockNextResponse, personNamed, phone, requests, signInAs } from '../../sandbox/testing';
import { CardDetailsList } from '../card/details/CardDetailsList';
import { RupayActivation } from '../card/rupay/RupayActivation';
import { checkUpiStatus } from './bridge/checkUpiStatus';
import { getVpaAccounts } from './bridge/linkedAccounts';
import { useExploreDashboard } from './explore/useExploreDashboard';
import { useDashboardStore } from './home/useDashboardStore';
import { useQuorvelUpi } from './useQuorvelUpi';
import { useUpiLock } from './useUpiLock';
import { useUpiManagement } from './useUpiManagement';
import { useUpiPayment } from './useUpiPayment';

/**
 * Reads the state anew on each call, so that a check after an `await` sees the values that were
 * set in the meantime.
 */
const store = () => useUpiManagement.getState();
const opened: unknown[][] = [];
/**
 * Runs the callback at once, as on a page that is already focused. `startProcess` sends its way
 * back through this function.
 */
const whenFocused = (lead: () => void) => lead();

/**
 * The store reads the mobile number from `GLOBAL_DATA` and not from the signed-in person, so it
 * has to be set here before a test loads the UPI ID.
 */
async function signIn(name: string) {
  const person = await signInAs(name);
  GLOBAL_DATA.mobileNumber = person.mobile;
  // Customers who use only UPI have no card.
  if (person.cards.length > 0) await new CardDetailsList().refreshCardDetailList();
  const { isSwitchLive } = person;
  // This is false for a customer without cards, because `some` returns false for an empty list.
  const rupayEnabled = person.cards.some(({ network }) => network === 'RUPAY');
  RupayActivation.loadConfig({
    UPI: { featureConfig: { upiEnabled: true, rupayEnabled, isSwitchLive, iin: '508534' } },
  });
  return person;
}

beforeEach(() => {
  // Emptied in place, because `opened` is a constant that the mock and the tests share.
  opened.length = 0;
  setRoutePaths({ DashBoardHome: ['DashBoardHome'], HomeScreen: ['HomeScreen'] });
  jest
    .spyOn(NavigationService.prototype, 'navigate')
    .mockImplementation((...route: unknown[]) => void opened.push(route));
});
afterEach(() => jest.restoreAllMocks());

test('if the UPI section of the home page is refreshed several times at once, its data is fetched only once', async () => {
  await signIn('asha');
  const { fetchLatestUpiState } = store();
  // Only the third call stays the newest. The first two find this out when their session arrives,
  // and then wait for the third call without asking for the balance or the pending requests
  // themselves.
  await Promise.all([fetchLatestUpiState(), fetchLatestUpiState(), fetchLatestUpiState()]);
  expect(store().upiId).toBe('asha@qv');
  expect(requests('upiPendingTransactions')).toHaveLength(1);
  expect(requests('upiCheckBalance')).toHaveLength(1);
});

test('the UPI section of the home page shows the customer’s UPI ID and a dot for pending collect requests', async () => {
  await signIn('asha');
  useDashboardStore.getState().setDashboard();
  await store().fetchLatestUpiState();
  // One token has to be enough for the whole refresh, although `showNextStep` and `getUpiNumber`
  // run side by side.
  expect(requests('upiSessionToken')).toHaveLength(1);
  expect(store()).toMatchObject({
    upiId: 'asha@qv',
    upiNumber: '******0001',
    isMobileUpiNumber: true,
    showUpiNumber: false,
    showScanAndPayButton: true,
    upiDashboardUiState: 'CONTENT',
    dashboardActions: { COLLECT_REQUEST: { showDot: true }, LINK_RUPAY: { enabled: false } },
  });
  expect(getVpaAccounts()).toHaveLength(4);

  // `fetchLatestUpiState` has already run this method once through `getUpiNumber`. The second run
  // makes sure that COLLECT_REQUEST is still listed only once.
  await store().handlePaymentRequest();
  const shortcuts = useDashboardStore
    .getState()
    .dashboardItems?.items.map(({ redirectValue }) => redirectValue);
  expect(shortcuts).toEqual(['COLLECT_MANDATE', 'COLLECT_REQUEST']);
});

test.each([
  ['asha', 'SCAN_AND_PAY'],
  ['omkar', 'LINK_RUPAY'],
  ['meera', 'REACTIVATE_UPI'],
  ['ishita', 'RUPAY_SETUP'],
  ['vikram', 'SETUP'],
  ['priya', 'SCAN_AND_PAY'],
])('for the test customer %s, the main UPI button on the home page opens %s', async (name, process) => {
  await signIn(name);
  // Grants the permissions, as on a phone that already has linked accounts.
  Object.assign(phone.permissions, { READ_PHONE_STATE: 'granted', SEND_SMS: 'granted', LOCATION: 'granted' });
  await store().fetchLatestUpiState();
  expect(store().upiButtonAction?.redirectionAction.redirectValue).toBe(process);
});

test('if a customer has locked their linked RuPay card, the home page doesn’t ask them to link the card', async () => {
  await signIn('asha');
  const card = await new CardDetailsList().getCard('RUPAY');
  // Changes the object that `getCard` returned, without asking the backend. The test therefore
  // depends on later reads of the card list giving the same object.
  card.cardStatus = 'SUSPENDED';
  await store().fetchLatestUpiState();
  expect(store().dashboardActions).toMatchObject({ LINK_RUPAY: { enabled: false } });
});

test('the home page still shows the customer’s UPI ID if the UPI data can’t be refetched', async () => {
  await signIn('vikram');
  await store().fetchLatestUpiState();
  expect(store().upiButtonAction?.redirectionAction.redirectValue).toBe('SETUP');

  await signIn('asha');
  await store().fetchLatestUpiState();
  // Only the next token request fails. The store then changes `upiDashboardUiState` only if it is
  // LOADING, so CONTENT and the UPI ID from the earlier fetch stay.
  mockNextResponse({ key: 'upiSessionToken', status: 500 });
  await store().fetchLatestUpiState();
  expect(store()).toMatchObject({ upiId: 'asha@qv', upiDashboardUiState: 'CONTENT' });
});

test('loading the UPI data again doesn’t add a second UPI tile to the home page', async () => {
  await signIn('meera');
  Object.assign(phone.permissions, { READ_PHONE_STATE: 'granted', SEND_SMS: 'granted', LOCATION: 'granted' });
  const changes = jest.fn();
  // Subscribes after the sign-in, so that only changes made by the two loads are counted. The
  // first load adds the tile, and the second must leave the dashboard store untouched.
  const stop = useExploreDashboard.subscribe(changes);
  await store().getUpiNumber();
  await store().getUpiNumber();
  stop();
  expect(changes).toHaveBeenCalledTimes(1);
  expect(store().upiDashboardUiState).toBe('HIDDEN');
});

test('if the customer presses both buttons for the QR scanner at the same time, only one scanner opens', async () => {
  await signIn('asha');
  phone.sdkChoices = ['Ravi Kumar', 'Pay'];
  // The first press sets `runningAction` before it waits for anything, so the second press already
  // finds it set. The two ids differ on purpose: one running action blocks the other buttons too,
  // not just its own.
  await Promise.all([store().onActionButtonPress('SCAN_QR'), store().onActionButtonPress('SCAN_AND_PAY')]);
  expect(requests('getScanAndPay')).toHaveLength(1);
  const transactionData = expect.objectContaining({ status: 'SUCCESS', payeeName: 'Ravi Kumar' });
  expect(opened).toEqual([['UpiTransactionStatus', { transactionData }]]);
  expect(store().runningAction).toBeNull();
});

test('if a payment link opens during another UPI payment, the customer still sees the result of the first payment', async () => {
  await signIn('asha');
  phone.sdkChoices = ['Ravi Kumar', 'Pay'];
  const paid = store().onActionButtonPress('SCAN_QR');
  // There is no `await` between the press and this call, so the payment of the link begins while
  // the first payment is still running. The result page must then carry `wayBack: 'below'`.
  useUpiPayment.getState().beginPayment({ paymentData: { paymentType: 'INTENT' } });
  await paid;
  expect(opened).toEqual([
    ['UpiTransactionStatus', expect.objectContaining({ onward: { wayBack: 'below' } })],
  ]);
});

test('if UPI is locked on this phone, the customer can’t use scan-and-pay, even after `resetAllState`', async () => {
  await signIn('asha');
  const notice = jest.fn();
  // Counts the MANAGEMENT events, which the store emits in place of the action when UPI is locked.
  const stop = RupayActivation.eventSubscriber.addListener('MANAGEMENT', notice);
  useUpiLock.getState().lock('ACCESS_LOCKED');
  resetAllState();
  await store().onActionButtonPress('SCAN_AND_PAY');
  // `restoreAllMocks` only restores spies, so the listener has to be removed here or it would stay
  // registered for later tests.
  stop();
  expect(notice).toHaveBeenCalledTimes(1);
  expect(requests('getScanAndPay')).toEqual([]);
});

test('if the customer deregisters from UPI, their UPI accounts disappear from the home page', async () => {
  const person = await signIn('asha');
  await store().fetchLatestUpiState();
  phone.sdkChoices = ['Leave UPI'];
  await store().onActionButtonPress('MANAGEMENT');
  // Polls, because the press waits only for its handler, and the refresh after the management page
  // may still be running at that point.
  await waitFor(() => expect(person.upi.isActive).toBe(false));
  await waitFor(() => expect(store().upiButtonAction?.redirectionAction.redirectValue).toBe('LINK_RUPAY'));
  expect(store()).toMatchObject({
    upiId: undefined,
    showScanAndPayButton: false,
    upiDashboardUiState: 'HIDDEN',
  });
  expect(getVpaAccounts()).toEqual([]);
});

// Each row has a flow and the choices that end it. The first two flows go back because nothing was
// paid. UNKNOWN has no page of its own, so the management page opens instead.
test.each([
  ['SCAN_AND_PAY', ['Back']],
  ['UI_SEND_MONEY', ['Ravi Kumar', 'Back']],
  ['MANAGEMENT', ['Done']],
  ['UNKNOWN', ['Done']],
])(
  'leaving the UPI flow %s returns to the page where the customer started the flow',
  async (processType, choices) => {
    await signIn('asha');
    useQuorvelUpi.getState().changeState({ returnScreen: 'DashBoardHome' });
    phone.sdkChoices = choices;
    const navigate = jest.fn();
    await store().startProcess({ navigate, whenFocused }, { processType });
    // Compares the whole list of calls, so going back twice would fail as well.
    expect(navigate.mock.calls).toEqual([['DashBoardHome']]);
  },
);

test('paying or declining a collect request removes only this request from the list of pending requests', async () => {
  await signIn('asha');
  await store().getPendingTransactionList();
  const [first] = personNamed('asha').upi.collects;
  await store().getPendingTransactionList('Update', { updateId: first.gatewayTransactionId });
  // `toMatchObject` also compares the length of an array, so this fails if the first request is
  // still in the list.
  expect(store().pendingTransactionList).toMatchObject([{ payeeName: 'Sahyadri Housing Society' }]);
});

test('the backend is informed when UPI becomes active or inactive on the phone', async () => {
  const person = await signIn('vikram');
  // The two halves are opposite cases: first a linked UPI ID that the backend has as inactive,
  // then a record made without `linkedUpi` that the backend has as active.
  person.upi = linkedUpi('vikram@qv', { isActive: false });
  Object.assign(phone.permissions, { READ_PHONE_STATE: 'granted', SEND_SMS: 'granted', LOCATION: 'granted' });
  await checkUpiStatus({ getNewSessionTokenState: true });
  expect(person.upi.isActive).toBe(true);
  person.upi = upi({ isActive: true });
  await checkUpiStatus({ getNewSessionTokenState: true });
  expect(person.upi.isActive).toBe(false);
});

test('if the customer opens another page right after pressing "Scan and Pay", the scan-and-pay page doesn’t open', async () => {
  await signIn('asha');
  // The spy still calls the real method, so a request that slipped through would really open the
  // SDK's page.
  const process = jest.spyOn(upiSdk, 'process');
  const stay = new AbortController();
  const navigate = jest.fn();
  const left = { processType: 'SCAN_AND_PAY', signal: stay.signal };
  const opening = store().startProcess({ navigate, whenFocused }, left);
  // Aborts in the same tick, after `startProcess` has passed on the signal but before the SDK has
  // received a request. `navigate` must not run either, because it would pull the customer away
  // from the page that they have just opened.
  stay.abort();
  await opening;
  expect(process).not.toHaveBeenCalled();
  expect(navigate).not.toHaveBeenCalled();
});
