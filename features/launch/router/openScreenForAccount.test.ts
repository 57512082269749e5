/*
 * Checks which page the router opens for a customer, using sandbox customers and a mocked
 * `navigate`. A test signs in, queues the backend answers that should differ from the sandbox's
 * own, changes the session if needed and only then starts the router, because a later change could
 * miss the request it is meant for. Most tests start it through `destination`, which waits for the
 * page. Those that expect no page, or look at a moment before it opens, call
 * `openScreenForAccount` directly and wait for another sign of progress.
 */
import { screen, waitFor } from '@testing-library/react-native';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { authSession } from '../../../core/session/authSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { settings } from '../../../core/settings';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import { keyValueStore } from '../../../platform/keyValueStore';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { markUnanswered } from '../../../shared/application/unansweredApplication';
import { CardDetailsList } from '../../../shared/card/details/CardDetailsList';
import { FEATURES_CONFIG_DATA } from '../../../shared/card/FEATURES_CONFIG_DATA';
import { RupayActivation } from '../../../shared/card/rupay/RupayActivation';
import { setMigrationFlag } from '../../../shared/fd/migrationScreen';
import { getChannelsAndVendors } from '../../../shared/launch/router/getChannelsAndVendors';
import { processDeviceData } from '../../../shared/launch/router/processDeviceData';
import { sendPushToken } from '../../../shared/launch/router/pushToken';
import { useRouterState } from '../../../shared/launch/router/useRouterState';
import { initZeta } from '../../../shared/launch/router/zeta';
import { checkNotificationPermission } from '../../../shared/launch/signIn/checkNotificationPermission';
import { handleDeepLinkdata, onDeepLink } from '../../../shared/links/attributionLinks';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { openScreenForAccount } from './openScreenForAccount';
import StatusScreen from './StatusScreen';

const navigate = jest.fn();
const navigation: AppNavigation = {
  navigate,
  replace: jest.fn(),
  goBack: jest.fn(),
  currentRouteName: undefined,
};

// All tests share one mock, so calls from an earlier test would otherwise satisfy `destination` at
// once.
beforeEach(() => navigate.mockClear());

/** Returns the name and the parameters of the page that the router opens. */
async function destination(): Promise<unknown[]> {
  // This call returns a function for cancelling and not a promise, so the helper has to wait for
  // the first call of `navigate`. It then insists on exactly one call, which means that a test
  // that runs it twice must clear the mock in between.
  openScreenForAccount(navigation);
  await waitFor(() => expect(navigate).toHaveBeenCalled());
  expect(navigate).toHaveBeenCalledTimes(1);
  return navigate.mock.calls[0];
}

/**
 * Matches part of the text, so a test needn't repeat the whole error message.
 */
const recorded = (text: string) =>
  phone.reports.some(({ service, name }) => service === 'crashReports' && name.includes(text));

/**
 * `delta('motherName')` gives `{ cardHolderDelta: { motherName: false } }`. Details that aren't
 * named are absent from the answer, not true.
 */
const delta = (...missing: string[]) => ({
  key: 'retrieve_card_holder_data_to_be_asked',
  status: 200,
  body: { cardHolderDelta: Object.fromEntries(missing.map((detail) => [detail, false])) },
});
const pkyc = (status: number) => ({ key: 'pkycCustomerStatus', status: 200, body: { status } });

// Each row holds the account status, the expected page and, where the sandbox's own answer isn't
// enough, further answers. `card_holder` checks that the case of the status doesn't matter, and
// the numbers are states of a family member. With `citySelected` and `motherName` both missing,
// the city is asked for first. A missing `pan` has no form outside the family, so it leads to the
// error page.
test.each([
  ['NO_CARD_HOLDER', 'PersonalizedCardScreenOne'],
  ['DETAILS_MISSING', 'NameAndNationality', delta('motherName')],
  ['DETAILS_MISSING', 'SelectCity', delta('citySelected', 'motherName')],
  ['DETAILS_MISSING', 'DobAndGender', delta('spouseName', 'gender')],
  ['DETAILS_MISSING', 'OccupationType', delta('spouseName')],
  ['DETAILS_MISSING', 'ErrorScreen', delta('pan')],
  ['OFFER', 'DirectOfferScreen', { key: 'underwritingStatus', status: 200, body: { productCode: 'QV' } }],
  ['DELIVERY_ADDRESS', 'FinalizedAddress'],
  ['DOORSTEP_KYC', 'PkycLocationConfirm'],
  ['DOORSTEP_KYC', 'PkycChooseSlot', pkyc(3)],
  ['DOORSTEP_KYC', 'PkycAppointmentSummary', pkyc(4)],
  ['KYC', 'KycLandingPage', { key: 'kycModes', status: 200, body: ['VIDEO_KYC'] }],
  ['BANK_ACCOUNT', 'PennyDropDetails'],
  ['DEPOSIT', 'FDCreation'],
  ['DEPOSIT_PENDING', 'FDCreation'],
  ['DEPOSIT_REFUND', 'LiteFDStatus'],
  ['MIGRATION_PENDING', 'MigrationPending'],
  ['MIGRATION_CLOSURE', 'OutstandingStatusBeforeMigration'],
  ['MIGRATION_IN_PROCESS', 'MigrationInProcess'],
  ['CARD_HOLDER', 'HomeScreen'],
  ['card_holder', 'HomeScreen'],
  [30, 'FamilyOfferScreen'],
  [53, 'FamilyAddressSelection'],
  [501, 'FamilyApprovalPending'],
  ['SOMETHING_NEW', 'ErrorScreen'],
])(
  'after the login, the account state %s opens the page %s',
  async (status, route, ...answers: Parameters<typeof mockNextResponse>[0][]) => {
    await signInAs('asha');
    // This body replaces the whole account, so it contains no cards. That is why SOMETHING_NEW
    // ends on the error page: with cards, an unknown status would open the home page.
    mockNextResponse({ key: 'cardStatus', status: 200, body: { status } });
    for (const answer of answers) mockNextResponse(answer);
    expect((await destination())[0]).toBe(route);
  },
);

// Each row holds the status, the body and the expected page. Pairs with the same or a related
// status show where the body decides: 202 depends on `reserved`, and 420 with `isDeviceDedupe`
// opens another page than 422 without it.
test.each([
  [201, { offers: [] }, 'ApplicationStatus'],
  [206, {}, 'IneligibleUsers'],
  [202, { reserved: true }, 'DirectCardReserved'],
  [202, {}, 'CardOfferReserved'],
  [203, {}, 'AadharPanNotLinked'],
  [306, {}, 'ApplicationStatus'],
  [410, {}, 'OfferExpired'],
  [412, {}, 'LocationUnserviceable'],
  [417, {}, 'BasicDetails'],
  [420, { isDeviceDedupe: true }, 'EmptyScreen'],
  [422, {}, 'IneligibleUsers'],
  [500, {}, 'ErrorScreen'],
])(
  'if the request for the decision on the card application returns status %i and body %j, %s opens',
  async (status, body, route) => {
    // The account of `rohan` already leads to the request for the decision, so only that answer is
    // mocked.
    await signInAs('rohan');
    mockNextResponse({ key: 'underwritingStatus', status, body });
    expect((await destination())[0]).toBe(route);
  },
);

test('if the response to the card application got lost just now, the app waits for the bank’s decision after a restart', async () => {
  await signInAs('rohan');
  // The table above expects BasicDetails for the same status 417. Only this mark changes the
  // outcome.
  markUnanswered();
  mockNextResponse({ key: 'underwritingStatus', status: 417, body: {} });
  expect((await destination())[0]).toBe('ApplicationStatus');
});

// Status 0 stands for a request without a response. One lost response is made up for by repeating
// the request, while three in a row lead to the error page.
test.each([
  [1, 'DirectOfferScreen'],
  [3, 'ErrorScreen'],
])(
  'if the request for the decision on the card application gets no response %i time(s), %s opens',
  async (times, route) => {
    await signInAs('rohan');
    mockNextResponse({ key: 'underwritingStatus', status: 0, times });
    expect((await destination())[0]).toBe(route);
    // Analytics counts the visit once, even if requests are repeated.
    expect(phone.reports.filter(({ name }) => name === 'Page_StatusScreen')).toHaveLength(1);
  },
);

test('after the applicant has accepted the card offer, the app doesn’t fetch the bank’s decision again', async () => {
  await signInAs('rohan');
  // Set after the login and before the router starts, because the operation for OFFER reads the
  // flag when it runs. The empty list of requests below shows that the other branch was taken.
  GLOBAL_DATA.isInFlow = false;
  expect(await destination()).toEqual(['PersonalizedCardScreenOne']);
  expect(requests('underwritingStatus')).toEqual([]);
});

// Only an explicit false for `eligible` marks an applicant. With null, the router can't tell who
// has logged in and fails.
test.each([
  [{ eligible: false, family: false }, 'ApplicationStatus'],
  [{ eligible: null, family: false }, 'ErrorScreen'],
])('after the login, a customer without an account (flags %j) sees the page %s', async (flags, route) => {
  await signInAs('kavya');
  Object.assign(GLOBAL_DATA, flags);
  expect((await destination())[0]).toBe(route);
});

// In the first row two details are missing, but one run opens only one page, and `pan` comes
// before `dob`.
test.each([
  [['pan', 'dob'], 'FamilyPanDetails'],
  [['spouseName'], 'SelectCity'],
])(
  'if the data %p of a family member is missing, the application continues on the page %s',
  async (missing, route) => {
    await signInAs('arjun');
    mockNextResponse({ key: 'cardStatus', status: 200, body: { status: 'DETAILS_MISSING' } });
    mockNextResponse(delta(...missing));
    expect((await destination())[0]).toBe(route);
  },
);

describe('card product after the login', () => {
  test('if the card product can’t be loaded after the login, the app uses the card product in the phone’s storage', async () => {
    await signInAs('asha');
    // Empties the product in the session, so the values expected below can't be left over from the
    // login. As the request fails too, they must come from the phone's storage.
    Object.assign(GLOBAL_DATA, { product: null, tenantId: null, bankCode: null });
    mockNextResponse({ key: 'customerProducts', status: 500 });
    expect((await destination())[0]).toBe('HomeScreen');
    expect(GLOBAL_DATA).toMatchObject({ product: 'QV', tenantId: 12, bankCode: 'SIB' });
    // The request for the account must already name the product, so this also checks that the
    // product is settled first. Headers are text, so the tenant 12 appears as '12'.
    expect(requests('cardStatus')[0].headers).toMatchObject({ 'product-code': 'QV', 'tenant-id': '12' });
  });

  test('if the customer’s card offer has expired (status 422), a page about this opens after the login', async () => {
    await signInAs('asha');
    mockNextResponse({ key: 'customerProducts', status: 422 });
    // Compares the whole call, so it also checks that the page gets no parameters.
    expect(await destination()).toEqual(['OfferExpired']);
  });

  test('if the customer’s card product is unknown after the login, an error page opens', async () => {
    await signInAs('asha');
    // Both sources have to be empty: the copy on the phone is removed here, and the backend's list
    // has no entries.
    await SecuredStore.remove('customerProduct');
    mockNextResponse({ key: 'customerProducts', status: 200, body: { customerProductDetails: [] } });
    expect((await destination())[0]).toBe('ErrorScreen');
    // Many failures open the error page. The crash report proves that this one came from the
    // missing product.
    expect(recorded('customer’s product is not stored')).toBe(true);
  });
});

test('after the login of a card holder, the home page opens and the session contains all card data', async () => {
  const asha = await signInAs('asha');
  // Clears these fields, so that the expectations below can be met only by what the router loads.
  Object.assign(GLOBAL_DATA, {
    firstName: '',
    lastName: '',
    cardToken: null,
    cardHolderToken: null,
    network: null,
  });
  expect((await destination())[0]).toBe('HomeScreen');
  expect(GLOBAL_DATA).toMatchObject({
    firstName: 'Asha',
    lastName: 'Rao',
    mobileNumber: asha.mobile,
    embosserNameLine1: 'Asha',
    cardHolderToken: asha.cardHolderToken,
    cardProductId: expect.any(String),
    appDashboardState: 3,
    startMM: '01',
    startYY: '24',
    network: 'VISA',
    cardToken: 'ct-v',
    expirationMonth: '07',
    expirationYear: '29',
    cardStatus: ['ACTIVE'],
    cardState: ['PINSET'],
    virtual: [false],
  });
  expect(new CardDetailsList().getAllCardsNetworkList()).toEqual(['VISA', 'RUPAY']);
  // The profile and the features are loaded without being awaited, so they can arrive after the
  // home page has opened.
  await waitFor(() => expect(GLOBAL_DATA.userEmail).toBe(asha.email));
  await waitFor(() => expect(FEATURES_CONFIG_DATA.featuresConfig[0]).toHaveProperty('EMI'));
  expect(RupayActivation.config).toMatchObject({ upiEnabled: true, rupayEnabled: true, iin: '508534' });
});

test('after a customer has moved to a new card, the first login opens a page about the changes', async () => {
  await signInAs('asha');
  GLOBAL_DATA.isMigrationFlow = true;
  // The page about the changes is shown once. The second run below starts with no new flag and
  // opens the home page.
  await setMigrationFlag();
  expect((await destination())[0]).toBe('MigrationImportant');
  navigate.mockClear();
  expect((await destination())[0]).toBe('HomeScreen');
});

test('after the login, `isMigrationFlow` is true if the customer’s new card replaces an older card', async () => {
  await signInAs('asha');
  // The test never sets `isMigrationFlow` itself, so the value checked below has to come from
  // `isMigration` in the account.
  mockNextResponse({ key: 'cardStatus', status: 200, body: { status: 'CARD_READY', isMigration: true } });
  expect((await destination())[0]).toBe('QuorvelReady');
  expect(GLOBAL_DATA.isMigrationFlow).toBe(true);
});

// The bill is requested only for the main card holder, so the add-on card holder must cause no
// request at all.
test.each([
  ['a main card holder', 1, 'asha'],
  ['an add-on card holder', 0, 'neel'],
])(
  'after the login of %s, the app sends %i request(s) for the bill without waiting for the card controls',
  async (_, times, name) => {
    await signInAs(name);
    // Holds the router at the card controls for 100 ms. The bill is checked within that time, and
    // the unused `navigate` shows that no page has opened yet.
    mockNextResponse({ key: 'getIssuerControls', delayMs: 100 });
    openScreenForAccount(navigation);
    await waitFor(() => expect(requests('getIssuerControls')).toHaveLength(1));
    expect(requests('customerBillLastStatus')).toHaveLength(times);
    expect(navigate).not.toHaveBeenCalled();
  },
);

test('after the login, a customer whose cards are all closed sees the page about closed cards', async () => {
  // Nothing is mocked here, because all cards in the sandbox account of `charu` are closed.
  await signInAs('charu');
  expect((await destination())[0]).toBe('CardClosure');
});

test('if the account can’t be loaded after the login, the error page shows the backend’s error message', async () => {
  await signInAs('asha');
  mockNextResponse({ key: 'cardStatus', status: 503, body: { message: 'BFF-17' } });
  // The parameter `errorCode` carries the message from the body, not the status 503.
  expect(await destination()).toEqual(['ErrorScreen', { errorCode: 'BFF-17' }]);
});

// Both rows end on the error page, but for different reasons. Status 5 has no page, so the KYC
// counts as stuck, while a missing status is an ordinary error without the dialog.
test.each([
  [5, true],
  [undefined, false],
])(
  'after the login, the dialog about a KYC error opens only if the doorstep KYC is stuck (status: %s, dialog: %s)',
  async (status, isStuck) => {
    await signInAs('asha');
    mockNextResponse({ key: 'cardStatus', status: 200, body: { status: 'DOORSTEP_KYC' } });
    mockNextResponse({ key: 'pkycCustomerStatus', status: 200, body: { status } });
    expect((await destination())[0]).toBe('ErrorScreen');
    expect(useRouterState.getState().showKycError).toBe(isStuck);
  },
);

test('if the doorstep KYC is stuck, support’s email ID is visible above the error page', async () => {
  await signInAs('asha');
  mockNextResponse({ key: 'cardStatus', status: 200, body: { status: 'DOORSTEP_KYC' } });
  mockNextResponse(pkyc(5));
  // Renders the real screen instead of using the mocked navigation, because the test looks for
  // text that the customer sees.
  renderScreen(StatusScreen, undefined, ['ErrorScreen']);
  await screen.findByText('ErrorScreen');
  // The dialog belongs to the page below the error page, which is hidden in this test.
  expect(await screen.findByText(settings.supportEmail, { includeHiddenElements: true })).toBeTruthy();
});

test('if the session expires right after the login, the dialog about this appears and no page opens', async () => {
  await signInAs('asha');
  mockNextResponse({ key: 'cardStatus', status: 401 });
  openScreenForAccount(navigation);
  // No page is expected, so the test waits for the expiry flag. Checking `navigate` straight away
  // would pass before the router had done anything.
  await waitFor(() => expect(useSessionExpiry.getState().isExpired).toBe(true));
  expect(navigate).not.toHaveBeenCalled();
});

// Each row names a request and the function that sends it. A 401 for the account ends the session,
// as tested above, but for these requests it must not.
test.each<[string, () => Promise<unknown>]>([
  ['refreshDeviceToken', sendPushToken],
  ['deviceId', processDeviceData],
  ['zetaTokenUrl', initZeta],
  ['postInstalledApps', getChannelsAndVendors],
  ['pushNotificationStatus', () => checkNotificationPermission('c-100')],
  ['attribution', handleDeepLinkdata],
])(
  'if the backend refuses the background request %s with status 401, the customer stays logged in',
  async (key, send) => {
    // The deep link and the push token below give the rows for `attribution` and
    // `refreshDeviceToken` something to send. The other rows run with the same setup.
    await onDeepLink({ deepLinkStatus: 'FOUND', data: { media: 'mail' } });
    await signInAs('asha');
    GLOBAL_DATA.fcmToken[0] = 'token-1';
    mockNextResponse({ key, status: 401 });
    await send();
    await waitFor(() => expect(requests(key)).toHaveLength(1));
    // The check is for something that must not happen, so it waits a little longer to let a late
    // expiry show up.
    await new Promise((resolve) => setTimeout(resolve, 20));
    expect(useSessionExpiry.getState().isExpired).toBe(false);
  },
);

// Here the account loads normally and the 401 comes from the next request, which the operation for
// the status sends.
test.each([
  ['KYC', 'kycModes'],
  ['BANK_ACCOUNT', 'pennyDropChannels'],
])(
  'if the session expires while the app fetches the data for the account status %s, no page opens',
  async (status, key) => {
    await signInAs('asha');
    mockNextResponse({ key: 'cardStatus', status: 200, body: { status } });
    mockNextResponse({ key, status: 401 });
    openScreenForAccount(navigation);
    await waitFor(() => expect(useSessionExpiry.getState().isExpired).toBe(true));
    // Leaves time for a page that would open late, after the expiry has been noticed.
    await new Promise((resolve) => setTimeout(resolve, 20));
    expect(navigate).not.toHaveBeenCalled();
  },
);

test('if the session token is renewed after the login, the next requests contain the new token', async () => {
  await signInAs('rohan');
  const { sessionId } = authSession;
  // The delay keeps the request for the product open while the token changes below.
  mockNextResponse({ key: 'customerProducts', delayMs: 20 });
  openScreenForAccount(navigation);
  authSession.sessionId = 'renewed';
  await waitFor(() => expect(requests('cardStatus')).toHaveLength(1));
  // The first request keeps the token it was sent with. The second is sent after the change and
  // must read the token again, not reuse one from the start of the run.
  expect(requests('customerProducts')[0].headers['authorization-info']).toBe(sessionId);
  expect(requests('cardStatus')[0].headers['authorization-info']).toBe('renewed');
});

test('after `openScreenForAccount` is cancelled, a late response opens no page', async () => {
  await signInAs('asha');
  const leave = openScreenForAccount(navigation);
  leave();
  // This request is sent on the way to the home page, so it shows that the router went on loading
  // after it was cancelled. Only the opening of the page is suppressed.
  await waitFor(() => expect(requests('getBlockCodes')).toHaveLength(1));
  expect(navigate).not.toHaveBeenCalled();
});

test('if a KYC problem restricts the account, a dialog explains the problem and links to the page for solving it', async () => {
  await signInAs('asha');
  // The code comes without texts of its own, so the title expected below has to come from the
  // app's table for the curing status.
  mockNextResponse({ key: 'getBlockCodes', status: 200, body: { blockCodes: [{ blockCode: 'KYD' }] } });
  const curing = { automatedCuringStatus: 'INITIATED', captureLink: 'https://kyc.example/1' };
  mockNextResponse({ key: 'getBlockCodesCuring', status: 200, body: { data: [curing] } });
  await destination();
  // The restriction is loaded alongside the home page, so it may be stored after the page has
  // opened.
  await waitFor(() => expect(useRouterState.getState().blockCodeData).toHaveLength(1));
  expect(useRouterState.getState().blockCodeData?.[0].additionalDetails).toMatchObject({
    title: 'KYC Pending',
    cta: [{ name: 'Start Now', redirectValue: 'https://kyc.example/1' }],
  });
});

test('if the customer’s referral code can’t be sent to the backend, the app sends the code again after the next login', async () => {
  await signInAs('kavya');
  await keyValueStore.set('referralObject', '{"referralCode":"ASHA10"}');
  // Only the first attempt fails. The second run gets the sandbox's own answer.
  mockNextResponse({ key: 'referralUser', status: 500 });
  await destination();
  await waitFor(() => expect(requests('referralUser')).toHaveLength(1));
  // The referral must still be stored after the failure, otherwise the next login would have
  // nothing to send.
  expect(await keyValueStore.get('referralObject')).not.toBeNull();

  // Not started through `destination`, because `navigate` still holds the call from the first run.
  // The sign of success is that the stored referral disappears, which happens only after the
  // backend has accepted it.
  openScreenForAccount(navigation);
  await waitFor(async () => expect(await keyValueStore.get('referralObject')).toBeNull());
  // Index 1 is the second attempt, and its body must be the same referral that failed before.
  expect(requests('referralUser')[1].body).toEqual({ referralCode: 'ASHA10' });
});
