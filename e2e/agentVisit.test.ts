/*
 * Takes an applicant through the booking of an agent’s visit, from the choice of papers and
 * address to the bank’s decision. The customer’s steps go through the page, while the agent’s and
 * the bank’s steps are set directly in the sandbox state of the same person. The waits between
 * them keep both sides in order.
 */
import type { Page } from 'playwright-core';
import { approveVisit, changeVisit } from '../sandbox/answers/visit';
import { personNamed } from '../sandbox/state';
import { journey, press, pressInSheet, see, waitForRoute } from './phone';

const signInAs = (page: Page, person: string) =>
  page.evaluate((name) => window.sandbox?.signIn(name), person);
const choose = (page: Page, name: RegExp) => page.getByRole('radio', { name }).first().click();

journey(
  'an applicant who rents a flat books an agent’s visit for the KYC, and the documents are approved',
  'jai',
  async (page) => {
    await signInAs(page, 'jai');
    await press(page, 'Book agent’s visit');
    await choose(page, /Voter ID/);
    await press(page, 'No');
    await press(page, 'Continue');
    await choose(page, /Law College Road/);
    await press(page, 'Next');
    await waitForRoute(page, 'PkycChooseSlot');

    // The app is closed and opened again. The booking continues at the same step.
    await page.reload();
    // The reload removes `window.sandbox`. Without this wait, the `?.` in `signInAs` could skip
    // the login silently.
    await page.waitForFunction(() => window.sandbox);
    await signInAs(page, 'jai');
    await waitForRoute(page, 'PkycChooseSlot');
    // Matches a day such as "Mon, 05-Jan", so the test doesn’t depend on today’s date.
    await choose(page, /^\w{3}, \d\d-\w{3}$/);
    await choose(page, /12PM - 4PM/);
    await press(page, 'Confirm');
    await see(page, '12 Law College Road, Erandwane');

    // A customer who doesn't confirm the new appointment keeps the original one.
    await press(page, 'Reschedule');
    await pressInSheet(page, 'Reschedule');
    await press(page, 'Not now');
    await waitForRoute(page, 'PkycAppointmentSummary');

    changeVisit(personNamed('jai'), { progress: 'PAPERS_TAKEN' });
    await press(page, 'Track agent’s visit');
    await see(page, 'It may take up to 3 working days to process your KYC request.');
    // The decision is made while the tracking page is open, so the previous page must show the new
    // state after Back.
    approveVisit(personNamed('jai'));
    await press(page, 'Back');
    await see(page, 'The bank has accepted your documents');
    await press(page, 'Track agent’s visit');
    await press(page, 'Continue');
    await waitForRoute(page, 'PersonalizedCardScreenOne');
  },
);
