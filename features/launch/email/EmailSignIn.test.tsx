import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { os } from '../../../platform/os';
import { toast } from '../../../platform/toast';
import { mockNextResponse, personNamed, phone, requests } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import EmailSignIn from './EmailSignIn';

const said: string[] = [];

beforeEach(() => {
  said.length = 0;
  jest.spyOn(toast, 'show').mockImplementation((text) => void said.push(text));
});
afterEach(() => {
  jest.restoreAllMocks();
  remoteConfigValues.showOldAppleLogin = false;
});

/** The step as that person meets it when the SIM is bound. */
function open(name: string) {
  const { flags, mobile, email } = personNamed(name);
  Object.assign(GLOBAL_DATA, flags, { mobileNumber: mobile });
  phone.accounts = [{ email, uid: 'uid-1' }];
  const others = ['SetAppPin', 'AppleIdUnhideSteps', 'ErrorScreen'];
  return renderScreen(EmailSignIn, { otpPhoneNumber: mobile }, others);
}

async function openAs(name: string) {
  const page = open(name);
  await screen.findByText('Continue with Google');
  return page;
}

const press = (text: string) => fireEvent.press(screen.getByText(text));
const opens = (route: string) => screen.findByText(route);
const says = (text: string) => waitFor(() => expect(said).toEqual([text]));

test.each(['Google', 'Microsoft', 'Yahoo'])('a %s account proves the address', async (provider) => {
  await openAs('kavya');
  press(`Continue with ${provider}`);
  await opens('SetAppPin');
  expect(requests('add_verified_email')[0].body).toMatchObject({
    customerDetails: { email: 'kavya.iyer@example.com', emailToken: 'uid-1' },
  });
});

test.each([
  ['Google', 'Sign In Cancelled'],
  ['Yahoo', undefined],
])('a cancelled %s chooser leads back to the choice', async (provider, text) => {
  await openAs('kavya');
  phone.accounts = [];
  press(`Continue with ${provider}`);
  await screen.findByText('Continue with Google');
  expect(said).toEqual(text ? [text] : []);
});

test('an address that Google has not verified proves nothing', async () => {
  await openAs('kavya');
  phone.accounts[0].emailVerified = false;
  press('Continue with Google');
  await says('Please try after sometime');
  await screen.findByText('Continue with Google');
  expect(requests('add_verified_email')).toEqual([]);
});

describe('Apple', () => {
  beforeEach(() => {
    os.name = 'ios';
  });

  test('a hidden address leads to the steps once, and then goes on', async () => {
    const { navigation } = await openAs('kavya');
    phone.accounts[0].hidden = true;
    press('Continue with Apple');
    press('Continue');
    await opens('AppleIdUnhideSteps');
    expect(requests('add_verified_email')).toEqual([]);

    GLOBAL_DATA.appleIdHiddenCount = 1;
    act(() => navigation.navigate('StatusScreen'));
    press('Continue with Apple');
    await opens('SetAppPin');
  });

  test('the count 2 leads to the steps without asking Apple', async () => {
    await openAs('kavya');
    GLOBAL_DATA.appleIdHiddenCount = 2;
    press('Continue with Apple');
    await opens('AppleIdUnhideSteps');
    expect(GLOBAL_DATA.appleIdHiddenCount).toBe(3);
  });

  test('the older road takes a hidden address as it is', async () => {
    remoteConfigValues.showOldAppleLogin = true;
    await openAs('kavya');
    phone.accounts[0].hidden = true;
    press('Continue with Apple');
    await opens('SetAppPin');
  });

  test('a cancelled sheet of Apple says to try later', async () => {
    await openAs('kavya');
    phone.accounts = [];
    GLOBAL_DATA.appleIdHiddenCount = 1;
    press('Continue with Apple');
    await says('Please try after sometime');
  });
});

describe('a returning customer', () => {
  test('sees the registered address', async () => {
    await openAs('rohan');
    screen.getByText('ro***@example.com');
    expect(requests('fetch_customer_email')[0].path).toContain('/9876500004/email');
  });

  test.each([401, 500, 0])('lands on the error page when the address is answered with %i', async (status) => {
    mockNextResponse({ key: 'fetch_customer_email', status });
    open('rohan');
    await opens('ErrorScreen');
  });

  test('is told which account did not match, of two the last', async () => {
    await openAs('rohan');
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

describe('the mailed link', () => {
  const link = 'https://www.quorvel.example/signIn?mode=signIn&oobCode=1';
  const arrive = (url: string) => act(() => phone.send('link', { url }));

  async function sendTo(email: string) {
    press('Get a link by email');
    fireEvent.changeText(screen.getByLabelText('Email ID'), email);
    press('Continue');
    await screen.findByText('Got It');
  }

  test('signs in with the typed address, without the blanks around it', async () => {
    await openAs('kavya');
    await sendTo(' kavya.iyer@example.com ');
    expect(requests('sendEmailLink')[0].body).toEqual({
      customerDetails: { mobile: '9876500003', email: 'kavya.iyer@example.com' },
    });
    await arrive(link);
    await opens('SetAppPin');
  });

  test('an incomplete address can not be sent', async () => {
    await openAs('kavya');
    press('Get a link by email');
    fireEvent.changeText(screen.getByLabelText('Email ID'), 'kavya@example');
    press('Continue');
    expect(requests('sendEmailLink')).toEqual([]);
  });

  test('a failed request leads back to the choice', async () => {
    await openAs('kavya');
    mockNextResponse({ key: 'sendEmailLink', status: 500 });
    press('Get a link by email');
    fireEvent.changeText(screen.getByLabelText('Email ID'), 'kavya.iyer@example.com');
    press('Continue');
    await says('Please try again');
    screen.getByText('Continue with Google');
  });

  test('an expired one says so', async () => {
    await openAs('kavya');
    await sendTo('kavya.iyer@example.com');
    await arrive(`${link}-expired`);
    await screen.findByText('Oops');
    expect(requests('add_verified_email')).toEqual([]);
  });

  test.each([
    [link, ['Please sign in with a new link']],
    ['https://www.quorvel.example/?zqvReferralCode=ABC', []],
    ['upi://pay?pa=ravi@arbor&am=800', []],
  ])('before an address is typed %s says %p', async (url, texts) => {
    await openAs('kavya');
    await arrive(url);
    expect(said).toEqual(texts);
  });
});
