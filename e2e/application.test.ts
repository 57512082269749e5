import type { Page } from 'playwright-core';
import { personNamed } from '../sandbox/state';
import { atHome, journey, press, see, standsOn } from './phone';
import { bindSim, proveWithGoogle, setPin } from './signUp';

/** Taken, with the address where the card goes if that is still open. */
async function takeCard(page: Page, isAddressOpen = true): Promise<void> {
  await press(page, 'Get Quorvel');
  if (isAddressOpen) {
    await page.getByRole('radio', { name: /MG Road/ }).click();
    await press(page, 'Confirm Address');
  }
}

journey('an applicant waits, chooses among three banks and gets the card', 'kavya', async (page) => {
  await bindSim(page, '9876500003');
  await press(page, 'Start Application');
  await proveWithGoogle(page, 'kavya.iyer@example.com');
  await setPin(page);
  await see(page, 'Processing Your Application');
  await press(page, 'Retry CIBIL-TU');
  await page.getByRole('radio', { name: 'Federal Bank, ₹ 1,50,000' }).click();
  await press(page, 'Continue');
  await see(page, 'Approved Limit');
  await takeCard(page);
  await press(page, 'Get Quorvel Now');
  await atHome(page);
  const { product, cards } = personNamed('kavya');
  if (product.bankCode !== 'FED' || cards.length !== 1)
    throw new Error('This is not the card that was chosen');
});

/** What they read, and the way on that they have. */
const others = [
  ['anil', 'Verification', 'Verify Identity'],
  ['chetan', 'Your Quorvel is ready', 'Get Quorvel'],
  ['esha', 'A metal card waits for you', 'Reserve my card'],
  ['firoz', 'Your card is reserved', 'How the waitlist works'],
  ['girish', 'Thank you for your support!', 'Share Feedback'],
  ['hema', 'Please use the same number to log in to the app.', 'Continue to Quorvel UPI'],
  ['ismail', 'Sorry! We are currently unavailable in your location.', undefined],
  ['jyoti', 'Please link your Aadhaar Card to PAN', undefined],
  ['kiran', 'Offer Expired', 'Continue to Quorvel UPI'],
] as const;

const signInAs = (page: Page, person: string) =>
  page.evaluate((name) => window.sandbox?.signIn(name), person);

journey('everybody whose application stops reads why and finds a way on', 'anil', async (page) => {
  await see(page, 'Welcome back');
  for (const [person, text, wayOn] of others) {
    await signInAs(page, person);
    await see(page, text);
    if (wayOn) await page.getByRole('button', { name: wayOn, exact: true }).waitFor();
    else await page.getByRole('link').filter({ visible: true }).first().waitFor();
  }
});

journey('a bank that takes its offer back leaves the others to choose from', 'bina', async (page) => {
  await see(page, 'Welcome back');
  await signInAs(page, 'bina');
  await page.getByRole('radio', { name: /^Federal Bank/ }).click();
  await press(page, 'Continue');
  await see(page, 'This offer is no longer available.');
  await page.getByText('This offer is no longer available.').waitFor({ state: 'hidden' });
  await page.getByRole('radio', { name: /^South Indian Bank/ }).click();
  await press(page, 'Continue');
  await standsOn(page, 'DirectOfferScreen');
});

journey('who needs another bank chooses one, and a revised limit is told first', 'lata', async (page) => {
  await see(page, 'Welcome back');
  await signInAs(page, 'lata');
  await takeCard(page, false);
  await press(page, 'Check other offers');
  await page.getByRole('radio', { name: /^Federal Bank/ }).click();
  await press(page, 'Continue');
  await standsOn(page, 'DirectOfferScreen');

  await signInAs(page, 'manoj');
  await takeCard(page, false);
  await see(page, 'Your credit limit has to be revised!');
  await press(page, 'Okay');
  await press(page, 'Get Quorvel Now');
  await atHome(page);
});
