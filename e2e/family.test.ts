/*
 * These tests follow add-on cards for family members from the invitation to the activated card,
 * and check that private data and other people's cards stay untouched. Two of them open a second
 * phone on the same sandbox, so that a change by one person has to reach the other one's app. The
 * journal shows what was sent to the server, and the sandbox's reports show what went to
 * analytics.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journal } from '../sandbox/journal';
import { personNamed } from '../sandbox/state';
import { activateCard } from './applying';
import { journey, open, openPhone, press, pressInSheet, see, signIn, type, waitForRoute } from './phone';
import { bindSim, openByProductLink, setPin } from './signUp';

/** Logs in again, as after a restart of the app. */
const signInAgain = (page: Page, person: string) =>
  page.evaluate((name) => window.sandbox?.signIn(name), person);

/** Returns everything that the app has sent to analytics, crash reporting and attribution. */
const reported = (page: Page) => page.evaluate(() => JSON.stringify(window.sandbox?.reports()));

journey(
  'a family invitation contains only the selected contact, and no contacts are sent to analytics',
  'latika',
  async (page) => {
    await signIn(page);
    await press(page, 'Family');
    await press(page, 'Add New Member');
    await press(page, 'Pick from contacts');
    await press(page, 'Grant Permission');
    await press(page, 'Allow');
    await type(page, 'Search', 'lakshmi');
    await page.getByRole('button', { name: /^Lakshmi/ }).click();
    await type(page, 'First Name', 'Lakshmi');
    await press(page, 'Continue');
    await page.getByRole('radio', { name: 'Mother' }).click();
    await press(page, 'Continue');
    // The label starts with the amount and goes on with other text, so only its beginning is
    // matched. The request below contains the limit as the plain number 37500.
    await page.getByRole('radio', { name: /^₹ 37,500/ }).click();
    await press(page, 'Continue');
    await press(page, 'Get Metal');
    await page.getByRole('radio', { name: /^Metal/ }).click();
    await press(page, 'Continue');
    // After each correction, the app returns to the summary.
    await press(page, 'Edit Relationship');
    await page.getByRole('radio', { name: 'Sister' }).click();
    await press(page, 'Continue');
    await page.getByRole('checkbox').click();
    await press(page, 'Confirm Details');
    await see(page, 'Invitation sent');

    // Comparing the whole list also proves that only one invitation was sent. The relationship has
    // to be the corrected one, 'SISTER', not 'MOTHER' from the first choice.
    assert.deepEqual(
      journal('addFamilyDetails').map(({ body }) => body),
      [
        {
          ...{ firstName: 'Lakshmi', lastName: '', mobileNumber: '9876500223', relationShip: 'SISTER' },
          ...{ limit: 37500, cardType: 'FM', bypassCreditOfferCheck: false },
        },
      ],
    );
    // Without a key, the journal isn't limited to one kind of request, so a contact in any
    // recorded request is found.
    const sent = JSON.stringify(journal());
    for (const stranger of ['Venkataraman', 'Aarav', '9100000000', '9876500222', 'Plumber'])
      assert.ok(!sent.includes(stranger), `${stranger} left the phone`);
    // The invited person has to be in the invitation but not in the reports, so this list also
    // contains the selected contact.
    const told = await reported(page);
    for (const relative of ['Lakshmi', '9876500223', 'Jatin', '9876500426'])
      assert.ok(!told.includes(relative), `Analytics know ${relative}`);
  },
);

journey(
  'if the main card holder changes the settings of an add-on card, no other card changes',
  'savita',
  async (page) => {
    await signIn(page);
    await open(page, 'PrimaryControls');
    await press(page, 'See my family’s cards');
    await page.getByRole('button', { name: /^Neel/ }).click();
    await page.getByRole('switch', { name: 'Online Transactions' }).click();
    await press(page, 'Change Limit');
    // The keyboard types into the element that has the focus, so digits typed before the sheet has
    // focused its field would be lost.
    await page.locator('input:focus').waitFor();
    await page.keyboard.type('15000');
    await pressInSheet(page, 'Save');
    await see(page, '₹ 15,000');

    const neel = await openPhone('neel');
    await signIn(neel);
    await see(neel, 'of ₹ 15,000');
    // Neel's app is already showing a page with card settings when the main card holder
    // deactivates the card on the other phone.
    await open(neel, 'AdvancedControls');
    await page.getByRole('switch', { name: 'Quorvel Status' }).click();
    await pressInSheet(page, 'Deactivate');
    await page.getByRole('switch', { name: 'Online Transactions' }).waitFor({ state: 'detached' });
    await open(neel, 'QuorvelControls');
    await see(neel, 'Ask Savita to activate your card');
    await neel.context().close();

    await open(page, 'QuorvelControls');
    // The main card holder's own card has to be active still, although the add-on card was
    // deactivated from the same phone.
    await page.getByRole('switch', { name: 'Quorvel Status', checked: true }).waitFor();
  },
);

journey(
  'an invited family member gets the add-on card, even if the app is closed after each step',
  'arjun',
  async (page) => {
    await openByProductLink(page, 'arjun', 'QuorvelFamily');
    await see(page, 'Welcome to VeVidozi');
    await bindSim(page, '9876500007');
    await press(page, 'Continue with Yahoo');
    await press(page, 'arjun.rao@example.com');
    await setPin(page);
    await see(page, 'Asha Rao has invited you to get an add-on card');
    // Here and below, the app restarts only after the next page has appeared. An earlier restart
    // could interrupt the request that saves the step.
    await signInAgain(page, 'arjun');
    await page.getByRole('checkbox').click();
    await press(page, 'Accept');

    await waitForRoute(page, 'FamilyPanDetails');
    await signInAgain(page, 'arjun');
    // 'PAN Number' is also a part of 'Confirm PAN Number'. Without `exact`, both fields would
    // match, and Playwright would refuse to fill them.
    await page.getByLabel('PAN Number', { exact: true }).fill('abcpr7890l');
    await page.getByLabel('Confirm PAN Number').fill('abcpr7890l');
    await press(page, 'Confirm');

    await waitForRoute(page, 'NameAndNationality');
    await signInAgain(page, 'arjun');
    for (const whose of ['Mother', 'Father']) {
      await type(page, `${whose}’s first name`, whose === 'Mother' ? 'Kamala' : 'Anil');
      await type(page, `${whose}’s last name`, 'Rao');
    }
    await page.getByRole('radio', { name: 'Indian' }).click();
    await press(page, 'Continue');
    await type(page, 'Date Of Birth', '14081994');
    await press(page, 'Continue');

    // The phone's first location is a place without delivery, the second one is the customer's home.
    await page.evaluate(() => {
      if (window.sandbox) window.sandbox.phone.place = { latitude: 25.58, longitude: 91.89 };
    });
    await press(page, 'Allow');
    await see(page, 'Or your Quorvel will be sent to Asha’s address');
    // The phone has to move before 'Retry' is pressed, because otherwise the app would get the
    // place without delivery again.
    await page.evaluate(() => {
      if (window.sandbox) window.sandbox.phone.place = { latitude: 18.52, longitude: 73.86 };
    });
    await press(page, 'Retry');

    await see(page, 'Card Delivery Address');
    await signInAgain(page, 'arjun');
    await press(page, 'Continue');
    await see(page, 'Ask Asha Rao to approve your application');
    await signInAgain(page, 'arjun');
    await see(page, '₹ 20,000');

    // The application waits for the approval of the main card holder, which is given on her own
    // phone while the applicant's page stays open.
    const asha = await openPhone('asha');
    await signIn(asha);
    await press(asha, 'Family');
    await asha.getByRole('button', { name: /^Arjun/ }).click();
    await press(asha, 'Approve');
    await see(asha, 'Transaction Control');
    await asha.context().close();

    // The approval came from another phone, so the applicant's page loads the new status before
    // the card can be activated.
    await press(page, 'Refresh');
    await activateCard(page);
    assert.equal(personNamed('arjun').status, 'CARD_HOLDER');
  },
);
