import type { Page } from 'playwright-core';
import { verifyIdentity } from './identity';
import { atHome, press, see, type } from './phone';
import { bindSim, setPin, verifyWithGoogle } from './signUp';

/** Completes the application form. Ends on the page that waits for the credit bureau. */
export async function apply(page: Page, firstName: string, lastName: string, pan: string): Promise<void> {
  await type(page, 'First Name', firstName);
  await type(page, 'Last Name', lastName);
  await type(page, 'Date Of Birth', '14081994');
  await page.getByRole('radio', { name: 'Female' }).click();
  await press(page, 'Continue');
  await type(page, 'Enter your PAN', pan);
  await press(page, 'Continue');
  await press(page, 'Got It');
  await type(page, /^House No/, 'Flat 5B, Sunrise');
  await type(page, /^Area/, 'MG Road');
  await type(page, /^Landmark/, 'Near City Hospital');
  await type(page, 'Pincode', '411001');
  await see(page, 'GOOD');
  await press(page, 'Confirm');
  await page.getByRole('checkbox', { name: /Terms/ }).click();
  await press(page, 'Submit application');
}

/**
 * Completes the application of Kavya, who has no card yet. Starts on the first page of the app and ends on the home
 * tab. Kavya chooses the second of three banks.
 */
export async function getFirstCard(page: Page): Promise<void> {
  await bindSim(page, '9876500003');
  await press(page, 'Start Application');
  await verifyWithGoogle(page, 'kavya.iyer@example.com');
  await setPin(page);
  await apply(page, 'Kavya', 'Iyer', 'abcpi3456g');
  await page.getByLabel('Enter OTP').fill('123456');
  await press(page, 'Continue');
  await page.getByRole('radio', { name: 'Federal Bank, ₹ 1,50,000' }).click();
  await press(page, 'Continue');
  await see(page, 'Approved Limit');
  await takeCard(page);
  await verifyIdentity(page);
  await press(page, 'Get Quorvel Now');
  await activateCard(page);
}

/** Accepts the card offer. Selects a delivery address first, unless `isAddressOpen` is false. */
export async function takeCard(page: Page, isAddressOpen = true): Promise<void> {
  await press(page, 'Get Quorvel');
  if (isAddressOpen) {
    await page.getByRole('radio', { name: /MG Road/ }).click();
    await press(page, 'Confirm Address');
  }
}

/** Activates the virtual card. The customer must accept two terms for this. */
export async function activateCard(page: Page): Promise<void> {
  for (const consent of [/Virtual Card/, /statements/])
    await page.getByRole('checkbox', { name: consent }).click();
  await press(page, 'Get Your Quorvel');
  await press(page, 'Done');
  await atHome(page);
}
