import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journal, planAnswer } from '../sandbox/journal';
import { endSessions } from '../sandbox/sessions';
import { personNamed } from '../sandbox/state';
import { atHome, journey, open, PIN, press, pressInSheet, see, signIn, type, waitForRoute } from './phone';

/** Waits as long as a customer needs to read a new button before pressing it. */
const pauseToRead = (page: Page) => page.waitForTimeout(800);

/** Returns the coordinates of a button's center. Waits until no other element covers the button. */
async function placeOf(page: Page, name: string | RegExp, role: 'button' | 'radio' = 'button') {
  const button = page.getByRole(role, { name, exact: true }).filter({ visible: true }).last();
  await button.click({ trial: true });
  const box = await button.boundingBox();
  assert.ok(box);
  return [box.x + box.width / 2, box.y + box.height / 2] as const;
}

/** Taps six times a second at the position of a button, even if another element appears there meanwhile. */
async function tap(
  page: Page,
  name: string | RegExp,
  taps = 2,
  role: 'button' | 'radio' = 'button',
): Promise<void> {
  const [x, y] = await placeOf(page, name, role);
  await pauseToRead(page);
  const browser = await page.context().newCDPSession(page);
  const sent: Promise<unknown>[] = [];
  for (let tapped = 0; tapped < taps; tapped++) {
    // Sends each tap without waiting until the browser has handled the last one. On a busy computer, the pauses would
    // otherwise become so long that the app accepts the next tap.
    for (const type of ['mousePressed', 'mouseReleased'] as const)
      sent.push(browser.send('Input.dispatchMouseEvent', { type, x, y, button: 'left', clickCount: 1 }));
    await page.waitForTimeout(160);
  }
  await Promise.all(sent);
}

/** Scrolls down with several quick swipes. */
async function scroll(page: Page, strokes: number): Promise<void> {
  const browser = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...ys: number[]) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints: ys.map((y) => ({ x: 180, y })) });
  for (let stroke = 0; stroke < strokes; stroke++) {
    await touch('touchStart', 600);
    for (const y of [570, 500, 430, 360]) await touch('touchMove', y);
    await touch('touchEnd');
  }
}

/**
 * Makes the app measure pauses between taps from the time when the customer tapped, not from the time when the app
 * handles the tap. On a busy computer, the app can handle the second tap of a double tap so late that it seems to be a
 * new tap.
 */
const measureTapsExactly = (page: Page) =>
  page.evaluate(() => {
    const now = performance.now.bind(performance);
    performance.now = () => (window.event?.type.startsWith('pointer') ? window.event.timeStamp : now());
  });

/**
 * Defines a test that runs at the normal speed of a phone. Other tests run faster, but the app ignores repeated taps
 * only for a short time.
 */
const journeyAtNormalSpeed = (name: string, walk: (page: Page) => Promise<void>) =>
  journey(
    name,
    'asha',
    async (page) => {
      await signIn(page);
      await measureTapsExactly(page);
      await walk(page);
    },
    'android',
    1,
  );

journeyAtNormalSpeed(
  'in a loan application, repeated taps open only one sheet and one next page',
  async (page) => {
    await open(page, 'StartLoanApplication');
    await page.getByRole('radio', { name: '20,000' }).click();
    await tap(page, 'Select a category', 4);
    await page.getByRole('radio', { name: 'Travel' }).click();
    await pauseToRead(page);
    await pressInSheet(page, 'Proceed');
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    await pauseToRead(page);
    await press(page, 'Proceed');
    await page.getByRole('radio', { name: /6 months/ }).click();
    await pauseToRead(page);
    await press(page, 'Proceed');
    await pauseToRead(page);
    await pressInSheet(page, 'Proceed');
    await page.getByRole('radio', { name: /HDFC/ }).click();
    await tap(page, 'Proceed', 4);
    await pauseToRead(page);
    await press(page, 'Confirm');
    await page.frameLocator('iframe').getByText('Travel').waitFor();
    assert.equal(journal('createPlccIntent').length, 1);
  },
);

journeyAtNormalSpeed(
  'a double tap on “Buy Now” shows the price and doesn’t place the order',
  async (page) => {
    await open(page, 'VynStoreVouchers');
    await page
      .getByRole('button', { name: /Raga Music/ })
      .first()
      .click();
    await type(page, 'Gift card amount', '1,500');
    await tap(page, 'Buy Now');
    await see(page, 'Pay Full Amount');
    await page.waitForTimeout(500);
    await see(page, 'Pay Full Amount');
  },
);

journeyAtNormalSpeed(
  'a double tap doesn’t select a UPI account before the customer could read the owner’s name',
  async (page) => {
    await open(page, 'UpiAccountVerification');
    await type(page, 'Enter UPI ID', 'asha.rao@qv');
    await tap(page, 'Continue');
    await see(page, 'UPI ID verified');
    await pauseToRead(page);
    await see(page, 'UPI ID verified');
    await press(page, 'Continue');
    await waitForRoute(page, 'StartLoanApplication');
  },
);

journeyAtNormalSpeed('a radio button that is selected by a double tap stays selected', async (page) => {
  await open(page, 'ConfirmAmount');
  await tap(page, /Minimum/, 2, 'radio');
  await pauseToRead(page);
  await press(page, 'Pay ₹ 625.00');
});

journeyAtNormalSpeed(
  'a list of payment requests accepts the first press after the customer had time to read it',
  async (page) => {
    await open(page, 'UPICollectRequests');
    const decline = page.getByRole('button', { name: 'Decline' }).last();
    await decline.waitFor();
    await pauseToRead(page);
    // `force` presses the button even if something covers it.
    await decline.click({ force: true });
    await see(page, 'Transaction Declined');
  },
);

journeyAtNormalSpeed(
  'a list of debits to approve can be scrolled right after a row has disappeared',
  async (page) => {
    await open(page, 'SubscriptionDashboard');
    await pauseToRead(page);
    await press(page, 'Skip');
    await pauseToRead(page);
    await press(page, 'Approve the payment to Harbour Life Insurance');
    // Waits until the next row has moved to the position of the approved row.
    await page.waitForFunction(() => {
      const next = document.querySelector('[aria-label="Approve the payment to Monsoon Gym"]');
      return next && next.getBoundingClientRect().y < 500;
    });
    await scroll(page, 4);
    const top = await page.getByRole('button', { name: 'How it works' }).boundingBox();
    assert.ok(top && top.y < 0);
  },
);

journey(
  'during a migration to another card, tapping outside the countdown sheet prevents the old card from being blocked',
  'tehmina',
  async (page) => {
    personNamed('tehmina').outstanding = 0;
    await signIn(page);
    await open(page, 'OutstandingStatusBeforeMigration');
    await page.getByRole('radio', { name: /HDFC/ }).click();
    await pauseToRead(page);
    await press(page, 'Proceed');
    await see(page, 'Almost There');
    for (let taps = 0; taps < 25; taps++) {
      await page.mouse.click(180, 60);
      await page.waitForTimeout(160);
    }
    await waitForRoute(page, 'OutstandingStatusBeforeMigration');
    assert.equal(journal('blockCard').length, 0);
  },
  'android',
  1,
);

journey(
  'no digit is lost if the customer types the app PIN as soon as the keypad appears',
  'asha',
  async (page) => {
    for (const digit of PIN)
      await page.getByRole('button', { name: digit, exact: true }).click({ force: true, noWaitAfter: true });
    await atHome(page);
  },
  'android',
  1,
);

journey(
  'no digit is lost if the customer types the app PIN right after the session has expired',
  'asha',
  async (page) => {
    const keys = [];
    for (const digit of PIN) keys.push(await placeOf(page, digit));
    await signIn(page);
    endSessions();
    await open(page, 'ConfirmAmount');
    await see(page, 'Your Session has Expired');
    await pauseToRead(page);
    await press(page, 'Ok');
    await page.getByRole('button', { name: PIN[0], exact: true }).waitFor();
    await page.waitForTimeout(250);
    for (const key of keys) {
      await page.mouse.click(...key);
      await page.waitForTimeout(120);
    }
    await atHome(page);
  },
  'android',
  1,
);

journeyAtNormalSpeed(
  'the back button accepts every press of a customer who presses it twice a second',
  async (page) => {
    for (const route of ['CustomerSupport', 'ConfirmAmount', 'DashboardEmi', 'StampHistory']) {
      await open(page, route);
      await waitForRoute(page, route);
    }
    const place = await placeOf(page, 'Back');
    await pauseToRead(page);
    for (let pressed = 0; pressed < 3; pressed++) {
      await page.mouse.click(...place);
      await page.waitForTimeout(400);
    }
    await waitForRoute(page, 'CustomerSupport');
  },
);

journeyAtNormalSpeed('repeated taps remove only one trip from the wishlist', async (page) => {
  await open(page, 'WishlistScreen');
  planAnswer({ key: 'getTripsData', delayMs: 300 });
  await tap(page, 'Remove Maldives from your wishlist', 8);
  await see(page, 'United Kingdom');
  assert.equal(journal('getTripsData').filter(({ method }) => method === 'DELETE').length, 1);
});

journeyAtNormalSpeed('repeated taps open only one prize chest and buy no other', async (page) => {
  await open(page, 'StampHistory');
  await page.getByRole('button', { name: 'Treasure hunt' }).click();
  await tap(page, 'Open prize chest', 30);
  await see(page, '4,450 Points');
  assert.deepEqual(
    journal('stampUnlock').map(({ body }) => body),
    [{ token: 'CH1-1' }],
  );
  // After a pause, the customer can buy the next chest.
  await pauseToRead(page);
  await press(page, 'Use 500 points to open a chest');
});
