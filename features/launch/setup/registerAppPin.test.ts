/*
 * Tests the PIN registration together with the storing of the new owner, against a simulated
 * backend and phone. A test first builds the data of a sign-up, then fills the storage or prepares
 * a failing answer, runs the registration, and checks the next page, the requests and what is
 * still stored. The previous customer's data must be in place before the registration, because
 * customer numbers are compared during it. The same person signs up in every test, so a change of
 * owner is set up through the previous customer alone.
 */
import { authSession } from '../../../core/session/authSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import { acsModule } from '../../../platform/acsModule';
import { cookies } from '../../../platform/cookies';
import { keyValueStore } from '../../../platform/keyValueStore';
import { randomId } from '../../../platform/randomId';
import { secureStore } from '../../../platform/secureStore';
import { phoneOf } from '../../../sandbox/phones';
import { approvalMessage } from '../../../sandbox/records/purchase';
import { signUpPhone } from '../../../sandbox/sessions';
import { fillPhone } from '../../../sandbox/signInApp';
import { mockNextResponse, personNamed, phone, requests } from '../../../sandbox/testing';
import { takeApprovalRequest } from '../../../shared/controls/approval/service/approvalRequests';
import { checkForNotificationType } from '../../../shared/controls/approval/service/checkForNotificationType';
import { DeclinedPurchase } from '../../../shared/controls/DeclinedPurchase';
import { listenForLinks, takeWaitingPayment } from '../../../shared/links/arrivingLinks';
import { onDeepLink } from '../../../shared/links/attributionLinks';
import { storedLink } from '../../../shared/links/storedLink';
import { ProfileState } from '../../../shared/support/profile/ProfileState';
import { type PinChoice, registerAppPin } from './registerAppPin';

/**
 * The test of failed requests also searches the reports for this value, to prove that the PIN
 * isn't logged.
 */
const PIN = '7391';
const meera = () => personNamed('meera');

/** Returns the data of a sign-up in which the customer has chosen a PIN. */
function chooseWith(choice: Partial<PinChoice> = {}): PinChoice {
  const authToken = signUpPhone(meera());
  // Both registration requests read the instance from the session, not from the choice, so it has
  // to be set here.
  authSession.instanceId = 'instance-1';
  return { pin: PIN, mobile: meera().mobile, authToken, useBiometrics: true, resetFlow: true, ...choice };
}

/**
 * additionalParams is a JSON string inside the data, not a nested object.
 */
const declinedPurchase = {
  data: {
    additionalParams: JSON.stringify({
      currency: 'USD',
      merchant: 'Harbour Books',
      amount: '40',
      declineReason: 'INTER_ECOM_DISABLED',
      cardNetwork: 'VISA',
    }),
  },
};

/**
 * Reads the two items that decide the next login: the login method, and the token with the secret
 * for biometrics. A missing item is null.
 */
const stored = async () => ({
  login: await SecuredStore.get('APP_PIN_SET'),
  token: await SecuredStore.get<Record<string, unknown>>('TOKEN_OBJECT'),
});
const reported = () => JSON.stringify(phone.reports);

// Spies replace methods of shared platform objects. Without this, a random source that throws or a
// storage that rejects would still be in place in the following tests.
afterEach(() => jest.restoreAllMocks());

test('signing up registers the app PIN and the fingerprint for the next login', async () => {
  const choice = chooseWith();
  expect(await registerAppPin(choice)).toEqual({ open: 'StatusScreen' });

  const [pin] = requests('set_app_pin');
  const [fingerprint] = requests('set_app_fingerprint');
  const { mobile, authToken } = choice;
  const common = { mobile, authToken, instanceId: 'instance-1' };
  expect(pin.body).toEqual({ appPin: { pin: PIN, identifierType: 'PIN', ...common } });
  // The session ID is taken from the answer to this request, so only the later fingerprint request
  // can carry it.
  expect(pin.headers).not.toHaveProperty('authorization-info');
  const secret = expect.stringMatching(/^[\da-f-]{36}$/);
  expect(fingerprint.body).toEqual({ appPin: { pin: secret, identifierType: 'FINGERPRINT', ...common } });
  expect(fingerprint.headers['authorization-info']).toBe(authSession.sessionId);

  // The token object is written twice: first with fingerPrintPin null when the customer is stored,
  // then with the secret after the backend has accepted it. Login "2" follows last.
  expect(await stored()).toEqual({ login: '2', token: { authToken, fingerPrintPin: secret } });
  expect(await keyValueStore.get('custNo')).toBe(meera().customerNo);
  expect(GLOBAL_DATA.customerNo[0]).toBe(meera().customerNo);
  // resetFlow is true here, so an existing card holder isn't counted as a new customer.
  expect(reported()).not.toContain('Conversion_QVDApplicationStart');
});

test('if a new customer declines biometric login, only the app PIN is set up', async () => {
  // An approved skipToUpi opens the dashboard instead of the status page once everything is
  // stored.
  meera().skipToUpi = 'APPROVED';
  const choice = chooseWith({ useBiometrics: false, resetFlow: false });
  expect(await registerAppPin(choice)).toEqual({ open: 'OpenDashboard' });
  expect(requests('set_app_fingerprint')).toHaveLength(0);
  expect(await stored()).toEqual({
    login: '1',
    token: { authToken: choice.authToken, fingerPrintPin: null },
  });
  expect(reported()).toContain('Conversion_QVDApplicationStart');
});

// In all three cases registerBiometrics returns null, not a message. The sign-up therefore goes on
// with login "1", and fingerPrintPin keeps the null from the first write of the token. Compare
// status 500 for the same request, which stops the sign-up.
test.each([
  ['the backend refuses biometrics', () => mockNextResponse({ key: 'set_app_fingerprint', status: 401 })],
  [
    'the backend hasn’t stored the biometrics',
    () => mockNextResponse({ key: 'set_app_fingerprint', status: 201, body: { pinSet: false } }),
  ],
  [
    'the phone can’t create a secret for biometrics',
    () =>
      jest.spyOn(randomId, 'uuid').mockImplementation(() => {
        throw new Error('No random source');
      }),
  ],
])('if %s, biometric login stays off and the customer logs in with the app PIN', async (_, refuse) => {
  const choice = chooseWith();
  refuse();
  expect(await registerAppPin(choice)).toEqual({ open: 'StatusScreen' });
  expect(await stored()).toEqual({
    login: '1',
    token: { authToken: choice.authToken, fingerPrintPin: null },
  });
});

test.each([
  ['the same customer', 'meera', true],
  ['another customer', 'asha', false],
])(
  'if %s signs up (previous customer: %s), the phone keeps its stored data and cookies: %s',
  async (_, former, isKept) => {
    await keyValueStore.set('custNo', personNamed(former).customerNo);
    await keyValueStore.set('notify-for-cli', 'true');
    await keyValueStore.set('cibilRetryCount', '2');
    await keyValueStore.set('familyNumbers', '{"PriyaSISTER":"9876500222"}');
    await SecuredStore.set('customerProduct', {});
    const clearPages = jest.spyOn(cookies, 'clearWithStorage');
    await registerAppPin(chooseWith({ useBiometrics: false }));
    // The stored customer number decides: if it equals the one that signs up, the whole clean-up
    // is skipped, including the cookies.
    expect(clearPages).toHaveBeenCalledTimes(isKept ? 0 : 1);
    expect(await SecuredStore.exists('customerProduct')).toBe(isKept);
    for (const key of ['notify-for-cli', 'cibilRetryCount', 'familyNumbers'])
      expect((await keyValueStore.get(key)) !== null).toBe(isKept);
    // For another customer the old number is removed first and the new one written afterwards, so
    // the key is filled in both cases.
    expect(await keyValueStore.get('custNo')).toBe(meera().customerNo);
  },
);

test.each([
  ['the same customer', 'meera', 'acs-1'],
  ['another customer', 'asha', undefined],
])(
  'after a new sign-up, only the same customer can approve a waiting purchase (sign-up by %s, previous customer: %s, purchase: %s)',
  async (_, former, waits) => {
    await keyValueStore.set('custNo', personNamed(former).customerNo);
    // The purchase arrives while the app is in the background, so it waits as a notification
    // instead of being handled at once.
    phone.appState = 'background';
    jest.spyOn(acsModule, 'startService').mockResolvedValue(false);
    await checkForNotificationType(approvalMessage());
    DeclinedPurchase.storeNotificationData(declinedPurchase);
    // Makes sure that a notification exists before the sign-up. Otherwise the count of 0 for
    // another customer would prove nothing.
    expect(phone.shownNotifications).toHaveLength(1);
    await registerAppPin(chooseWith());
    expect(takeApprovalRequest()?.transaction?.acsTransactionId).toBe(waits);
    expect(phone.shownNotifications).toHaveLength(waits ? 1 : 0);
    const navigate = jest.fn();
    DeclinedPurchase.handleNotification({ navigate });
    // The declined purchase is kept in memory, apart from the waiting approval. Navigation shows
    // that it is still there; after a change of owner there is nothing left to open.
    expect(navigate).toHaveBeenCalledTimes(waits ? 1 : 0);
  },
);

test.each([
  ['the same customer', 'meera', true],
  ['the phone’s first customer', null, true],
  ['another customer', 'asha', false],
])(
  'if %s signs up (previous customer: %s), links that were opened before the sign-up are kept: %s',
  async (_, former, isKept) => {
    // For the first customer no number is stored. The clean-up still runs, because null differs
    // from the new number, but it spares the links, as one of them may have led to the
    // installation.
    if (former) await keyValueStore.set('custNo', personNamed(former).customerNo);
    phone.launchUrl = `upi://pay?pa=${former}@arbor&am=500`;
    const stop = listenForLinks();
    GLOBAL_DATA.dynamicLink = 'https://link.quorvel.example/offers';
    await onDeepLink({ deepLinkStatus: 'FOUND', data: { deep_link_sub1: 'OFFER', deep_link_value: 'M1' } });
    await registerAppPin(chooseWith());
    // A link can wait in three places: as a UPI payment, in GLOBAL_DATA and in the storage for
    // attribution links. All three must be kept or removed together.
    const waiting = [await takeWaitingPayment(), GLOBAL_DATA.dynamicLink, await storedLink.read()];
    expect(waiting.map(Boolean)).toEqual([isKept, isKept, isKept]);
    stop();
  },
);

test.each([
  ['the same customer', 'meera', true],
  ['another customer', 'asha', false],
])(
  'after a reinstallation on an iPhone, only the same customer keeps pending payments (sign-up by %s, previous customer: %s, kept: %s)',
  async (_, former, isKept) => {
    // Fills SecuredStore only. On an iPhone its data can outlast the app, while keyValueStore
    // starts empty, so the former customer has to be recognised by this copy of the number.
    await SecuredStore.set('custNo', personNamed(former).customerNo);
    await SecuredStore.set('pendingOrders', {});
    await registerAppPin(chooseWith());
    expect(await SecuredStore.exists('pendingOrders')).toBe(isKept);
    expect(await SecuredStore.get('custNo')).toBe(meera().customerNo);
  },
);

test('a failed sign-up by another person doesn’t change the profile picture of the customer who already uses the phone', async () => {
  const kept = () => keyValueStore.get('profilePic');
  await keyValueStore.set('custNo', personNamed('asha').customerNo);
  await keyValueStore.set('profilePic', 'asha.png');
  ProfileState.profilePic = 'meera.png';
  // Fails the first attempt only. The picture is written after the backend has accepted the PIN,
  // so the second attempt is the one that replaces it.
  mockNextResponse({ key: 'set_app_pin', status: 500 });
  await registerAppPin(chooseWith());
  expect(await kept()).toBe('asha.png');
  await registerAppPin(chooseWith());
  expect(await kept()).toBe('meera.png');
});

test('a failed sign-up by another person doesn’t delete the login data of the customer who already uses the phone', async () => {
  await fillPhone(phoneOf(personNamed('asha')));
  const before = await stored();
  mockNextResponse({ key: 'set_app_pin', status: 500 });
  await registerAppPin(chooseWith());
  // A refused PIN returns before keepCustomer runs, whose first step would remove APP_PIN_SET and
  // lock the previous owner out.
  expect(await stored()).toEqual(before);
  expect(await keyValueStore.get('custNo')).toBe(personNamed('asha').customerNo);
});

// Status 201 fails here because the empty body has no pinSet. A 401 for the fingerprint isn't
// listed, since the sign-up then finishes with the PIN.
test.each([
  ['set_app_pin', 201, { message: 'Please try after some time' }],
  ['set_app_pin', 401, { open: 'MobileNumber' }],
  ['set_app_pin', 500, { message: 'Service Unavailable' }],
  ['set_app_pin', 418, { message: 'Please try after some time' }],
  ['set_app_pin', 0, { message: 'Please try after some time' }],
  ['set_app_fingerprint', 500, { message: 'Service Unavailable' }],
  ['set_app_fingerprint', 418, { message: 'Please try after some time' }],
  ['set_app_fingerprint', 0, { message: 'Please try after some time' }],
])(
  'if the request %s returns status %i, the sign-up isn’t finished, and the logs contain no secret',
  async (key, status, end) => {
    const choice = chooseWith();
    mockNextResponse({ key, status, body: {} });
    expect(await registerAppPin(choice)).toEqual(end);
    // In the fingerprint rows the customer and token are already stored, but the missing login
    // method still marks the sign-up as unfinished.
    expect((await stored()).login).toBeNull();
    expect(reported()).not.toContain(PIN);
    expect(reported()).not.toContain(choice.authToken);
  },
);

test('if the login data can’t be saved on the phone after a sign-up, the error page opens', async () => {
  const choice = chooseWith();
  // Set after the choice is built, so that only the registration meets the full storage. If just
  // the last write of APP_PIN_SET failed, the result would be a message, not the error page.
  jest.spyOn(secureStore, 'setString').mockRejectedValue(new Error('Storage is full'));
  expect(await registerAppPin(choice)).toEqual({ open: 'ErrorScreen' });
});
