import type { Page } from 'playwright-core';
import { press, pressInSheet, standsOn } from './phone';

/** Presses something on the page of a bank or of the state that the app shows. */
export const pressOutside = (page: Page, text: string) =>
  page.frameLocator('iframe').getByText(text, { exact: true }).click();

/** From the landing page to the agent; the phone gives what the call needs. */
export async function startCall(page: Page): Promise<void> {
  await standsOn(page, 'DeltaDetails');
  await press(page, 'Proceed');
  await pressInSheet(page, 'Proceed');
  await press(page, 'Yes, start video Verification');
  for (let permission = 0; permission < 3; permission++) await press(page, 'Allow');
}

/** The way that most banks want: the Aadhaar and then an agent who sees the applicant. */
export async function proveIdentity(page: Page): Promise<void> {
  await press(page, 'Start');
  await pressOutside(page, 'Verify');
  await startCall(page);
  await pressOutside(page, 'All is well');
}
