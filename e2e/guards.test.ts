/*
 * Checks what the app shows when something stands between the customer and the home tab: an
 * outdated version, a screen recording app, a missing SIM card or a refused permission. Most
 * journeys call restart, which passes the state of the phone as encoded JSON in the URL, so it
 * applies from the first page on. The last journey signs up instead.
 */
import type { Page } from 'playwright-core';
import { planAnswer } from '../sandbox/journal';
import { enterPin, journey, press, see, waitForRoute } from './phone';
import { bindSim, setPin } from './signUp';

/**
 * Restarts the app on Asha's phone. `answers` is the initial state of the simulated phone, for example its permissions.
 */
const restart = (page: Page, answers: object) =>
  page.goto(
    `${new URL(page.url()).origin}/?as=asha&speed=20&phone=${encodeURIComponent(JSON.stringify(answers))}`,
  );

journey('an app version that is no longer supported shows only the update page', 'asha', async (page) => {
  // Must be planned before the restart, because the app starts anew there and the answer has to be
  // ready.
  planAnswer({ key: 'getUpdateType', status: 200, body: true });
  await restart(page, { storeUpdate: '2.0' });
  await see(page, 'Time to Update!');
  // Escape must not get the customer past the update page, so the route is checked again
  // afterwards.
  await page.keyboard.press('Escape');
  await waitForRoute(page, 'ForceUpdateScreen');
});

journey('a new version of the app is downloaded while the customer uses the app', 'asha', async (page) => {
  // No answer is planned here, so the update is only an offer and the login still works.
  await restart(page, { storeUpdate: '2.0' });
  await enterPin(page);
  await press(page, 'Update');
  await see(page, 'The update is ready');
});

journey(
  'before the login, the app warns the customer about installed apps that could record the screen',
  'asha',
  async (page) => {
    const app = { appName: 'AnyScreen', appIcon: '', packageName: 'com.anyscreen' };
    await restart(page, { mirroringApps: [app] });
    await see(page, 'AnyScreen');
    await press(page, 'Skip to login');
    await enterPin(page);
    await waitForRoute(page, 'DashBoardHome');
  },
);

journey(
  'if the phone has no SIM card, the app stays locked after the customer enters the app PIN',
  'asha',
  async (page) => {
    // An empty list stands for a phone without a SIM card.
    await restart(page, { sims: [] });
    await enterPin(page);
    await see(page, 'Access Locked: SIM Card Required');
    await page.keyboard.press('Escape');
    // Trying again doesn't unlock the app while the SIM card is missing, but leads back to the
    // question for the mobile number.
    await press(page, 'Retry Access');
    await see(page, 'What’s your mobile number?');
  },
);

journey(
  'a customer who never allowed access to the SIM card can still use the home tab',
  'meera',
  async (page) => {
    await bindSim(page, '9876500005', 'Don’t allow');
    await press(page, 'Proceed to send SMS');
    await press(page, 'Send');
    await press(page, 'Continue with Google');
    await press(page, 'meera.nair@example.com');
    // The PAN is typed in lower case, and the sign-up must still succeed.
    await page.getByLabel('PAN').fill('abcpn5678j');
    await press(page, 'Next');
    await setPin(page);
    await see(page, 'Hello, Meera');
    await waitForRoute(page, 'DashBoardHome');
  },
);
