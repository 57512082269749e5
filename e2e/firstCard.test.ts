/*
 * Takes applicants through the app up to a new card or a confirmed city. The journeys sign in a
 * simulated person and answer the pages in the order in which they appear. Switches such as the
 * camera scene are set in the browser through window.sandbox, while the final checks read
 * personNamed and journal in the test process.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journal, planAnswer } from '../sandbox/journal';
import { personNamed } from '../sandbox/state';
import { journey, press, see, send, waitForRoute } from './phone';

/**
 * The name is passed as an argument, because the callback runs in the browser and can't read the
 * test's variables.
 */
const signIn = (page: Page, person: string) => page.evaluate((name) => window.sandbox?.signIn(name), person);
/**
 * A string also matches as a part of a longer label, in any letter case. The click fails if
 * several radio buttons match.
 */
const choose = (page: Page, name: string | RegExp) => page.getByRole('radio', { name }).click();

journey(
  'an applicant takes pictures of their PAN card and their face, and gets a credit card',
  'suhana',
  async (page) => {
    await signIn(page, 'suhana');
    await press(page, 'Allow');
    await press(page, 'Take picture');

    await press(page, 'Open camera');
    // The scene must change before the next picture, because the first selfie has to be rejected
    // and the second accepted.
    await page.evaluate(() => {
      if (window.sandbox) window.sandbox.phone.scene = 'twoFaces';
    });
    await press(page, 'Take picture');
    await see(page, 'Multiple Faces Detected');
    await page.evaluate(() => {
      if (window.sandbox) window.sandbox.phone.scene = 'face';
    });
    await press(page, 'Take picture');
    await press(page, 'Use this selfie');

    await waitForRoute(page, 'EmbossingName');
    await press(page, 'Continue');
    await press(page, 'Confirm');

    await choose(page, /Koregaon Park/);
    await choose(page, 'Yes');
    await press(page, 'Confirm');

    await see(page, 'We’ll send your card to');
    await see(page, 'Koregaon Park');
    await choose(page, 'Yes');
    await press(page, 'Create my card');
    await see(page, 'Congratulations');

    const { cards, nameOnCard, address } = personNamed('suhana');
    assert.equal(cards.length, 1);
    assert.deepEqual(nameOnCard, { firstName: 'SUHANA', lastName: 'KULKARNI' });
    assert.equal(address.line2, 'Koregaon Park');
  },
);

journey(
  'if the response to the card’s creation is lost, the app finds the card instead of creating another one',
  'tejas',
  async (page) => {
    await signIn(page, 'tejas');
    await choose(page, 'No');
    await press(page, 'Confirm');
    await see(page, 'We’ll send your card to');
    await choose(page, 'No');
    // The browser repeats the request automatically after a broken connection, so all attempts must be lost.
    planAnswer({ key: 'createCard', isLost: true, times: 9 });
    await press(page, 'Create my card');
    await press(page, 'Check card status');
    await see(page, 'Congratulations');
    // Exactly one card proves that the lost request did create a card, and that checking the
    // status didn't create a second one.
    assert.equal(personNamed('tejas').cards.length, 1);
  },
);

journey(
  'on an iPhone, an applicant can confirm the city after switching on location services',
  'vasant',
  async (page) => {
    // Location must be off before the sign-in, so that the applicant meets the refusal path first.
    await page.evaluate(() => {
      if (window.sandbox) window.sandbox.phone.isPlaceOn = false;
    });
    await signIn(page, 'vasant');
    await press(page, 'Allow');
    await press(page, 'No, thanks');
    await press(page, 'Grant Access');
    await press(page, 'No, thanks');
    await send(page, 'location', 'on');
    await waitForRoute(page, 'PersonalizedCardScreenOne');
    // Reads the first request for the city. Without such a request there is no entry to read, and
    // the journey fails.
    assert.deepEqual(journal('updateCustomerCity')[0].body, { city: 'Pune' });
  },
  'ios',
);
