/*
 * Runs customer journeys around the support chat, links into the app, a survey and the closing of
 * a card. Each journey signs in, works through the pages with the helpers of ./phone, and checks
 * the visible text and the route. Answers of the simulated backend are planned with planAnswer
 * before the step that needs them, and the requests it recorded are read with journal. The two
 * closing journeys share the way to the closing page and the count of closing requests.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journal, planAnswer } from '../sandbox/journal';
import { journey, open, press, see, send, signIn, waitForRoute } from './phone';

const host = 'https://link.quorvel.example';

journey(
  'a support chat opened by a link from an advert (attribution link) stays open while the customer visits the profile page',
  'asha',
  async (page) => {
    await signIn(page);
    const payload = { deepLinkStatus: 'FOUND', data: { deep_link_sub1: 'BOT', deep_link_value: 'default' } };
    await send(page, 'sdk', { event: 'attributionLink', payload });
    await see(page, 'Hello Asha, how can I help you?');
    await press(page, 'prof');
    await waitForRoute(page, 'Profile');
    // Escape plays the phone's back button. It must lead to the chat and not to the home page,
    // which shows that the chat stayed open below the profile.
    await page.keyboard.press('Escape');
    await waitForRoute(page, 'VynBot');
    await press(page, 'End chat');
    await waitForRoute(page, 'DashBoardHome');
  },
);

journey(
  'a link to the consent page opens the support chat, and the back button leads to the home page',
  'asha',
  async (page) => {
    await signIn(page);
    // The inner address is the value of the `link` parameter, so it is percent-encoded: its "://"
    // becomes "%3A%2F%2F" and can't be mistaken for a part of the outer address.
    await send(page, 'link', { url: `${host}/?link=${encodeURIComponent(`${host}/MITCConsent`)}` });
    await see(page, 'calledFrom: MitcConsent');
    await page.keyboard.press('Escape');
    await waitForRoute(page, 'DashBoardHome');
  },
);

journey(
  'if the answers to a survey can’t be sent, the customer returns to the page where they started the survey',
  'asha',
  async (page) => {
    await signIn(page);
    await page.getByRole('tab', { name: 'Rewards' }).click();
    await press(page, 'Start survey');
    await page.getByRole('radio', { name: 'A lot' }).click();
    await press(page, 'Next');
    await press(page, 'Skip');
    planAnswer({ key: 'surveySelected', status: 500, delayMs: 500 });
    await press(page, 'Skip');
    await waitForRoute(page, 'FeedbackSubmitted');
    await see(page, 'Please try after some time');
    await waitForRoute(page, 'Rewards');
  },
);

/**
 * Other methods under the same key don't count as a closure. The journal is read again at each
 * call, so call this after the step to be checked.
 */
const closures = () => journal('customerDeleteAccount').filter(({ method }) => method === 'POST');

async function openClosing(page: Page) {
  await signIn(page);
  await open(page, 'Profile');
  await press(page, 'Delete account');
  await page.getByRole('checkbox').click();
  await press(page, 'Continue');
  await waitForRoute(page, 'DeleteAccountInitiate');
}

journey('a card with unpaid dues can’t be closed', 'asha', async (page) => {
  await openClosing(page);
  await see(page, 'You have ₹ 12,500.50 as your Total Outstanding');
  // `force` skips Playwright's checks, so the click is sent even if the button is disabled or
  // covered. The count at the end shows that no closing request resulted.
  await page.getByRole('button', { name: 'Close my card' }).click({ force: true });
  await press(page, 'Pay Now');
  await waitForRoute(page, 'ConfirmAmount');
  await page.keyboard.press('Escape');
  await see(page, 'You have ₹ 12,500.50 as your Total Outstanding');
  assert.equal(closures().length, 0);
});

journey(
  'a card is closed with one request, after the customer has selected a bank account for the refund of the deposit',
  'lalita',
  async (page) => {
    await openClosing(page);
    // The first bank account belongs to another person, the second one is inactive, and the third one is accepted.
    await press(page, 'Continue');
    await see(page, 'Name on the account did not match');
    await press(page, 'Continue');
    await see(page, 'Account inactive, choose another account.');
    await press(page, 'Continue');
    await see(page, 'Bank Account Verified Successfully');
    await press(page, 'Continue');
    await see(page, 'State Bank of India');
    assert.equal(closures().length, 0);

    // The answer takes 500 ms, so the second click of the double click comes while the first
    // request is still pending. With an immediate answer, the page could already have changed by
    // then.
    planAnswer({ key: 'customerDeleteAccount', delayMs: 500 });
    await page.getByRole('button', { name: 'Close my card' }).dblclick();
    await see(page, '#5099');
    assert.equal(closures().length, 1);
    await page.keyboard.press('Escape');
    // Opening the closing page again must show the same request number, and the count must stay at
    // one.
    await press(page, 'Delete account');
    await see(page, '#5099');
    assert.equal(closures().length, 1);
  },
);
