/*
 * Runs verifyEmail for test customers whose flags lead it down different ways, and checks the
 * requests sent, the page opened, the text shown and the state left behind. provenAs puts a
 * customer into GLOBAL_DATA and returns a flow that already holds a proven address. Navigation and
 * toasts are replaced by recorders, while requests go to the sandbox, which a test can override
 * for one answer with mockNextResponse.
 */
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { googleSignIn as google } from '../../../platform/googleSignIn';
import { toast } from '../../../platform/toast';
import { mockNextResponse, personNamed, phone, requests } from '../../../sandbox/testing';
import { SIGN_UP } from '../setup/SIGN_UP';
import { EmailSignInFlow } from './EmailSignInFlow';
import { verifyEmail } from './verifyEmail';

const navigate = jest.fn();
/**
 * The toast mock pushes into this one array, so it is emptied through its length and never
 * replaced.
 */
const said: string[] = [];

beforeEach(() => {
  navigate.mockClear();
  said.length = 0;
  jest.spyOn(toast, 'show').mockImplementation((text) => void said.push(text));
});
// Undoes the toast spy as well as replaced properties, which is why beforeEach sets the spy anew.
afterEach(() => jest.restoreAllMocks());

/** Returns the state of the email page for a test customer who has just verified their own email ID with an account. */
function provenAs(name: string): EmailSignInFlow {
  const { flags, mobile, email } = personNamed(name);
  // verifyEmail picks its request by these flags as soon as it starts, so they must be in place
  // before it is called.
  Object.assign(GLOBAL_DATA, flags, { mobileNumber: mobile });
  // This whenFocused calls its argument at once, so nothing waits for a screen to gain focus.
  const signIn = new EmailSignInFlow({ navigate, whenFocused: (lead) => lead() }, mobile);
  // The loader starts switched on, so a later showLoader of false proves that the code under test
  // turned it off.
  signIn.change({ userSignedInEmail: email, userIdentityUid: 'uid-1', showLoader: true });
  return signIn;
}

const keys = () => requests().map(({ key }) => key);

// Each row holds the customer, the requests in their exact order and the page that must follow.
test.each([
  ['rohan', ['verify_customer_email_score', 'check_tax_id_status', 'add_verified_email'], 'SetAppPin'],
  ['meera', ['verify_customer_email'], 'PanNumber'],
  ['deepak', ['emailDirectVerify'], 'SetAppPin'],
  ['kavya', ['add_verified_email'], 'SetAppPin'],
  ['arjun', ['add_verified_email'], 'SetAppPin'],
])(
  'the email ID of the customer %s is verified with the requests %p, and the sign-up continues on %s',
  async (name, expected, route) => {
    const signIn = provenAs(name);
    const { mobile, email, flags } = personNamed(name);
    await verifyEmail(signIn);

    expect(keys()).toEqual(expected);
    // Compares the whole list of calls, so a second navigation would fail the test too.
    expect(navigate.mock.calls).toEqual([[route, expect.objectContaining({ otpPhoneNumber: mobile })]]);
    // Looks at the first request only. family is expected just where that is add_verified_email,
    // as for kavya and arjun; for rohan, who sends it third, it is not checked.
    expect(requests(expected[0])[0].body).toEqual({
      customerDetails: {
        email,
        mobile,
        emailToken: 'uid-1',
        instanceId: null,
        ...(expected[0] === 'add_verified_email' && { family: flags.family }),
      },
    });
    // Only the ways that end at the PIN keep a token; meera goes on to PanNumber and has none yet.
    expect(SIGN_UP.authToken).toEqual(route === 'SetAppPin' ? expect.any(String) : null);
  },
);

/**
 * A missing opens or says means that no page may open and no text may appear. A missing shows
 * checks nothing about dialogs.
 */
type Ending = { opens?: string; says?: string; shows?: string };

test.each<[person: string, key: string, status: number, Ending]>([
  ['rohan', 'verify_customer_email_score', 401, { shows: 'showWrongEmailModal' }],
  ['rohan', 'verify_customer_email_score', 500, { opens: 'ErrorScreen' }],
  ['rohan', 'verify_customer_email_score', 0, { says: 'Service Unavailable' }],
  ['rohan', 'check_tax_id_status', 401, { says: 'Service Error' }],
  ['rohan', 'check_tax_id_status', 409, { says: 'Please try after some time' }],
  ['rohan', 'check_tax_id_status', 500, { says: 'Service Unavailable' }],
  ['rohan', 'check_tax_id_status', 0, { says: 'Service Unavailable' }],
  // A response without the PAN status is an error. It doesn't mean that the customer has no PAN.
  ['rohan', 'check_tax_id_status', 200, { says: 'Service Unavailable' }],
  ['rohan', 'add_verified_email', 401, { says: 'Oops please select email ID again' }],
  ['kavya', 'add_verified_email', 409, { opens: 'ErrorScreen' }],
  ['kavya', 'add_verified_email', 0, { says: 'Service Unavailable' }],
  ['meera', 'verify_customer_email', 200, { opens: 'ErrorScreen' }],
  ['deepak', 'emailDirectVerify', 401, { shows: 'showWrongEmailModal' }],
  // This response doesn't contain the token that the next step needs.
  ['deepak', 'emailDirectVerify', 201, { opens: 'ErrorScreen' }],
])(
  'if verifying the email ID of the customer %s fails at the request %s (status %i), the app reacts with %p',
  async (person, key, status, { opens, says, shows }) => {
    const signIn = provenAs(person);
    // Replaces the answer of the named request alone. For add_verified_email with rohan, the two
    // requests before it must still succeed to get that far.
    mockNextResponse({ key, status, body: {} });
    await verifyEmail(signIn);

    expect(navigate.mock.calls.map(([route]) => route)).toEqual(opens ? [opens] : []);
    expect(said).toEqual(says ? [says] : []);
    // With shows set to 'showWrongEmailModal', the state must have showLoader false and
    // showWrongEmailModal true.
    expect(signIn.state).toMatchObject({ showLoader: false, ...(shows && { [shows]: true }) });
  },
);

test('if the applicant’s PAN is missing after the email verification, a dialog asks them to contact support', async () => {
  const signIn = provenAs('rohan');
  mockNextResponse({ key: 'check_tax_id_status', status: 200, body: { panPresent: false } });
  await verifyEmail(signIn);
  expect(signIn.state).toMatchObject({ showApplicationErrorModal: true, showLoader: false });
  // The address must not be registered while the PAN is missing, so the third request may not be
  // sent.
  expect(requests('add_verified_email')).toEqual([]);
});

test('if the session has expired when the customer’s email ID is verified, a dialog asks them to log in again', async () => {
  const signIn = provenAs('meera');
  mockNextResponse({ key: 'verify_customer_email', status: 409 });
  await verifyEmail(signIn);
  expect(useSessionExpiry.getState().isExpired).toBe(true);
});

// One row for each kind of gap: eligible without a score, a score customer whose existing is
// unknown, and no flag known at all.
test.each([
  { eligible: true, existing: true, scoreUser: false },
  { eligible: true, existing: null, scoreUser: true },
  { eligible: null, existing: null, scoreUser: null },
])(
  'if the customer’s flags are invalid (%p), the email page shows an error and doesn’t send the email ID',
  async (flags) => {
    const signIn = provenAs('kavya');
    // Must follow provenAs, which would otherwise overwrite these flags with kavya's own.
    Object.assign(GLOBAL_DATA, flags);
    await verifyEmail(signIn);
    expect(said).toEqual(['Please try after some time']);
    expect(signIn.state.showLoader).toBe(false);
    expect(keys()).toEqual([]);
  },
);

test.each([
  [false, 1],
  [true, 0],
])(
  'after an attempt with an unregistered email ID, only a Google account is logged out (Microsoft or Yahoo account: %p, logouts: %i)',
  async (usedExtraAuthSignIn, times) => {
    // A spy without a replacement still runs the real signOut, so the state it leads to can be
    // checked as well.
    const signOut = jest.spyOn(google, 'signOut');
    const signIn = provenAs('meera');
    // Overwrites the address from provenAs with one that isn't meera's, which makes the sandbox
    // refuse it.
    signIn.change({ usedExtraAuthSignIn, userSignedInEmail: 'somebody.else@example.com' });
    await verifyEmail(signIn);
    expect(signOut).toHaveBeenCalledTimes(times);
    // The flag must be false after both rows, so the one that starts with true proves that it is
    // reset.
    expect(signIn.state).toMatchObject({ showWrongEmailModal: true, usedExtraAuthSignIn: false });
  },
);

test('if the customer leaves the email page before their email ID is verified, the next page doesn’t open', async () => {
  const signIn = provenAs('meera');
  // Not awaited yet: the call runs up to its first wait, and the page is closed while the request
  // is still under way. Awaiting it here would let the next page open first.
  const verified = verifyEmail(signIn);
  signIn.isOpen = false;
  await verified;
  expect(navigate).not.toHaveBeenCalled();
});

test.each([
  ['deepak', true],
  ['kavya', false],
])(
  'analytics receives the identity of the customer %s only if the customer number is known',
  async (name, isKnown) => {
    // Switches PostHog tracking on for this test; afterEach puts the old value back.
    jest.replaceProperty(remoteConfigValues, 'trackEventsOnPostHog', true);
    const { customerNo, email, mobile } = personNamed(name);
    const signIn = provenAs(name);
    // Set after provenAs so that nothing in the setup can replace it. The number is the first
    // entry of an array, hence the index.
    GLOBAL_DATA.customerNo[0] = isKnown ? customerNo : null;
    await verifyEmail(signIn);
    const identified = phone.reports.filter((report) => report.name === 'identify');
    // The whole list is compared, so a known customer must be identified exactly once and an
    // unknown one not at all.
    expect(identified.map(({ params }) => params)).toEqual(
      isKnown ? [expect.objectContaining({ id: customerNo, email, mobileNo: mobile })] : [],
    );
  },
);

// Both customers run in one test and their reports add up, so rohan must come first: after kavya
// the event would already be in the list. The second half proves that the event can be reported at
// all.
test('analytics don’t count a customer who already has a card offer as a new registration', async () => {
  await verifyEmail(provenAs('rohan'));
  expect(phone.reports.map(({ name }) => name)).not.toContain('Conv_Registration_Complete');
  await verifyEmail(provenAs('kavya'));
  expect(phone.reports.map(({ name }) => name)).toContain('Conv_Registration_Complete');
});
