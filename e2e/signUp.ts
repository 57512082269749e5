import type { Page } from 'playwright-core';
import { press, see } from './phone';

/** The steps that every sign-up has. */

export const NEW_PIN = '7391';

/** From the first page to the proof that the number's SIM is in this phone. */
export async function bindSim(page: Page, mobile: string, permission = 'Allow'): Promise<void> {
  await press(page, 'Get Started');
  await page.getByLabel('Mobile number').fill(mobile);
  for (const name of ['Continue', 'Proceed', permission, permission]) await press(page, name);
}

export async function setPin(page: Page): Promise<void> {
  await page.getByLabel('New PIN').fill(NEW_PIN);
  await page.getByLabel('Enter it again').fill(NEW_PIN);
  // With biometrics the next start wouldn't ask for the PIN.
  await page.getByRole('switch', { name: /login$/ }).click();
  await press(page, 'Set PIN');
}

export async function proveWithGoogle(page: Page, email: string): Promise<void> {
  await press(page, 'Continue with Google');
  await press(page, email);
  await see(page, 'Set your app PIN');
}

/** Somebody without a sign-in on this phone opens the app by a link that recommends a product. */
export async function comeByLink(page: Page, person: string, product: string): Promise<void> {
  const link = `https://links.example/?link=https://www.quorvel.example?product%3D${product}`;
  const launchUrl = `https://link.quorvel.example/?link=${encodeURIComponent(link)}`;
  const phone = encodeURIComponent(JSON.stringify({ launchUrl }));
  await page.goto(`${new URL(page.url()).origin}/?as=${person}&phone=${phone}&speed=20`);
}
