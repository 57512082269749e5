/*
 * Tests the email page from the outside: they press its buttons, then check the page that opens,
 * the toasts and the requests. `open` prepares a sandbox customer and renders the page, and
 * `phone.accounts` decides which account a login returns. Toasts are collected in `said` and not
 * shown. Settings such as `GLOBAL_DATA` and `os.name` live in shared objects, so a test has to set
 * them before the step that reads them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { GestureResponderEvent } from 'react-native';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { sleep } from '../../../core/helpers/sleep';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { os } from '../../../platform/os';
import { toast } from '../../../platform/toast';
import { mockNextResponse, personNamed, phone, requests } from '../../../sandbox/testing';
import { heard } from '../../../ui/buttons/taps';
import { renderScreen } from '../../../ui/testing/renderScreen';
import EmailSignIn from './EmailSignIn';

/**
 * Texts of the toasts in the order in which they were shown.
 */
const said: string[] = [];

beforeEach(() => {
  // Empties the array in place, because the mock and the helpers use this one constant.
  said.length = 0;
  jest.spyOn(toast, 'show').mockImplementation((text) => void said.push(text));
});
afterEach(() => {
  jest.restoreAllMocks();
  // `restoreAllMocks` undoes only spies, so this plain value has to be set back by hand.
  remoteConfigValues.showOldAppleLogin = false;
});

/** Opens the page that verifies the email ID, for a test customer whose SIM card is verified. */
function open(name: string) {
  // The customer's data must be in place before the page is rendered. The account object is new
  // for each call, so a test can change it without affecting the next one.
  const { flags, mobile, email } = personNamed(name);
  Object.assign(GLOBAL_DATA, flags, { mobileNumber: mobile });
  phone.accounts = [{ email, uid: 'uid-1' }];
  const others = ['SetAppPin', 'AppleIdUnhideSteps', 'ErrorScreen'];
  return renderScreen(EmailSignIn, { otpPhoneNumber: mobile }, others);
}

/**
 * Waits for the login options. A test in which they never appear has to use `open` instead.
 */
async function openAs(name: string) {
  const page = open(name);
  await screen.findByText('Continue with Google');
  return page;
}

const press = (text: string) => fireEvent.press(screen.getByText(text));
/**
 * Finds a page by its route name, which must be visible as text.
 */
const opens = (route: string) => screen.findByText(route);
/**
 * Compares the whole list, so a second toast also makes the test fail.
 */
const says = (text: string) => waitFor(() => expect(said).toEqual([text]));

test.each(['Google', 'Microsoft', 'Yahoo'])(
  'the customer can verify the email ID with a %s account',
  async (provider) => {
    await openAs('kavya');
    press(`Continue with ${provider}`);
    await opens('SetAppPin');
    // The token in the request is the `uid` that `open` gave the account.
    expect(requests('add_verified_email')[0].body).toMatchObject({
      customerDetails: { email: 'kavya.iyer@example.com', emailToken: 'uid-1' },
    });
  },
);

test.each([
  ['Google', 'Sign In Cancelled'],
  ['Yahoo', undefined],
])('cancelling the %s account chooser shows the login options again', async (provider, text) => {
  await openAs('kavya');
  // With no account on the phone, the login ends as if the customer had cancelled it.
  phone.accounts = [];
  press(`Continue with ${provider}`);
  await screen.findByText('Continue with Google');
  // Google's cancellation gives one toast. Yahoo's gives none, so the expected list is empty.
  expect(said).toEqual(text ? [text] : []);
});

test('an email ID that Google has not verified is refused', async () => {
  await openAs('kavya');
  phone.accounts[0].emailVerified = false;
  press('Continue with Google');
  await says('Please try after some time');
  await screen.findByText('Continue with Google');
  // Checked after the login options are back, when the refused login has ended.
  expect(requests('add_verified_email')).toEqual([]);
});

describe('login with Apple', () => {
  // Runs before each test opens the page, so the page is rendered with `os.name` set to "ios".
  beforeEach(() => {
    os.name = 'ios';
  });

  test('if the customer hides their email ID at the first login with Apple, a page explains how to share it', async () => {
    const { navigation } = await openAs('kavya');
    phone.accounts[0].hidden = true;
    press('Continue with Apple');
    press('Continue');
    await opens('AppleIdUnhideSteps');
    expect(requests('add_verified_email')).toEqual([]);

    // With the count at 1, the next press needs no "Continue" step, and the login reaches
    // `SetAppPin` although the account is still hidden.
    GLOBAL_DATA.appleIdHiddenCount = 1;
    act(() => navigation.navigate('StatusScreen'));
    press('Continue with Apple');
    await opens('SetAppPin');
  });

  // The account isn't marked as hidden here, so the domain alone decides. "private.icloud.com"
  // ends with "icloud.com", so a check for the shorter ending would treat both rows alike.
  test.each([
    ['private.icloud.com', 'AppleIdUnhideSteps'],
    ['icloud.com', 'SetAppPin'],
  ])('at the first login with Apple, an email ID at %s opens %s', async (domain, route) => {
    await openAs('kavya');
    phone.accounts[0].email = `k7x2m9@${domain}`;
    press('Continue with Apple');
    press('Continue');
    await opens(route);
  });

  test('if `appleIdHiddenCount` is 2, "Continue with Apple" opens the help for Apple’s "Hide My Email"', async () => {
    await openAs('kavya');
    GLOBAL_DATA.appleIdHiddenCount = 2;
    press('Continue with Apple');
    await opens('AppleIdUnhideSteps');
    // The press raised the count from 2 to 3, and the help opened without a "Continue" step.
    expect(GLOBAL_DATA.appleIdHiddenCount).toBe(3);
  });

  test('if the remote config sets `showOldAppleLogin`, customers can log in with Apple without sharing their email ID', async () => {
    remoteConfigValues.showOldAppleLogin = true;
    await openAs('kavya');
    phone.accounts[0].hidden = true;
    press('Continue with Apple');
    await opens('SetAppPin');
  });

  test('a double tap on "Continue with Apple" logs in only once', async () => {
    await openAs('kavya');
    GLOBAL_DATA.appleIdHiddenCount = 1;
    // No wait between the two presses, so the second comes while the first login is still running.
    press('Continue with Apple');
    press('Continue with Apple');
    await opens('SetAppPin');
    expect(requests('add_verified_email')).toHaveLength(1);
  });

  test('"Continue with Apple" ignores a tap that was meant for the previous page', async () => {
    const touch = { nativeEvent: { pageX: 180, pageY: 340 } } as GestureResponderEvent;
    const tap = () => {
      // `press` calls only the button's handler. The start and end of the touch are reported by
      // hand, so that the tap has a touch that belongs to it.
      heard.onTouchStart?.(touch);
      press('Continue with Apple');
      heard.onTouchEnd?.(touch);
    };
    await openAs('kavya');
    tap();
    // `queryByText` returns null if nothing matches, whereas `getByText` would throw.
    expect(screen.queryByText('Continue')).toBeNull();
    // A second later the same tap counts, which shows that only its timing was wrong.
    await act(() => sleep(1000));
    tap();
    screen.getByText('Continue');
    // Waits, so that the first press of the next test doesn't count as a double tap.
    await act(() => sleep(1000));
  });

  test('login with Apple shows a toast if the customer cancels Apple’s dialog', async () => {
    await openAs('kavya');
    phone.accounts = [];
    GLOBAL_DATA.appleIdHiddenCount = 1;
    press('Continue with Apple');
    await says('Please try after some time');
  });
});

describe('email verification of a returning customer', () => {
  test('a returning customer sees the registered email ID, partly hidden, before verifying it', async () => {
    await openAs('rohan');
    screen.getByText('ro***@example.com');
    expect(requests('fetch_customer_email')[0].path).toContain('/9876500004/email');
  });

  test.each([401, 500, 0])(
    'a returning customer sees the error page if the registered email ID can’t be loaded (status %i)',
    async (status) => {
      // Must come before `open`, because the page requests the registered email ID while it opens.
      mockNextResponse({ key: 'fetch_customer_email', status });
      open('rohan');
      await opens('ErrorScreen');
    },
  );

  test('if the customer logs in with an unregistered email ID, the error message shows the email ID they used', async () => {
    await openAs('rohan');
    // Both logins run on one page, so the second round also proves that the dialog replaces the
    // first email ID.
    for (const [provider, email] of [
      ['Google', 'somebody.else@example.com'],
      ['Microsoft', 'nobody@example.com'],
    ]) {
      phone.accounts[0].email = email;
      press(`Continue with ${provider}`);
      await screen.findByText('Mismatch in Email ID');
      screen.getByText(email);
      press('Switch');
    }
    screen.getByText('Continue with Google');
  });
});

describe('login link by email', () => {
  // The query marks this as a login link. Appending "-expired" to it changes the value of
  // `oobCode`.
  const link = 'https://www.quorvel.example/signIn?mode=signIn&oobCode=1';
  // Delivers the link to the app while it is already running.
  const arrive = (url: string) => act(() => phone.send('link', { url }));

  async function sendTo(email: string) {
    press('Get a login link by email');
    fireEvent.changeText(screen.getByLabelText('Email ID'), email);
    press('Continue');
    // The link counts as sent once this dialog is visible, so tests let it arrive only after that.
    await screen.findByText('Got It');
  }

  test('the app removes spaces around the email ID to which it sends a login link', async () => {
    await openAs('kavya');
    await sendTo(' kavya.iyer@example.com ');
    expect(requests('sendEmailLink')[0].body).toEqual({
      customerDetails: { mobile: '9876500003', email: 'kavya.iyer@example.com' },
    });
    await arrive(link);
    await opens('SetAppPin');
  });

  test('a login link can’t be sent to an incomplete email ID', async () => {
    await openAs('kavya');
    press('Get a login link by email');
    // There is an "@", but the domain has no ending such as ".com".
    fireEvent.changeText(screen.getByLabelText('Email ID'), 'kavya@example');
    expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  });

  test('if sending the login link by email fails, the login options are shown again', async () => {
    await openAs('kavya');
    // The key limits the failure to the request that sends the link.
    mockNextResponse({ key: 'sendEmailLink', status: 500 });
    press('Get a login link by email');
    fireEvent.changeText(screen.getByLabelText('Email ID'), 'kavya.iyer@example.com');
    press('Continue');
    await says('Please try again');
    screen.getByText('Continue with Google');
  });

  test('an expired login link shows an error', async () => {
    await openAs('kavya');
    await sendTo('kavya.iyer@example.com');
    await arrive(`${link}-expired`);
    await screen.findByText('Oops');
    expect(requests('add_verified_email')).toEqual([]);
  });

  // Only the login link gives a toast. The referral link and the payment link must be passed over
  // silently, hence the empty lists.
  test.each([
    [link, ['Please sign in with a new link']],
    ['https://www.quorvel.example/?zqvReferralCode=ABC', []],
    ['upi://pay?pa=ravi@arbor&am=800', []],
  ])(
    'if the link %s opens the app before the customer has typed an email ID, the app shows the toasts %p',
    async (url, texts) => {
      await openAs('kavya');
      await arrive(url);
      expect(said).toEqual(texts);
    },
  );
});
