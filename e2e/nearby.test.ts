/*
 * Follows the offers of shops near the phone through search, activation, payment and deactivation.
 * The phone's location and permissions are shared state on window.sandbox in the page, which the
 * journeys change before the step that depends on them. A payment in the shop happens in a second
 * browser page, so the app learns of it only after it has been sent to the background and brought
 * back.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journal, planAnswer } from '../sandbox/journal';
import { shopNamed } from '../sandbox/records/shops';
import { journey, open, press, see, send, signIn, waitForRoute } from './phone';

/**
 * Pages below the current one can stay in the document with their own Back buttons. Of the visible
 * ones, the last in document order is pressed; pressSeen chooses in the same way.
 */
const back = (page: Page) =>
  page.getByRole('button', { name: 'Back', exact: true }).filter({ visible: true }).last().click();
const pressSeen = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).last().click();

/** Changes the location of the simulated phone to the location of a shop. */
const goTo = (page: Page, store: string) =>
  page.evaluate((place) => {
    // This runs in the browser, so the place has to be passed in as an argument. An unknown shop
    // gives undefined and leaves the location as it was, without an error.
    if (window.sandbox && place) window.sandbox.phone.place = place;
  }, shopNamed(store)?.shop.place);

/**
 * Pays as asha, whose name is fixed in the address, on a second page of the same browser context.
 * Waiting for the thanks before closing makes sure that the payment has gone through when the
 * function returns.
 */
async function payAtTill(page: Page, store: string): Promise<void> {
  const till = await page.context().newPage();
  await till.goto(`${new URL(page.url()).origin}/sandbox/till/asha`);
  await till.getByRole('link', { name: store, exact: true }).click();
  await till.getByText('Thank you').waitFor();
  await till.close();
}

journey(
  'a customer finds an offer by category, activates it in the shop and gets the reward',
  'asha',
  async (page) => {
    await signIn(page);
    await page.getByRole('tab', { name: 'Rewards' }).click();
    await page.getByRole('tab', { name: 'Around You' }).click();
    await page.getByRole('radio', { name: 'Shopping' }).click();
    await press(page, 'Submit');
    await pressSeen(page, /^Sahyadri Books/);
    await see(page, '15% back on everything that you read, up to ₹ 300');
    // The matching shop was awaited above, so the filtered list is already there when this counts.
    assert.equal(await page.getByText('Kaveri Electronics').filter({ visible: true }).count(), 0);
    await pressSeen(page, /^Sahyadri Books/);
    await page
      .getByRole('dialog')
      .getByRole('button', { name: /Deccan/ })
      .click();
    await press(page, 'Activate Offer');
    await see(page, 'You need to be present at store to avail this offer');
    await goTo(page, 'books-1');
    // The same message serves as the button to try again. After the move to the shop, pressing it
    // must activate the offer.
    await pressSeen(page, /^You need to be present/);
    await waitForRoute(page, 'OfferTimer');
    // Has to be read within a minute of the activation, while the countdown still has 29 full
    // minutes.
    await see(page, '29 m:');

    // The pages below must also show that the offer is active.
    await back(page);
    await see(page, 'Offer is activated');
    await back(page);
    await pressSeen(page, /Activated Offer/);
    await payAtTill(page, 'Sahyadri Books, Deccan');
    // The simulated phone changes its app state only when told to. The return to the foreground is
    // what must bring up the reward.
    await send(page, 'appState', 'background');
    await send(page, 'appState', 'active');
    await page.getByText('Congratulations!').filter({ visible: true }).click();
    await waitForRoute(page, 'AroundYouActivityHistory');
    await see(page, 'Credited');
    await open(page, 'OfferTimer');
    await see(page, 'This offer is no longer active');
  },
);

journey(
  'a customer who has activated an offer of a nearby shop can deactivate the offer',
  'asha',
  async (page) => {
    await signIn(page);
    await goTo(page, 'cafe-1');
    await open(page, 'AroundYou');
    await pressSeen(page, /^Blue Lantern Cafe/);
    await see(page, '250 points with your next bill');
    await pressSeen(page, /^Blue Lantern Cafe/);
    await press(page, 'Activate Offer');
    await waitForRoute(page, 'OfferTimer');
    // Only the first attempt fails. The customer must stay on the timer page, where the second
    // press then succeeds.
    planAnswer({ key: 'deactivateOffer', status: 400 });
    await press(page, 'Deactivate Offer for Now');
    await see(page, 'Please try again later.');
    await press(page, 'Deactivate Offer for Now');
    await waitForRoute(page, 'AroundYou');
    await page.getByText('Activated Offer').waitFor({ state: 'detached' });
  },
);

journey(
  'a customer who hasn’t allowed location access can search for an area and find shops there',
  'asha',
  async (page) => {
    await signIn(page);
    await page.evaluate(() => {
      // Set before Around You is opened, so that the page finds the location blocked from the
      // start.
      if (window.sandbox) window.sandbox.phone.permissions.LOCATION = 'blocked';
    });
    await open(page, 'AroundYou');
    await see(page, 'Need Location Access');
    await press(page, 'Enter location manually');
    await page.getByLabel('Search area, street name').fill('indira');
    await pressSeen(page, /^Indiranagar/);
    await see(page, 'Bugle Rock Bikes');
    await press(page, 'Map');
    await press(page, 'Bugle Rock Bikes');
    await press(page, 'Open Bugle Rock Bikes');
    await see(page, 'A free helmet with every bicycle');
    // Searching, switching to the map and opening a shop must not look up the address again.
    assert.equal(journal('getCurrentAddress').length, 1);
  },
);
