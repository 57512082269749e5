/*
 * Runs the card application from the form to the activated card, and through the points where it
 * stops, is interrupted or has to change banks. Most steps go through the page with the shared
 * helpers, and the first journey also compares the result with the sandbox’s state and its journal
 * of requests. Several journeys switch to another applicant on the same page, so they first wait
 * until the app has started and then log in with `signInAs`.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { kitCodeOf } from '../sandbox/answers/activation';
import { journal } from '../sandbox/journal';
import { personNamed } from '../sandbox/state';
import { activateCard, apply, getFirstCard, takeCard } from './applying';
import { enterPin, journey, open, press, see, showCode, type, waitForRoute } from './phone';

/**
 * Does nothing, without an error, if `window.sandbox` doesn’t exist yet. Call it only after the
 * app has shown its first page.
 */
const signInAs = (page: Page, person: string) =>
  page.evaluate((name) => window.sandbox?.signIn(name), person);

journey(
  'a new customer applies, chooses one of three banks, and gets a card and a card PIN',
  'kavya',
  async (page) => {
    await getFirstCard(page);
    const { product, cards } = personNamed('kavya');
    assert.deepEqual([product.bankCode, cards.length], ['FED', 1]);
    // Counts the requests, not the cards: an application that was sent twice would give 2 here,
    // even if the customer still got one card.
    assert.equal(journal('apply_quorvel').length, 1);

    // Continues after the plastic card has been delivered.
    await open(page, 'ActivateQuorvelInfo');
    await press(page, 'Scan QR');
    await waitForRoute(page, 'ActivateQuorvel');
    // This code doesn’t belong to the card, so the page must offer another scan instead of
    // continuing.
    await showCode(page, 'KIT-0000');
    await press(page, 'Scan again');
    await showCode(page, kitCodeOf(cards[0]));
    await see(page, 'Woohoo! Card is ready');
    for (const label of ['New PIN', 'Enter the PIN again']) await page.getByLabel(label).fill('4826');
    await press(page, 'Continue');
    // No button is pressed after the OTP. The page must continue by itself when the field is
    // filled.
    await page.getByLabel('OTP from the SMS').fill('123456');
    await waitForRoute(page, 'SetCardPinSuccess');
    // `cards` was read before the activation, so this check relies on the sandbox changing the
    // same array or card object in place.
    assert.deepEqual([cards[0].virtual, cards[0].cardState], [false, 'PINSET']);
  },
);

journey(
  'the credit bureau verifies applicants by their data alone, with an OTP, or with security questions',
  'urmila',
  async (page) => {
    await see(page, 'Welcome back');
    await signInAs(page, 'urmila');
    await apply(page, 'Urmila', 'Hegde', 'ABCPA0420Y');
    await waitForRoute(page, 'DirectOfferScreen');

    await signInAs(page, 'varun');
    await apply(page, 'Varun', 'Chopra', 'ABCPA0421Y');
    await page.getByLabel('Your alternate mobile number').fill('9123456780');
    await press(page, 'Send OTP');
    await page.getByLabel('Enter OTP').fill('111111');
    await press(page, 'Continue');
    await see(page, 'Wrong OTP!');
    // A push message can open the application status again. The app then asks for the credit bureau's OTP again.
    await open(page, 'StatusScreen');
    // Waits for the status page first. The OTP was entered just before, so waiting only for
    // `CibilOtp` could succeed on the old page, before the app has moved.
    await waitForRoute(page, 'ApplicationStatus');
    await waitForRoute(page, 'CibilOtp');
    await page.getByLabel('Enter OTP').fill('123456');
    await press(page, 'Continue');
    await waitForRoute(page, 'DirectOfferScreen');

    await signInAs(page, 'yamini');
    await apply(page, 'Yamini', 'Raghunathan', 'ABCPA0422Y');
    await answerQuestions(page, ['Harbour Bank', '₹ 60,000']);
    await press(page, 'Continue');
    // The first two answers were wrong, so the applicant must try again.
    await press(page, 'Retry CIBIL-TU');
    await answerQuestions(page, ['None of these', '₹ 25,000']);
    await waitForRoute(page, 'DirectOfferScreen');
  },
);

journey(
  'a card application continues at the same step after the app was closed and opened again',
  'urmila',
  async (page) => {
    await see(page, 'Welcome back');
    await signInAs(page, 'urmila');
    await type(page, 'First Name', 'Urmila');
    await type(page, 'Last Name', 'Hegde');
    await type(page, 'Date Of Birth', '14081994');
    await page.getByRole('radio', { name: 'Female' }).click();
    await press(page, 'Continue');
    await type(page, 'Enter your PAN', 'ABCPA0420Y');
    // The app saves the form shortly after the last key press.
    await page.waitForTimeout(600);
    await page.reload();
    await enterPin(page);
    await press(page, 'Continue');
    await see(page, 'Your PAN');
    // The PAN isn’t typed again after the reload, so the address page can be reached only with the
    // saved value.
    await press(page, 'Continue');
    await waitForRoute(page, 'AddressDetails');
  },
);

journey(
  'an applicant who is offline between two steps of the card application continues after the connection is back',
  'gita',
  async (page) => {
    await see(page, 'Welcome back');
    await signInAs(page, 'gita');
    await waitForRoute(page, 'DobAndGender');
    await page.context().setOffline(true);
    // Opens the status page while its requests can’t reach the backend. Nothing is pressed after
    // the connection is back, so the app must recover without the customer’s help.
    await open(page, 'StatusScreen');
    await page.waitForTimeout(1500);
    await page.context().setOffline(false);
    await see(page, 'Date Of Birth');
    await waitForRoute(page, 'DobAndGender');
  },
);

/** Answers the credit bureau's security questions. `firstAnswers` can be wrong, the answers after them are correct. */
async function answerQuestions(page: Page, firstAnswers: string[]): Promise<void> {
  await press(page, 'Continue');
  // Two first answers and the three fixed ones give five answers, which must be in the order of
  // the questions. A click fails if a name matches more than one radio button, so each name must
  // be unique among the answers on the page.
  const answers = [...firstAnswers, 'Kothrud, Pune', /for twelve months$/, 'I have none'];
  for (const name of answers) {
    await page.getByRole('radio', { name }).click();
    await page.keyboard.press('ArrowRight');
  }
  await press(page, 'Confirm');
}

/** Applicants who can't continue their application now. Each row has the text and the button that they see. */
const stoppedApplicants = [
  ['anil', 'Verification', 'Verify Identity'],
  ['chetan', 'Your card offer is ready', 'Get Quorvel'],
  ['esha', 'Reserve your metal card', 'Reserve my card'],
  ['firoz', 'You’re on the waitlist for a card', 'How the waitlist works'],
  ['girish', 'Thank you for your support!', 'Share Feedback'],
  ['hema', 'Please use the same number to log in to the app.', 'Continue to Quorvel UPI'],
  ['ismail', 'Sorry! We are currently unavailable in your location.', undefined],
  ['jyoti', 'Please link your Aadhaar Card to PAN', undefined],
  ['kiran', 'Offer Expired', 'Continue to Quorvel UPI'],
] as const;

journey(
  'applicants who can’t continue the card application at the moment see the reason and what they can do',
  'anil',
  async (page) => {
    await see(page, 'Welcome back');
    for (const [person, text, wayOn] of stoppedApplicants) {
      await signInAs(page, person);
      // Checks the text before the button, because a button alone doesn’t identify the page:
      // "hema" and "kiran" both get "Continue to Quorvel UPI".
      await see(page, text);
      if (wayOn) await page.getByRole('button', { name: wayOn, exact: true }).waitFor();
      else await page.getByRole('link').filter({ visible: true }).first().waitFor();
    }
  },
);

journey('if a bank withdraws its card offer, the applicant can choose another bank', 'bina', async (page) => {
  await see(page, 'Welcome back');
  await signInAs(page, 'bina');
  // Only the start of the name is compared, because more text can follow the bank, as in "Federal
  // Bank, ₹ 1,50,000".
  await page.getByRole('radio', { name: /^Federal Bank/ }).click();
  await press(page, 'Continue');
  await see(page, 'This offer is no longer available.');
  // Nothing closes the message here, so it must disappear by itself before the next bank is
  // chosen.
  await page.getByText('This offer is no longer available.').waitFor({ state: 'hidden' });
  await page.getByRole('radio', { name: /^South Indian Bank/ }).click();
  await press(page, 'Continue');
  await waitForRoute(page, 'DirectOfferScreen');
});

journey(
  'if the chosen bank can’t issue the card, the applicant can choose another bank',
  'lata',
  async (page) => {
    await see(page, 'Welcome back');
    await signInAs(page, 'lata');
    // With `false`, `takeCard` only presses "Get Quorvel" and expects no choice of address. The
    // next page must then offer the way to the other banks.
    await takeCard(page, false);
    await press(page, 'Check other offers');
    await page.getByRole('radio', { name: /^Federal Bank/ }).click();
    await press(page, 'Continue');
    await waitForRoute(page, 'DirectOfferScreen');

    await signInAs(page, 'manoj');
    // The same step ends differently for this applicant: the limit is revised, and after "Okay"
    // the card can be activated without choosing a bank again.
    await takeCard(page, false);
    await see(page, 'Your credit limit has to be revised!');
    await press(page, 'Okay');
    await press(page, 'Get Quorvel Now');
    await activateCard(page);
  },
);
