/*
 * Sets up the app for an existing cardholder, from the SIM card through the Google account and PAN
 * to a new app PIN, and then reloads the page to prove that the new PIN opens the app.
 */
import { atHome, enterPin, journey, press } from './phone';
import { bindSim, NEW_PIN, setPin } from './signUp';

journey('a customer who already has a card can set up the app on a new phone', 'meera', async (page) => {
  await bindSim(page, '9876500005');
  await press(page, 'Continue with Google');
  await press(page, 'meera.nair@example.com');
  await page.getByLabel('PAN').fill('abcpn5678j');
  await press(page, 'Next');
  await setPin(page);
  await atHome(page);

  await page.reload();
  await enterPin(page, NEW_PIN);
  await atHome(page);
});
