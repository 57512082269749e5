/*
 * Switches the phone's network off and on at different moments: while a form is being filled in,
 * during the SIM check and at the start of the app. Each journey checks that the app carries on
 * once the network is back.
 */
import assert from 'node:assert/strict';
import { journey, open, see, send, waitForRoute } from './phone';
import { bindSim } from './signUp';

const NOTICE = 'No Internet Connection';

journey('a lost connection doesn’t clear a partly completed form', 'kavya', async (page) => {
  await see(page, "It's Metal");
  await open(page, 'BasicDetails');
  await page.getByLabel('First Name').fill('Kavya');

  await send(page, 'network', 'offline');
  await page.waitForTimeout(200);
  await send(page, 'network', 'online');
  await page.waitForTimeout(3000);
  // `count` doesn't wait, so the three seconds before it give a late notice time to appear. A
  // break of about 200 milliseconds must not show one.
  assert.equal(await page.getByText(NOTICE).count(), 0);

  await send(page, 'network', 'offline');
  await see(page, NOTICE);
  await send(page, 'network', 'online');
  await page.getByText(NOTICE).waitFor({ state: 'detached' });
  await waitForRoute(page, 'BasicDetails');
  // The route alone would not prove much, because a form that was rebuilt on the same route would
  // be empty.
  assert.equal(await page.getByLabel('First Name').inputValue(), 'Kavya');
});

journey('SIM binding succeeds even if the phone is offline for a moment', 'kavya', async (page) => {
  await bindSim(page, '9876500003');
  await see(page, 'Verifying your SIM');
  await send(page, 'network', 'offline');
  await see(page, NOTICE);
  await send(page, 'network', 'online');
  await see(page, 'SIM Verification successful');
});

journey(
  'if the app is started offline, the login page opens as soon as the phone is online',
  'asha',
  async (page) => {
    await see(page, 'Show PIN');
    await send(page, 'network', 'offline');
    await open(page, 'FirstScreen');
    await waitForRoute(page, 'NoNetwork');
    await see(page, NOTICE);
    await send(page, 'network', 'online');
    await see(page, 'Show PIN');
  },
);
