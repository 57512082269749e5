/*
 * Runs the whole SIM verification through the `useMobileNumber` store, without rendering a page,
 * against a simulated phone and backend. `bind` plays the customer, `pass` moves the fake clock,
 * and the spies from `beforeEach` collect opened pages and toasts. The tests then compare these
 * records, the requests and the sent SMS with what they expect. The store outlives a single test,
 * so it is stopped after each one.
 */
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { stringAt } from '../../../core/helpers/lookups';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { setRoutePaths } from '../../../core/navigation/navigate';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import { deviceInfo } from '../../../platform/deviceInfo';
import { keyValueStore } from '../../../platform/keyValueStore';
import { os } from '../../../platform/os';
import { sms } from '../../../platform/sms';
import { toast } from '../../../platform/toast';
import { phoneOf } from '../../../sandbox/phones';
import { fillPhone } from '../../../sandbox/signInApp';
import { mockNextResponse, personNamed, phone, requests } from '../../../sandbox/testing';
import { useMobileNumber } from './useMobileNumber';

const KAVYA = '9876500003';
/**
 * For this number, the backend answers FAILED at once, so no SMS is sent and no status is
 * requested.
 */
const NO_ATTEMPTS_LEFT = '9876500013';
/**
 * Keys of the two requests: the first one returns the recipient and text of the SMS, the second
 * one is repeated to ask for the result.
 */
const DETAILS = 'simBindingDetails';
const POLL = 'simBindingValidationStatus';

/** Pages that were opened, toasts that were shown, and a function that changes the app state. */
let opened: { name: string; params: unknown }[];
let toasts: string[];
/**
 * Holds the listener that was registered last. After unsubscribing, it does nothing, so a state
 * change can't reach an old listener.
 */
let changeAppState: (state: string) => void;

beforeEach(() => {
  // These functions stay real, because `pass` waits for `setImmediate`. If it were faked, that
  // promise would never resolve and the tests would hang.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  opened = [];
  toasts = [];
  setRoutePaths({ SimVerificationStatus: ['SimVerificationStatus'] });
  // Takes the place of the real navigator: the payload of each dispatched action, with page name
  // and params, ends up in `opened`.
  new NavigationService().setTopLevelNavigator({
    dispatch: ({ payload }) => void opened.push(payload as (typeof opened)[number]),
    getRootState: () => undefined,
  });
  jest.spyOn(toast, 'show').mockImplementation((text) => void toasts.push(text));
  jest.spyOn(deviceInfo, 'onStateChanged').mockImplementation((fn) => {
    changeAppState = fn;
    return () => {
      changeAppState = () => {};
    };
  });
});
afterEach(() => {
  // Stops the store while the fake timers are still installed, so that no work of this test runs
  // into the next one.
  useMobileNumber.getState().stop();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * Advances the clock in steps of one second, not in one jump. This way, a timer that is only set
 * after a response has been parsed still runs in a later step.
 */
async function pass(seconds: number) {
  for (let second = 0; second < seconds; second++) {
    await jest.advanceTimersByTimeAsync(1000);
    // Responses are parsed in promises that the fake timers don't control.
    for (let turn = 0; turn < 5; turn++) await new Promise(setImmediate);
  }
}

/** Enters a mobile number and accepts every dialog, until a page opens or `seconds` have passed. */
async function bind({ mobile = KAVYA, slot = 0, seconds = 20 } = {}) {
  // This is the getter, not a snapshot. Each `form()` call reads the current state, which the loop
  // needs to notice newly opened dialogs.
  const form = useMobileNumber.getState;
  form().handleChange(mobile);
  form().submitMobileNumber();
  // The loop doesn't run at all if `opened` already has an entry. A test that calls `bind` a
  // second time after a page has opened must empty the list first.
  for (let second = 0; second < seconds && opened.length === 0; second++) {
    await pass(1);
    if (form().showPermissionConsentModal) form().proceedToTakePermission();
    if (form().showVerificationSMSModal) form().proceedToSendSms();
    if (form().showSelectSimModal) form().selectSim(phone.sims[slot]);
  }
}

/**
 * What a run should lead to. A field that is left out is also an expectation: no `status` means
 * that no page opens, no `toast` that none is shown, and no `error` that the store contains none.
 */
interface Outcome {
  status?: string;
  /**
   * If undefined, the page must still receive some `screenData`, but its content isn't checked.
   */
  attemptAllowed?: boolean;
  toast?: string;
  error?: string;
  /** Expected number of status requests. */
  polls: number;
  /**
   * Undefined expects no SMS. `{}` expects one without a subscription id, as when the customer
   * sends it from the SMS app. An id expects an SMS from that SIM.
   */
  sent?: { subscriptionId?: number };
  /** Input of the customer: number, SIM slot and waiting time. */
  choice?: Parameters<typeof bind>[0];
}

const refused = () => {
  phone.permissionAnswer = 'denied';
};
const onIos = () => {
  os.name = 'ios';
};
const WENT_WRONG = 'Something went wrong';

// `polls` also shows how failed requests are retried. With three network failures, two more
// requests follow until SUCCESS, which makes 5. With lasting failures, the store gives up after
// the fourth request. Both cases wait up to 40 seconds, because the retries may take longer than
// the default of 20.
test.each<[name: string, prepare: () => unknown, expected: Outcome]>([
  ['one SIM', () => {}, { status: 'SUCCESS', polls: 2, sent: { subscriptionId: 1 } }],
  ['two SIMs', () => phone.send('sim', 2), { status: 'SUCCESS', polls: 2, sent: { subscriptionId: 1 } }],
  [
    'two SIMs, and the customer chooses the wrong one',
    () => phone.send('sim', 2),
    {
      status: 'PHONENUMBERMISMATCH',
      attemptAllowed: true,
      polls: 2,
      sent: { subscriptionId: 2 },
      choice: { slot: 1 },
    },
  ],
  ['no SMS permission, and the customer sends the SMS', refused, { status: 'SUCCESS', polls: 2, sent: {} }],
  [
    'no SMS permission, and the customer doesn’t send the SMS',
    () => {
      refused();
      phone.composerAnswer = 'cancelled';
    },
    { status: 'EXPIRED', attemptAllowed: true, polls: 4 },
  ],
  [
    'no SIM in the phone',
    () => phone.send('sim', false),
    {
      toast: 'Something went wrong! Please try again later.',
      status: 'EXPIRED',
      attemptAllowed: true,
      polls: 4,
    },
  ],
  ['iOS', onIos, { status: 'SUCCESS', polls: 2, sent: {} }],
  [
    'iOS, and the customer doesn’t send the SMS',
    () => {
      onIos();
      phone.composerAnswer = 'cancelled';
    },
    { toast: 'SMS cancelled', polls: 0 },
  ],
  [
    'no attempts left',
    () => {},
    { status: 'FAILED', attemptAllowed: false, polls: 0, choice: { mobile: NO_ATTEMPTS_LEFT } },
  ],
  [
    'the backend refuses with the status EXPIRED',
    () => mockNextResponse({ key: DETAILS, status: 406, body: { status: 'EXPIRED' } }),
    { status: 'EXPIRED', polls: 0 },
  ],
  [
    'the backend refuses with status 428',
    () => mockNextResponse({ key: DETAILS, status: 428 }),
    { toast: WENT_WRONG, polls: 0 },
  ],
  [
    'the response contains no recipient for the SMS',
    () => mockNextResponse({ key: DETAILS, status: 200, body: { handlerNo: '', message: 'QVBIND 1' } }),
    { toast: WENT_WRONG, polls: 0 },
  ],
  [
    'no response',
    () => mockNextResponse({ key: DETAILS, status: 0 }),
    { error: 'We couldn’t connect to Quorvel. Please try again.', polls: 0 },
  ],
  [
    'the network fails for a while after the SMS was sent',
    () => mockNextResponse({ key: POLL, status: 0, times: 3 }),
    { status: 'SUCCESS', polls: 5, sent: { subscriptionId: 1 }, choice: { seconds: 40 } },
  ],
  [
    'the network fails for good after the SMS was sent',
    () => mockNextResponse({ key: POLL, status: 0, times: 9 }),
    { toast: WENT_WRONG, polls: 4, sent: { subscriptionId: 1 }, choice: { seconds: 40 } },
  ],
  [
    'a status request returns 401',
    () => mockNextResponse({ key: POLL, status: 401 }),
    { toast: WENT_WRONG, polls: 1, sent: { subscriptionId: 1 } },
  ],
  [
    'a status request returns 406',
    () => mockNextResponse({ key: POLL, status: 406, body: { status: 'PENDING' } }),
    { status: 'FAILED', polls: 1, sent: { subscriptionId: 1 } },
  ],
])(
  'depending on the SIM, the SMS and the backend, the SIM verification succeeds or fails: %s',
  async (_, prepare, { polls, sent, error, toast: text, choice, status, attemptAllowed }) => {
    // `prepare` may return a promise, for example from `phone.send`, and the phone must be set up
    // before the customer starts.
    await prepare();
    await bind(choice);
    expect(toasts).toEqual(text ? [text] : []);
    expect(useMobileNumber.getState().error).toBe(error ?? null);
    expect(requests(POLL)).toHaveLength(polls);
    expect(phone.sentSms).toEqual(
      sent ? [{ to: '9220500000', message: expect.stringMatching(/^QVBIND /), ...sent }] : [],
    );
    // `expect.anything()` accepts every value except null and undefined.
    const screenData =
      attemptAllowed === undefined ? expect.anything() : expect.objectContaining({ attemptAllowed });
    // `toMatchObject` compares the length of arrays, so exactly one page must have opened, or none
    // if the list is empty.
    expect(opened).toMatchObject(
      status ? [{ name: 'SimVerificationStatus', params: { status, screenData } }] : [],
    );
    // The loader is hidden, so the customer can try again.
    if (!status) {
      expect(useMobileNumber.getState()).toMatchObject({ showLoader: false, showSimBindingLoader: false });
    }
  },
);

test('the SIM verification sends details of the phone, such as its name, to the backend', async () => {
  await bind();
  const deviceInfo = { appSetId: 'app-set-1', platform: 'ANDROID' };
  // Relies on the order of the requests: details first, then the first status request.
  const [details, poll] = requests();
  expect(details.body).toEqual({ mobileNo: KAVYA, deviceType: 'android', deviceName: 'Pixel 8', deviceInfo });
  expect(poll.body).toEqual({ mobile: KAVYA, requestId: expect.any(String), deviceInfo });
  expect(details.headers).not.toHaveProperty('authorization-info');
});

test('the sign-up page shows an error if the customer enters an invalid mobile number', async () => {
  // The second number is too short. The third one has ten characters like a real number, so a
  // check of the length alone would accept it.
  for (const text of ['5876500003', '98765', '98765/../1']) await bind({ mobile: text, seconds: 2 });
  expect(useMobileNumber.getState()).toMatchObject({
    error: 'Please enter valid mobile number',
    showLoader: false,
  });
  // Covers all three numbers: none of them may reach the backend.
  expect(requests()).toEqual([]);
});

test('if the customer leaves the app while it automatically sends an SMS to verify the SIM, the verification fails', async () => {
  // Four seconds are enough to accept the dialogs, but no result page has opened yet, so the app
  // goes to the background in the middle of the verification.
  await bind({ seconds: 4 });
  changeAppState('background');
  await pass(5);
  expect(requests('simBindingToggle')).toMatchObject([{ body: { mobile: KAVYA, toggleFound: true } }]);
  expect(opened).toMatchObject([{ params: { status: 'APP_TOGGLED' } }]);
});

test('the SIM verification continues while the customer sends the SMS in the phone’s SMS app', async () => {
  // Phones without the native SMS module return no SIM cards.
  jest.spyOn(sms, 'getSimCardDetails').mockResolvedValue({});
  // Without SIM cards, the customer sends the SMS in another app. Going to the background is then
  // part of the flow and must not be reported as a toggle.
  await bind({ seconds: 4 });
  changeAppState('background');
  await pass(5);
  expect(requests('simBindingToggle')).toEqual([]);
  expect(opened).toMatchObject([{ params: { status: 'SUCCESS' } }]);
});

test('after closing the dialog for choosing a SIM card, the customer can start the SIM verification again', async () => {
  phone.send('sim', 2);
  // This answer is held back for nine seconds, so that it can arrive long after the first attempt
  // was stopped. It must not open a result page of its own.
  mockNextResponse({ key: POLL, status: 200, body: { status: 'EXPIRED' }, delayMs: 9000 });
  const form = useMobileNumber.getState;
  form().handleChange(KAVYA);
  form().submitMobileNumber();
  await pass(1);
  form().proceedToTakePermission();
  await pass(2);
  expect(form().showSelectSimModal).toBe(true);
  // Stopping must close the dialog and both loaders, otherwise the customer couldn't submit the
  // number again.
  form().stop();
  expect(form()).toMatchObject({ showSelectSimModal: false, showLoader: false, showSimBindingLoader: false });

  await bind();
  // Leaves time for late answers after the page has opened. A second page would make the
  // comparison below fail.
  await pass(5);
  expect(opened).toMatchObject([{ params: { status: 'SUCCESS' } }]);
});

test('if the customer leaves the mobile number page during the SIM verification, the entered number is cleared', async () => {
  const form = useMobileNumber.getState;
  form().handleChange(KAVYA);
  form().submitMobileNumber();
  await pass(1);
  expect(form().showPermissionConsentModal).toBe(true);
  // Unlike the previous test, this one also expects the entered number to be gone.
  form().reset();
  expect(form()).toMatchObject({
    phoneNumberState: null,
    showPermissionConsentModal: false,
    showLoader: false,
  });
});

test('the phone keeps the previous customer’s login data until the next customer has set an app PIN', async () => {
  // Reads the customer number from the plain store and the other values from the secured store, in
  // a fixed order, so that two results can be compared directly.
  const kept = () =>
    Promise.all([
      keyValueStore.get('custNo'),
      ...['TOKEN_OBJECT', 'APP_PIN_SET', 'customerProduct'].map((key) => SecuredStore.get(key)),
    ]);
  await fillPhone(phoneOf(personNamed('asha')));
  const before = await kept();
  await bind({ mobile: '9876500005', seconds: 12 });
  expect(opened).toMatchObject([{ params: { status: 'SUCCESS' } }]);
  // The session already belongs to the new customer, while the stored values are still those of
  // the previous one.
  expect(GLOBAL_DATA).toMatchObject({ customerNo: [personNamed('meera').customerNo], eligible: true });
  expect(await kept()).toEqual(before);
});

test('when another person starts to log in on the phone, analytics events no longer contain the previous customer’s id', async () => {
  jest.replaceProperty(remoteConfigValues, 'trackEventsOnPostHog', true);
  /** Returns the customer id that each analytics service adds to its next event. */
  const reportedAs = () => {
    // `Object.fromEntries` keeps the last entry for a repeated key, so only the latest naming call
    // of each service counts.
    const naming = phone.reports.filter(({ name }) => ['setUserId', 'identify', 'reset'].includes(name));
    // The id is either a field of the params or the params themselves. A call without params, such
    // as a reset, gives null.
    const ids = naming.map(({ service, params }) => [service, stringAt('id', params) ?? params ?? null]);
    return Object.fromEntries(ids);
  };
  const allAs = (id: string | null) => ({
    analytics: id,
    attribution: id,
    crashReports: id,
    productAnalytics: id,
  });
  const { mobile, customerNo } = personNamed('meera');
  await bind({ mobile });
  expect(GLOBAL_DATA.customerNo[0]).toBe(customerNo);
  expect(reportedAs()).toEqual(allAs(customerNo));
  // Without this, `bind` would see the page of the first run and stop before accepting any dialog.
  opened = [];
  await bind();
  // The second number comes without a customer number, so the first customer's number must be
  // removed, not kept.
  expect(GLOBAL_DATA.customerNo[0]).toBeNull();
  expect(reportedAs()).toEqual(allAs(null));
});
