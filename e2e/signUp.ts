import type { Page } from 'playwright-core';
import { press, see } from './phone';

/** App PIN that customers choose in tests of the sign-up. */

export const NEW_PIN = '7391';

/** Verifies the mobile number by SMS, starting on the first page of the app. */
export async function bindSim(page: Page, mobile: string, permission = 'Allow'): Promise<void> {
  await press(page, 'Get Started');
  await page.getByLabel('Mobile number').fill(mobile);
  for (const name of ['Continue', 'Proceed', permission, permission]) await press(page, name);
}

export async function setPin(page: Page): Promise<void> {
  await page.getByLabel('New PIN').fill(NEW_PIN);
  await page.getByLabel('Enter the PIN again').fill(NEW_PIN);
  // Switches biometrics off, because the app wouldn't ask for the PIN at the next start otherwise.
  await page.getByRole('switch', { name: /^Log in with/ }).click();
  await press(page, 'Set PIN');
}

export async function verifyWithGoogle(page: Page, email: string): Promise<void> {
  await press(page, 'Continue with Google');
  await press(page, email);
  await see(page, 'Set your app PIN');
}

/** Starts the app from a link that recommends a card, on a phone whose owner hasn't signed up yet. */
export async function openByProductLink(page: Page, person: string, product: string): Promise<void> {
  const link = `https://links.example/?link=https://www.quorvel.example?product%3D${product}`;
  const launchUrl = `https://link.quorvel.example/?link=${encodeURIComponent(link)}`;
  const phone = encodeURIComponent(JSON.stringify({ launchUrl }));
  await page.goto(`${new URL(page.url()).origin}/?as=${person}&phone=${phone}&speed=20`);
}
