import type { Page } from 'playwright-core';
import { press, pressInSheet, waitForRoute } from './phone';

/** Presses a link or button on an external web page inside the app, such as the page of a bank. */
export const pressOutside = (page: Page, text: string) =>
  page.frameLocator('iframe').getByText(text, { exact: true }).click();

/** Starts the KYC video call with an agent, and allows the permissions that the call needs. */
export async function startCall(page: Page): Promise<void> {
  await waitForRoute(page, 'DeltaDetails');
  await press(page, 'Proceed');
  await pressInSheet(page, 'Proceed');
  await press(page, 'Yes, start video Verification');
  for (let permission = 0; permission < 3; permission++) await press(page, 'Allow');
}

/** Completes the most common kind of KYC: Aadhaar, then a video call with an agent. */
export async function verifyIdentity(page: Page): Promise<void> {
  await press(page, 'Start');
  await pressOutside(page, 'Verify');
  await startCall(page);
  await pressOutside(page, 'Finish the call');
}
