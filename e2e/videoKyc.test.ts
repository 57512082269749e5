/*
 * Drives the app in a real browser page through three journeys of the KYC video call: a rejected
 * customer calling again, an unfinished call being completed, and a call scheduled for later. Each
 * journey signs in through the sandbox object on `window`, then alternates between pressing
 * buttons and waiting for a text or route that proves the step has taken effect. The outcome of a
 * call is picked with `pressOutside`.
 */
import type { Page } from 'playwright-core';
import { pressOutside } from './identity';
import { journey, press, see, waitForRoute } from './phone';

/**
 * The callback runs inside the browser, where variables of this test don't exist, so `person` is
 * handed over as an argument.
 */
const signInAs = (page: Page, person: string) =>
  page.evaluate((name) => window.sandbox?.signIn(name), person);

/**
 * Presses "Allow" three times in sequence, waiting for each press before the next one.
 */
async function allowAll(page: Page): Promise<void> {
  for (let permission = 0; permission < 3; permission++) await press(page, 'Allow');
}

journey('a customer whose KYC video call was rejected can make another call', 'tabassum', async (page) => {
  await signInAs(page, 'tabassum');
  await see(page, 'Please call again');
  await press(page, 'Continue');
  await see(page, 'The photo of your PAN card was not clear');
  await press(page, 'Start Video Call');
  await allowAll(page);
  await pressOutside(page, 'No one answers');
  await see(page, 'It seems all our agents are currently busy.');
  await press(page, 'Retry');
  await pressOutside(page, 'The call drops');
  await waitForRoute(page, 'CallDropped');
  // The permissions were allowed before the first call, so this second start goes straight to the
  // outcome of the call.
  await press(page, 'Start Video Call');
  await pressOutside(page, 'The bank will look at it');
  await see(page, 'Your KYC approval is currently under verification.');
});

journey(
  'a customer whose KYC video call is unfinished can make another call and gets the card afterwards',
  'leena',
  async (page) => {
    await signInAs(page, 'leena');
    await press(page, 'Continue');
    await see(page, 'Your video call is still pending');
    await press(page, 'Start Video Call');
    await allowAll(page);
    await pressOutside(page, 'Finish the call');
    await waitForRoute(page, 'PersonalizedCardScreenOne');
  },
);

journey(
  'a customer can schedule a KYC video call for later with the mouse wheel and the keyboard',
  'tabassum',
  async (page) => {
    await signInAs(page, 'tabassum');
    await press(page, 'Continue');
    await press(page, 'Schedule for later');
    // The `checked` state is part of the lookup, so waiting for a slot with `true` waits until it
    // is selected.
    const time = (name: string, checked: boolean) => page.getByRole('radio', { name, checked });
    await time('09:00 - 09:15 AM', true).hover();
    // Scrolling by 110 moves the selection three slots of 15 minutes, from 09:00 to 09:45.
    await page.mouse.wheel(0, 110);
    await time('09:45 - 10:00 AM', true).waitFor();
    await time('11:00 - 11:15 AM', false).press('Enter');
    await time('11:00 - 11:15 AM', true).waitFor();
    await press(page, 'Continue');
    await see(page, '11:00 - 11:15 AM');
    await press(page, 'Confirm');
    await see(page, 'Please open this app at the time of your video call.');
  },
);
