/*
 * Checks where links lead, depending on when they arrive and who opens them. Links come in three
 * ways: in the URL that starts the app, as a link event from openLink, or as an attribution event
 * from arrive. Those that arrive before the login have to wait for the PIN, so these journeys send
 * the link first and check the target afterwards.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { atHome, enterPin, journey, open, see, send, signIn, type, waitForRoute } from './phone';

const openLink = (page: Page, url: string) => send(page, 'link', { url });
/**
 * The first field tells the kind of target, WEB or SCREEN, and the second one holds the address or
 * the route.
 */
const arrive = (page: Page, kind: string, value: string) =>
  send(page, 'sdk', {
    event: 'attributionLink',
    payload: { deepLinkStatus: 'FOUND', data: { deep_link_sub1: kind, deep_link_value: value } },
  });

/** Replaces all websites by a page that shows the requested URL, because tests must not load real websites. */
const mockWebsites = (page: Page) =>
  page
    .context()
    .route(/^https:/, (route) =>
      route.fulfill({ contentType: 'text/html', body: `<h1>Welcome to ${route.request().url()}</h1>` }),
    );

journey('a link that starts the app is opened after the login', 'asha', async (page) => {
  await page.goto(new URL('/?as=asha&link=quorvel://app/bill', page.url()).href);
  await enterPin(page);
  await waitForRoute(page, 'QuorvelStatement');
});

journey(
  'a link that arrives while the login page is open is followed after the login',
  'asha',
  async (page) => {
    // Waits for the login page, so that the link arrives while the app is already running and not
    // during its start.
    await see(page, 'Show PIN');
    await openLink(page, 'quorvel://app/bill');
    await enterPin(page);
    await waitForRoute(page, 'QuorvelStatement');
  },
);

journey(
  'a page of the card issuer’s website opens in the app, and the back button returns to the home tab',
  'asha',
  async (page) => {
    // Must come before the link, or the app would request the real website.
    await mockWebsites(page);
    await see(page, 'Show PIN');
    await arrive(page, 'WEB', 'https://www.quorvel.example/gift');
    await enterPin(page);
    const shown = page.frameLocator('iframe').getByText('Welcome to https://www.quorvel.example/gift');
    await shown.waitFor();
    await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();
    await atHome(page);
  },
);

journey('an external website opens outside the app and gets no customer data', 'asha', async (page) => {
  await mockWebsites(page);
  await signIn(page);
  // Starts waiting for the new page before sending the link. In the reverse order, the page could
  // open before anyone listens, and the wait would time out.
  const [outside] = await Promise.all([
    page.context().waitForEvent('page'),
    arrive(page, 'WEB', 'https://evil.example/?who=_realId_'),
  ]);
  // The text _realId_ must arrive unchanged, which shows that no customer ID was put in its place.
  await outside.waitForURL('https://evil.example/?who=_realId_');
  await atHome(page);
  assert.equal(await page.locator('iframe').count(), 0);
});

journey(
  'an applicant who opens a link returns to the current step of the application afterwards',
  'gita',
  async (page) => {
    await enterPin(page);
    await waitForRoute(page, 'DobAndGender');
    // Types only day and month. The year follows after the detour, and 14-08-1994 at the end
    // proves that the half-filled field was kept.
    await type(page, 'Date Of Birth', '1408');
    await arrive(page, 'SCREEN', 'Offers');
    await see(page, 'Only Quorvel card holders can open this page');
    await arrive(page, 'SCREEN', 'NotificationsScreen');
    await waitForRoute(page, 'NotificationsScreen');
    await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();
    await waitForRoute(page, 'DobAndGender');
    await type(page, 'Date Of Birth', '1994');
    assert.equal(await page.getByLabel('Date Of Birth').inputValue(), '14-08-1994');

    await arrive(page, 'SCREEN', 'CustomerSupport');
    await waitForRoute(page, 'CustomerSupport');
    // For an applicant, the home route leads to the open step of the application instead of the
    // home tab.
    await open(page, 'HomeScreen');
    await waitForRoute(page, 'DobAndGender');
  },
);
