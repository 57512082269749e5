import { deepEqual } from 'node:assert/strict';
import { planAnswer } from '../sandbox/journal';
import { atHome, enterPin, journey, open, press, see, standsOn } from './phone';

journey('a recognised finger signs in', 'vikram', async (page) => {
  await see(page, 'Login with Biometric');
  await press(page, 'Recognised');
  await atHome(page);
});

journey('who cancels the prompt signs in with the PIN, or tries it again', 'vikram', async (page) => {
  await press(page, 'Cancel');
  await see(page, 'Enter your app PIN');
  await press(page, 'Use biometrics');
  await press(page, 'Cancel');
  await enterPin(page);
  await atHome(page);
});

journey('whoever logs out isn’t signed straight back in by their face', 'vikram', async (page) => {
  await press(page, 'Recognised');
  await atHome(page);
  await open(page, 'Profile');
  await press(page, 'Log out');
  await press(page, 'Yes');
  await see(page, 'Confirm that it’s you');
  await page.waitForTimeout(500);
  deepEqual(await page.getByText('Login with Biometric').count(), 0);
  await press(page, 'Use biometrics');
  await press(page, 'Recognised');
  await atHome(page);
});

journey('after too many attempts the number is the way to a new PIN', 'farhan', async (page) => {
  await enterPin(page);
  await see(page, 'Too many attempts');
  await press(page, 'Verify mobile number');
  await see(page, 'What’s your mobile number?');
});

journey('a SIM that must be bound again starts with the number', 'lakshmi', async (page) => {
  await enterPin(page);
  await see(page, 'What’s your mobile number?');
});

journey('an expired PIN has its own page', 'nisha', async (page) => {
  await enterPin(page);
  await see(page, 'Your App PIN has Expired');
  await page.keyboard.press('Escape');
  await press(page, 'Re-login');
  await see(page, 'What’s your mobile number?');
});

journey('who chose UPI only gets there with the PIN, and on to the card by choice', 'priya', async (page) => {
  await enterPin(page);
  await standsOn(page, 'OpenDashboard');
  await press(page, 'Log out');
  await press(page, 'Yes');
  await see(page, 'Enter your app PIN');
  await enterPin(page);
  await standsOn(page, 'OpenDashboard');
  await page.getByRole('button', { name: /^The Quorvel Credit Card/ }).click();
  await standsOn(page, 'DobAndGender');
});

/** What a sign-in tells the backend, and what later pages will want: nobody waits for it. */
const besides = [
  'pushNotificationStatus',
  'refreshDeviceToken',
  'deviceId',
  'keepSessionAlive',
  'getPersonalizedFeatures',
];

journey('nothing but the way there holds up the home tab', 'asha', async (page) => {
  for (const key of besides) planAnswer({ key, delayMs: 30_000 });
  page.setDefaultTimeout(20_000);
  await enterPin(page);
  await atHome(page);
});

journey('before the sign-in no code loads but that of the page in front', 'asha', async (page) => {
  await see(page, 'Enter your app PIN');
  await page.waitForLoadState('networkidle');
  const scripts = await page.evaluate(() =>
    performance.getEntriesByType('resource').flatMap(({ name }) => name.match(/(\w+)-\w+\.js$/)?.[1] ?? []),
  );
  const atStart = ['__common', 'index', 'runtime'];
  deepEqual(
    scripts.filter((name) => !atStart.includes(name)),
    ['AppPinLogin'],
  );
});
