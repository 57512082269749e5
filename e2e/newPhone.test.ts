import { enterPin, journey, press } from './phone';

const PIN = '7391';

journey('a card holder signs up on a new phone and comes back with the PIN', 'meera', async (page) => {
  await press(page, 'Get Started');
  await page.getByRole('textbox').fill('9876500005');
  for (const name of ['Continue', 'Proceed', 'Allow', 'Allow']) await press(page, name);
  await press(page, 'Continue with Google');
  await press(page, 'meera.nair@example.com');

  await page.getByLabel('PAN').fill('abcpn5678j');
  await press(page, 'Next');

  await page.getByLabel('New PIN').fill(PIN);
  await page.getByLabel('Enter it once more').fill(PIN);
  // With biometrics the next start wouldn't ask for the PIN.
  await page.getByRole('switch', { name: 'Fingerprint sign-in' }).click();
  await press(page, 'Set PIN');
  await page.getByRole('tab', { name: 'Home', selected: true }).waitFor();

  await page.reload();
  await enterPin(page, PIN);
  await page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
});
