/*
 * Covers how the app opens for customers in different login states: biometrics, an app PIN that
 * works, is locked or has expired, and a SIM card to verify again. The journeys act on the login
 * pages directly instead of using a ready-made login, because the login is what they test. The
 * last two look at the cost of starting: slow requests must not hold back the home tab, and the
 * login page must load no more scripts than it needs.
 */
import { deepEqual } from 'node:assert/strict';
import { planAnswer } from '../sandbox/journal';
import { atHome, enterPin, journey, open, press, see, waitForRoute } from './phone';

journey('a customer logs in with a fingerprint', 'vikram', async (page) => {
  await see(page, 'Log in with biometrics');
  await press(page, 'Recognised');
  await atHome(page);
});

journey(
  'a customer who cancels the biometric prompt at the login can try again or enter the app PIN',
  'vikram',
  async (page) => {
    await press(page, 'Cancel');
    await see(page, 'Enter your app PIN');
    await press(page, 'Use fingerprint or face');
    // A second cancel must still leave the PIN entry usable.
    await press(page, 'Cancel');
    await enterPin(page);
    await atHome(page);
  },
);

journey(
  'after a logout, the biometric prompt opens only if the customer asks for it',
  'vikram',
  async (page) => {
    await press(page, 'Recognised');
    await atHome(page);
    await open(page, 'Profile');
    await press(page, 'Log out');
    await press(page, 'Yes');
    await see(page, 'Confirm that it’s you');
    // Absence can't be awaited. The pause gives a prompt time to open by itself; without it, the
    // count could be 0 just because the prompt was late.
    await page.waitForTimeout(500);
    deepEqual(await page.getByText('Log in with biometrics').count(), 0);
    await press(page, 'Use fingerprint or face');
    await press(page, 'Recognised');
    await atHome(page);
  },
);

journey(
  'after too many wrong app PINs, the customer verifies the mobile number to set a new PIN',
  'farhan',
  async (page) => {
    await enterPin(page);
    await see(page, 'Too many attempts');
    await press(page, 'Verify mobile number');
    await see(page, 'What’s your mobile number?');
  },
);

journey(
  'if the SIM card must be verified again, the login asks for the mobile number',
  'lakshmi',
  async (page) => {
    await enterPin(page);
    await see(page, 'What’s your mobile number?');
  },
);

journey(
  'a customer whose app PIN has expired must log in again with the mobile number',
  'nisha',
  async (page) => {
    await enterPin(page);
    await see(page, 'Your App PIN has Expired');
    // The Re-login button must still be there after Escape.
    await page.keyboard.press('Escape');
    await press(page, 'Re-login');
    await see(page, 'What’s your mobile number?');
  },
);

journey(
  'a customer who uses only UPI logs in with the app PIN, and can still apply for the card',
  'priya',
  async (page) => {
    await enterPin(page);
    await waitForRoute(page, 'OpenDashboard');
    await press(page, 'Log out');
    await press(page, 'Yes');
    await see(page, 'Enter your app PIN');
    await enterPin(page);
    await waitForRoute(page, 'OpenDashboard');
    await page.getByRole('button', { name: /^The Quorvel Credit Card/ }).click();
    await waitForRoute(page, 'DobAndGender');
  },
);

/** Requests that the app sends after the login. The home tab must open without waiting for their responses. */
const backgroundRequests = [
  'pushNotificationStatus',
  'refreshDeviceToken',
  'deviceId',
  'keepSessionAlive',
  'getPersonalizedFeatures',
];

journey('the home tab opens without waiting for requests that it doesn’t need', 'asha', async (page) => {
  // Each answer takes 30 seconds and a step may take 20, so a login that waits for even one of
  // them times out. The timeout must stay shorter than the delay, or the journey would prove
  // nothing.
  for (const key of backgroundRequests) planAnswer({ key, delayMs: 30_000 });
  page.setDefaultTimeout(20_000);
  await enterPin(page);
  await atHome(page);
});

journey(
  'in a browser, the login page doesn’t load the JavaScript files of other pages',
  'asha',
  async (page) => {
    await see(page, 'Enter your app PIN');
    // Scripts that are fetched late must be in the list too, so the check waits until the network
    // is quiet.
    await page.waitForLoadState('networkidle');
    // Takes the part of a file name before its hash: AppPinLogin-3f9a.js gives AppPinLogin.
    // Resources that don't match yield an empty array, which flatMap drops.
    const scripts = await page.evaluate(() =>
      performance.getEntriesByType('resource').flatMap(({ name }) => name.match(/(\w+)-\w+\.js$/)?.[1] ?? []),
    );
    const atStart = ['__common', 'index', 'runtime'];
    deepEqual(
      scripts.filter((name) => !atStart.includes(name)),
      ['AppPinLogin'],
    );
  },
);
