/*
 * Links accounts at other banks through an account aggregator, including a wrong code, another
 * mobile number, an abandoned consent and a lost connection. The helpers stand for the stages and
 * fit together in order: logIn and choose wait for their own page, and link ends on the consent
 * page. said counts the requests to the aggregator, which shows what happened behind pages that
 * look the same.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journal, planAnswer } from '../sandbox/journal';
import { journey, open, press, pressInSheet, see, signIn, type, waitForRoute } from './phone';

const track = (page: Page) => press(page, 'Track the balance of your other bank accounts');
const said = (name: string) => journal(`aggregator.${name}`).length;

async function logIn(page: Page, code = '123456') {
  await waitForRoute(page, 'AccountAggregatorOTP');
  await type(page, 'Enter OTP', code);
  await press(page, 'Verify');
}

async function choose(page: Page, bank: string) {
  await waitForRoute(page, 'AccountAggregatorBanks');
  await page.getByRole('radio', { name: bank }).click();
  await press(page, 'Continue');
}

async function confirm(page: Page) {
  // Limited to the dialog, so that the digits go to the field in the sheet and not to one on the
  // page below.
  await page.getByRole('dialog').getByLabel('Enter OTP').click();
  await page.keyboard.type('123456');
  await pressInSheet(page, 'Confirm');
}

async function link(page: Page, accounts: readonly string[]) {
  // The last digits are enough, because a name given as a string matches any part of the
  // checkbox's name.
  for (const account of accounts) await page.getByRole('checkbox', { name: account }).click();
  await press(page, 'Get OTP');
  await confirm(page);
  await waitForRoute(page, 'AccountAggregatorConsent');
}

journey(
  'a customer links accounts at another bank, sees their balance, and adds another account',
  'pooja',
  async (page) => {
    await signIn(page);
    await open(page, 'Analysis');
    await see(page, 'VynPlanner is here!');
    await page.keyboard.press('Escape');
    await track(page);
    await press(page, 'Continue');
    await logIn(page, '111111');
    await see(page, 'Something went wrong');
    await logIn(page);
    await choose(page, 'Arbor Bank');
    await link(page, ['4321', '8807']);
    await press(page, 'Accept');

    await see(page, 'We are fetching your account details');
    await page.getByRole('button', { name: /XXXXXX4321/ }).click();
    await see(page, 'UPI/Blue Lantern Cafe');
    await press(page, 'Back');

    // The customer has given this bank another mobile number.
    await press(page, 'Link a bank account');
    // Linking more accounts needs a new login, but the customer then lands on the consent page, as
    // accounts are already linked.
    await logIn(page);
    await waitForRoute(page, 'AccountAggregatorConsent');
    await press(page, 'Add Bank Account');
    await choose(page, 'Northern Cooperative');
    await press(page, 'Have Another Mobile Number?');
    await type(page, 'Mobile Number', '9876500099');
    await press(page, 'Proceed');
    await confirm(page);
    await press(page, 'Add Bank Account');
    // Confirming the other number doesn't link anything yet. The bank must be chosen a second time
    // before account 6052 can be selected.
    await choose(page, 'Northern Cooperative');
    await link(page, ['6052']);
    await press(page, 'Accept');
    await page.getByRole('button', { name: /XXXXXX6052/ }).waitFor();
    await press(page, 'Back');
    await waitForRoute(page, 'Analysis');
  },
);

journey(
  'a customer who has left the consent page or lost the connection can still share accounts at another bank',
  'asha',
  async (page) => {
    await signIn(page);
    await open(page, 'Analysis');
    await track(page);
    await logIn(page);
    await waitForRoute(page, 'AccountAggregatorConsent');
    await press(page, 'Back');
    await waitForRoute(page, 'Analysis');
    // Leaving the consent page must end the aggregator's session, and do so once.
    assert.equal(said('logout'), 1);

    // The answer is lost, not refused. Retry then leads back to Analysis, and the customer has to
    // log in from the start.
    planAnswer({ key: 'aggregator.loginOtpVerify', isLost: true });
    await track(page);
    await logIn(page);
    await press(page, 'Retry');
    await waitForRoute(page, 'Analysis');
    await track(page);
    await logIn(page);
    await press(page, 'Accept');
    await see(page, 'Process completed');
    await page.getByRole('button', { name: /XXXXXX8807/ }).waitFor();
    // One request for each of the two visits to the consent page. The login that was lost in
    // between never got that far.
    assert.equal(said('accountConsentRequest'), 2);
  },
);
