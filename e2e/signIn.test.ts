/*
 * Checks the login with the app PIN, and what happens to a logged-in customer when the session
 * ends or the connection is lost. The last two journeys belong together: an ended session must
 * lead back to the PIN, while a lost connection must leave the customer logged in.
 */
import { endSessions } from '../sandbox/sessions';
import { atHome, enterPin, journey, open, press, pressInSheet, see, waitForRoute } from './phone';

journey('a returning card holder logs in with the app PIN and sees the home tab', 'asha', async (page) => {
  await enterPin(page);
  await atHome(page);
  await see(page, 'Asha');
});

journey('a wrong app PIN shows an error, and the next attempt works', 'asha', async (page) => {
  await enterPin(page, '1111');
  await see(page, 'Wrong Code, Not able to verify');
  await enterPin(page);
  await atHome(page);
});

journey(
  'if the session has expired, a dialog appears, and its button "Ok" opens the login page',
  'asha',
  async (page) => {
    await enterPin(page);
    await atHome(page);
    // Runs in the sandbox and not in the page, so the dialog is expected only after the app opens
    // another page.
    endSessions();
    await open(page, 'StatusScreen');
    await see(page, 'Your Session has Expired');
    await press(page, 'Ok');
    await enterPin(page);
    await atHome(page);
  },
);

journey(
  'if the connection is lost, the app waits for the connection and doesn’t log the customer out',
  'asha',
  async (page) => {
    await enterPin(page);
    await atHome(page);
    await page.context().setOffline(true);
    await see(page, 'No Internet Connection');
    await pressInSheet(page, 'Retry');
    await see(page, 'Reconnect to internet');
    await page.context().setOffline(false);
    await page.getByText('No Internet Connection').waitFor({ state: 'detached' });
    // Reaching the payment without entering the PIN again proves that the customer stayed logged
    // in.
    await page.getByRole('button', { name: 'Pay Now' }).first().click();
    await waitForRoute(page, 'ConfirmAmount');
  },
);
