/*
 * Exercises the travel planner: its back button, the currency converter, the creation and deletion
 * of trips, and the wishlist. The trip journeys share planTrip, which fills in the country and
 * both dates through chooseDay, and greet, which closes the message after a creation. Locators
 * that could also match hidden elements are filtered for visible ones. Travel dates are counted
 * from today, so the journeys don't depend on the calendar. Lost or late answers are planned
 * before the press that sends the request.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journal, planAnswer } from '../sandbox/journal';
import { daysFromNow } from '../sandbox/records/dates';
import { atHome, journey, open, press, pressInSheet, see, send, signIn, waitForRoute } from './phone';

/**
 * Without `exact`, Playwright also accepts names that merely contain the word, such as "Feedback".
 * The filter drops hidden back buttons, because a click fails if its locator matches more than one
 * element.
 */
const back = (page: Page) =>
  page.getByRole('button', { name: 'Back', exact: true }).filter({ visible: true }).click();

journey(
  'the back button of the travel planner returns to the page that opened the planner',
  'asha',
  async (page) => {
    await signIn(page);
    await open(page, 'PrimaryControls');
    await press(page, 'Open VynTrips');
    await see(page, 'Singapore');
    await back(page);
    await press(page, 'Check Forex Fees');
    await see(page, '11.99');
    await back(page);
    await waitForRoute(page, 'PrimaryControls');

    const link = encodeURIComponent('https://link.quorvel.example/vyntrips');
    await send(page, 'link', { url: `https://link.quorvel.example/?link=${link}` });
    await see(page, 'Singapore');
    await press(page, 'Manage international transaction controls');
    await waitForRoute(page, 'QuorvelControls');
    // This time the controls page was opened from the planner, so the back button has to lead to
    // the planner, the reverse of the first part.
    await back(page);
    await see(page, 'Singapore');
  },
);

journey(
  'when the customer closes a travel planner page that was opened from outside the planner, the planner’s tabs appear',
  'asha',
  async (page) => {
    await signIn(page);
    await open(page, 'VynTripNotifyScreen');
    await press(page, 'Got It');
    await see(page, 'Singapore');
    await back(page);
    await atHome(page);

    await open(page, 'VynTripNotifyScreen');
    // Opens the list of trips while the notification page is still open. A single press of the
    // back button must then lead to the home page and not to the notification.
    await open(page, 'MyTrips');
    await page.getByRole('tab', { name: 'My Trips', selected: true }).waitFor();
    await back(page);
    await atHome(page);
  },
);

journey(
  'in the currency converter, a currency is found by name, and the converted amount appears automatically',
  'asha',
  async (page) => {
    await signIn(page);
    await open(page, 'ForexCalculator');
    await press(page, 'USD, choose another currency');
    await page.getByLabel('Find a country or currency').fill('baht');
    await press(page, 'THB - Thailand');
    await see(page, '414.94');
    // The rupee is already selected as the other currency, so the two currencies change places.
    await press(page, 'THB, choose another currency');
    await page.getByLabel('Find a country or currency').fill('india');
    await press(page, 'INR - India');
    // The swap keeps the same pair of currencies, and the page is expected to show the same number
    // as before it.
    await see(page, '414.94');
    await press(page, 'Calculate savings');
    await see(page, 'on forex fees with Quorvel');
  },
);

/**
 * Takes the first visible match, because a plain click fails if several elements match. A string
 * matches any part of the name and ignores case. Use a pattern with ^ to match the beginning.
 */
const pressSeen = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first().click();

async function chooseDay(page: Page, field: string, day: string): Promise<void> {
  // Matches only the beginning of the name, because a day that has been chosen is added after the
  // field's name.
  await pressSeen(page, new RegExp(`^${field}`));
  await page.getByLabel('Date', { exact: true }).fill(day);
  await pressInSheet(page, 'Confirm');
  // Waits until the button shows the day, so the next step starts after the choice has been taken
  // over.
  await page
    .getByRole('button', { name: `${field}: ${day}` })
    .filter({ visible: true })
    .waitFor();
}

/**
 * Starts on a page with the destination field and ends after Continue. `first` and `last` are days
 * from today: 10 and 16 give an arrival in ten days and a departure six days later. Equal numbers
 * give a trip that begins and ends on the same day.
 */
async function planTrip(page: Page, country: string, first: number, last: number): Promise<void> {
  await pressSeen(page, 'Where are you planning to travel?');
  await page.getByLabel('Find a country').fill(country);
  await press(page, country);
  await see(page, 'Arrival Date*');
  // The button must be missing until the dates are chosen. `count` doesn't wait, so the date field
  // has to be visible first. Otherwise, a page that hasn't been drawn yet would also give 0.
  assert.equal(await page.getByRole('button', { name: 'Continue' }).count(), 0);
  await chooseDay(page, 'Arrival Date*', daysFromNow(first));
  await chooseDay(page, 'Departure Date*', daysFromNow(last));
  await press(page, 'Continue');
}

const greet = async (page: Page) => {
  await see(page, 'Bon Voyage!');
  await pressInSheet(page, 'Done');
  // Waits until no visible copy of the message is left, so that the next press reaches the page
  // below it.
  await page.getByText('Bon Voyage!').filter({ visible: true }).waitFor({ state: 'detached' });
};

journey(
  'after a customer has created a trip, the form is empty again for the next trip',
  'pooja',
  async (page) => {
    await signIn(page);
    await open(page, 'VynTripsHome');
    await planTrip(page, 'Thailand', 10, 16);
    await page.getByRole('radio', { name: /^Economic/ }).click();
    await press(page, 'Continue');
    await see(page, '₹ 1,07,100');

    // All entries are still there after going back. A change on the earlier page also changes the price on the next
    // page.
    await back(page);
    // `checked: false` makes the click wait for an option that isn't selected, so the step fails
    // if the page comes back with Luxury chosen.
    await page.getByRole('radio', { name: /^Luxury/, checked: false }).click();
    await press(page, 'Continue');
    await see(page, '₹ 2,99,700');
    await pressSeen(page, 'Create trip');
    planAnswer({ key: 'createNewTrip', isLost: true });
    // The page's "Create trip" and the sheet's "Create Trip" differ only in case, which Playwright
    // ignores. The helper for sheets tells them apart.
    await pressInSheet(page, 'Create Trip');
    await see(page, 'THB 1 = 2.41 INR as on');
    await see(page, '₹ 2,99,700');

    await press(page, 'Okay');
    await greet(page);
    // The new trip is shown twice: at the top of the page and in the list of trips.
    assert.equal(await page.getByRole('button', { name: /^Thailand/ }).count(), 2);
    await planTrip(page, 'Nepal', 30, 33);
    // The first trip was created with Luxury, so the unselected option shows that the earlier
    // choice is gone.
    await page.getByRole('radio', { name: /^Luxury/, checked: false }).waitFor();
    await open(page, 'MyTrips');
    await pressSeen(page, /^Thailand/);
    await see(page, 'on forex fees with Quorvel');
    await press(page, 'Delete Trip');
    // The trip to Nepal was planned but not created, so the list is empty once the trip to
    // Thailand is deleted.
    await see(page, "You haven't created any trips yet");
    await back(page);
    await atHome(page);
  },
);

journey(
  'the customer can add a travel destination within the budget to the wishlist, and create a trip from the wishlist',
  'pooja',
  async (page) => {
    await signIn(page);
    await open(page, 'TopDestinations');
    await see(page, 'Switzerland');
    await page.getByRole('slider').focus();
    // The arrow keys move the slider in steps, independent of its width on the screen. The budget
    // must end up too low for Switzerland but still high enough for Nepal.
    for (let step = 0; step < 80; step++) await page.keyboard.press('ArrowLeft');
    await page.getByText('Switzerland').waitFor({ state: 'detached' });
    await pressSeen(page, /Nepal/);
    await press(page, 'Add to wishlist');
    await waitForRoute(page, 'WishlistScreen');
    await pressSeen(page, /Nepal.*7 d/);
    await press(page, 'Create trip');
    // The form opens with the destination already filled in from the wishlist.
    await page.getByRole('button', { name: 'Going to*: Nepal' }).waitFor();
    await open(page, 'WishlistScreen');
    await press(page, 'Remove Nepal from your wishlist');
    await see(page, 'Your wishlist is empty');
    // The back button leaves the planner, because no other planner pages are open below its first tab.
    await back(page);
    await back(page);
    await atHome(page);
  },
);

journey(
  'a trip that was created while another page was open is shown in the list of trips',
  'pooja',
  async (page) => {
    await signIn(page);
    await open(page, 'MyTrips');
    await planTrip(page, 'Greenland', 5, 5);
    await press(page, 'Continue');
    // The delay of 800 ms leaves time to open the list of trips while the creation is still
    // pending. The list then has to pick up a trip that was confirmed after the list was opened.
    planAnswer({ key: 'createNewTrip', delayMs: 800 });
    await pressSeen(page, 'Create trip');
    await pressInSheet(page, 'Create Trip');
    await open(page, 'MyTrips');
    await greet(page);
    await see(page, 'Greenland');
    assert.equal(journal('createNewTrip').length, 1);
  },
);
