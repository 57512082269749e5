/*
 * Takes applicants for a card secured by a fixed deposit through the offer, the amount, the
 * confirmation and the creation of the deposit, and opens the welcome pages of product links. The
 * journeys act on the page and then read the sandbox's state directly to check what the backend
 * has recorded. Logging in again in the middle of a journey shows whether the app resumes at the
 * step already reached. The order of the steps matters, because amounts chosen early decide the
 * texts expected later.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journal, planAnswer } from '../sandbox/journal';
import { personNamed } from '../sandbox/state';
import { pressOutside } from './identity';
import { journey, open, press, pressInSheet, see, waitForRoute } from './phone';
import { openByProductLink } from './signUp';

/** Logs in again, as after a restart of the app. */
const signInAs = (page: Page, person: string) =>
  page.evaluate((name) => window.sandbox?.signIn(name), person);

/**
 * Matches only the start of the name, so the radio button may have more text after the amount.
 * Pass the complete amount, because "5" would also match "₹ 50,000".
 */
const amount = (page: Page, rupees: string) => page.getByRole('radio', { name: new RegExp(`^₹ ${rupees}`) });
/**
 * Compares the whole label, so "₹ 75,000" and "₹ 75,000.00" are different here. Hidden matches are
 * dropped first, because waiting for a hidden element with the same amount would time out.
 */
const money = (page: Page, text: string) =>
  page.getByLabel(text, { exact: true }).filter({ visible: true }).first().waitFor();

/**
 * Needs a page with a single checkbox, because Playwright refuses to click a locator that matches
 * several elements.
 */
async function acceptOffer(page: Page): Promise<void> {
  await page.getByRole('checkbox').click();
  await press(page, 'Get Quorvel Now');
}

journey(
  'an applicant gets the card for a fixed deposit, even if the app is closed after each step',
  'uma',
  async (page) => {
    await see(page, 'Welcome back');
    await signInAs(page, 'uma');
    await see(page, 'Based on our eligibility criteria');
    await press(page, 'Continue');
    await amount(page, '50,000').click();
    // This is 125% of the deposit: 50,000 × 1.25 = 62,500. The smaller deposit entered below gets
    // 110%, 30,000 × 1.1 = 33,000, so the ratio has to change along with the amount.
    await money(page, '₹ 62,500');
    await page.getByRole('button', { name: /^Enter FD Amount/ }).click();
    await page.getByRole('textbox').fill('30000');
    await pressInSheet(page, 'Continue');
    await money(page, '₹ 33,000');
    // This fits one year of interest at the 6.50% shown later: 30,000 + 1,950 = 31,950.
    await money(page, '₹ 31,950');

    // The response to the confirmation is lost. The app then asks the backend, which has confirmed the deposit.
    planAnswer({ key: 'confirmFd', isLost: true });
    await press(page, 'Confirm FD Amount');
    await waitForRoute(page, 'LiteDirectOffer');
    await signInAs(page, 'uma');
    await waitForRoute(page, 'LiteDirectOffer');
    await money(page, '₹ 33,000');
    await press(page, 'Get Quorvel');
    await waitForRoute(page, 'LiteOfferScreen');
    await signInAs(page, 'uma');
    await see(page, '6.50% interest rate on FD');
    await acceptOffer(page);
    await waitForRoute(page, 'FDCreation');
    await signInAs(page, 'uma');
    await waitForRoute(page, 'FDCreation');
    // One journal entry shows that the login after the acceptance didn't accept the offer a second
    // time.
    assert.deepEqual([personNamed('uma').creditLimit, journal('accept_credit_offer').length], [33_000, 1]);
  },
);

journey(
  'an applicant confirms the address, then chooses an amount for the fixed deposit that secures the card',
  'vik',
  async (page) => {
    await see(page, 'Welcome back');
    await signInAs(page, 'vik');
    await see(page, 'Improve your credit score');
    await press(page, 'Continue');
    await page.getByRole('radio', { name: /MG Road/ }).click();
    await press(page, 'Confirm Address');
    await waitForRoute(page, 'FDSelection');
    // The address is already saved, so the app doesn't ask for it again.
    await signInAs(page, 'vik');
    await press(page, 'Continue');
    // No amount has been entered yet. The text matches 110% of 10,000, the lowest deposit that the
    // form accepts.
    await money(page, '₹ 11,000');
    await see(page, '365 days');
    await page.getByRole('button', { name: /^Enter FD Amount/ }).click();
    // 5,000 is below the lower limit, and the message has to appear without a press on "Continue".
    // The next entry, 200,000, is the upper limit itself and must be accepted.
    await page.getByRole('textbox').fill('5000');
    await see(page, 'FD amount has to be between ₹ 10,000 and ₹ 2,00,000');
    await page.getByRole('textbox').fill('200000');
    await pressInSheet(page, 'Continue');
    // The largest deposit gets 150%: 200,000 × 1.5 = 300,000.
    await money(page, '₹ 3,00,000');
    await press(page, 'Confirm FD Amount');
    await press(page, 'Get Quorvel');
    await acceptOffer(page);
    await waitForRoute(page, 'FDCreation');
    assert.equal(personNamed('vik').application.deposit?.amount, 200_000);
  },
);

journey(
  'an applicant creates the fixed deposit for the card on the bank SBM’s website, and can reopen the website after closing it',
  'wasim',
  async (page) => {
    await see(page, 'Welcome back');
    await signInAs(page, 'wasim');
    await press(page, 'Continue');
    // The first round leaves the website without a deposit, the second one opens the deposit. Both
    // must end on the page with the checkbox, or the second round couldn't start.
    for (const end of ['Cancel', 'Open the deposit']) {
      await page.getByRole('checkbox').click();
      await press(page, 'Continue');
      await see(page, '110%');
      await press(page, 'Complete Your Application');
      // The three permissions are expected in the first round only. Waiting for "Allow" again in
      // the second round would time out.
      if (end === 'Cancel') for (let permission = 0; permission < 3; permission++) await press(page, 'Allow');
      await pressOutside(page, end);
      await waitForRoute(page, 'LiteOfferScreen');
    }
    await press(page, 'Get Quorvel Now');
    await waitForRoute(page, 'QuorvelReady');

    // Continues as another person, for whom accepting the offer leads straight to QuorvelReady and
    // not to FDCreation.
    await signInAs(page, 'yogesh');
    await press(page, 'Get Quorvel');
    await acceptOffer(page);
    await waitForRoute(page, 'QuorvelReady');
  },
);

journey(
  'an applicant can open the pages about the fixed deposit from messages in the inbox',
  'uma',
  async (page) => {
    await see(page, 'Welcome back');
    await signInAs(page, 'uma');
    await waitForRoute(page, 'LiteDirectReason');
    // Opens the inbox again for each call, so the same message can be followed twice. The position
    // counts from 0 and depends on the order of the messages in the inbox.
    const follow = async (message: number) => {
      await open(page, 'NotificationsScreen');
      await page.getByRole('button', { name: 'Open', exact: true }).nth(message).click();
    };
    // The message opens this page before the offer is loaded, so the page must load the offer.
    await follow(0);
    await see(page, '6.50% interest rate on FD');
    await follow(0);
    await page.getByRole('checkbox').click();
    await press(page, 'Continue');
    await waitForRoute(page, 'LiteOfferScreen2');
    await follow(1);
    // The arrow key moves the slider without relying on pixel positions.
    await page.getByRole('slider').press('ArrowRight');
    await press(page, 'Confirm FD Amount');
    await see(page, 'Your Approved Limit is');
    await money(page, '₹ 75,000');
    await follow(2);
    await money(page, '₹ 75,000.00');
    await press(page, 'Change your FD Amount');
    await page.getByRole('textbox').fill('10000');
    await pressInSheet(page, 'Continue');
    await money(page, '₹ 11,000.00');
    await press(page, 'Confirm FD Amount');
    await waitForRoute(page, 'LiteDirectOffer');
    await follow(4);
    await press(page, 'Why FD?');
    await see(page, 'Why do I need an FD for this card?');
    // The limit must come from the changed deposit, 10,000 × 1.1 = 11,000, and not from the 75,000
    // confirmed before it.
    assert.equal(personNamed('uma').creditLimit, 11_000);
  },
);

for (const [product, text] of [
  ['QuorvelLite', 'Best FD backed Credit Card'],
  ['QuorvelLiteNoFd', 'India’s best Digital Credit Card'],
]) {
  journey(`the link for ${product} opens its own welcome page`, 'kavya', async (page) => {
    await openByProductLink(page, 'kavya', product);
    await see(page, text);
    await press(page, 'Next');
    await press(page, 'Get Started');
    await see(page, 'What’s your mobile number?');
  });
}
