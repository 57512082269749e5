/*
 * Opens the app on small, halved, folded or turned screens and checks that customers can still see
 * and press what they need. The tests bring the app to a page by route, link or push message. Many
 * of them then compare bounding boxes with the screen, or ask the browser which element is on top
 * at a point. Fixed waits come before several measurements, because a box read while the layout is
 * still moving would give a temporary position.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Locator, Page } from 'playwright-core';
import { approvalMessage, emiOffer } from '../sandbox/records/purchase';
import { personNamed } from '../sandbox/state';
import { atHome, enterPin, open, openPhone, press, see, send, signIn, type, waitForRoute } from './phone';
import { swipe } from './swipe';

/**
 * Returns the texts and buttons that extend beyond the side of the screen, or that are covered by an element of the
 * same scroll view.
 */
const misplaced = (page: Page) =>
  page.evaluate(() => {
    // Starts with the element itself and climbs to the nearest one that scrolls, or returns null
    // if there is none. The computed "overflow" contains both axes if they differ, so "hidden
    // auto" counts as scrolling too.
    const scrollerOf = (element: Element) => {
      let scroller: Element | null = element;
      while (scroller && !/auto|scroll/.test(getComputedStyle(scroller).overflow))
        scroller = scroller.parentElement;
      return scroller;
    };
    /** Transparent elements without children only receive presses. They cover nothing visible. */
    const isSeeThrough = (element: Element) =>
      !element.hasChildNodes() && getComputedStyle(element).backgroundColor === 'rgba(0, 0, 0, 0)';
    const isMisplaced = (element: Element) => {
      const scroller = scrollerOf(element);
      // In a view that scrolls sideways, content beyond the edge can be scrolled into sight, so it
      // isn't misplaced. A view with "hidden auto" scrolls only up and down, so its elements are
      // checked further.
      if (scroller && getComputedStyle(scroller).overflowX !== 'hidden') return false;
      const written = document.createRange();
      written.selectNodeContents(element);
      const box = element.getBoundingClientRect();
      // The right end of the visible text. A truncated text ends at the edge of its box, a short text ends before it.
      const right = Math.min(box.right, written.getBoundingClientRect().right);
      if (box.left < 0 || right > innerWidth) return true;
      // Probes 2 pixels inside the right end of the text, at half the height of the box. For a
      // point outside the viewport the result is null, so elements scrolled out of sight above or
      // below aren't reported.
      const above = document.elementFromPoint(right - 2, (box.top + box.bottom) / 2);
      // An ancestor or a descendant found at the point doesn't cover the element. Something from
      // another scroll view, such as a fixed bar, is accepted too, because scrolling can move the
      // text out from under it.
      return (
        above !== null &&
        !isSeeThrough(above) &&
        !above.contains(element) &&
        !element.contains(above) &&
        scrollerOf(above) === scroller
      );
    };
    return (
      [...document.querySelectorAll('[dir=auto], [role=button]')]
        // Tabs that aren't selected hide their names.
        .filter((element) => element.clientWidth > 0 && !element.closest('[aria-hidden=true], [role=tab]'))
        .filter(isMisplaced)
        .map((element) => element.getAttribute('aria-label') ?? element.textContent)
    );
  });

test('on a small phone, long names and amounts fit on the home tab and the card tab', async () => {
  const asha = personNamed('asha');
  // Changes the sandbox's record before the phone is opened, so the app loads these values from
  // the start. The name has no space at which it could wrap.
  Object.assign(asha, { firstName: 'Venkatanarasimharajuvaripeta' });
  asha.bill.tad = 12_345_678.9;
  const page = await openPhone('asha', 'android', { width: 320, height: 568 });
  await signIn(page);
  for (const [route, text] of [
    ['HomeScreen', 'Pay Now'],
    ['PrimaryControls', 'Last bill'],
  ]) {
    await open(page, route);
    await see(page, text);
    await page.waitForTimeout(700);
    let found = await misplaced(page);
    // Checks again, because the button "Scan QR" can still be moving into place.
    for (let tries = 0; found.length > 0 && tries < 5; tries++) {
      // With five more tries, the waits add up to at most 700 + 5 × 300 = 2,200 ms before a
      // lasting overlap fails the test.
      await page.waitForTimeout(300);
      found = await misplaced(page);
    }
    assert.deepEqual(found, [], route);
  }

  // Six copies of the terms make the sheet long for a screen of 568 pixels. Choosing a plan and
  // pressing "Cancel" must still work.
  const importantTerms = Array(6).fill('A fee of ₹ 99 and the taxes on it are charged with each instalment.');
  await send(page, 'push', approvalMessage({ emiDetails: { ...emiOffer(), importantTerms } }));
  await page.getByRole('radio', { name: /^3 months/ }).click();
  await page.waitForTimeout(500);
  await press(page, 'Cancel');
  await see(page, 'Verification Cancelled!');
});

test('on a small phone, the keyboard doesn’t cover the "Verify" button of the Aadhaar OTP page', async () => {
  const page = await openPhone('indu', 'android', { width: 320, height: 568 });
  await page.evaluate(() => window.sandbox?.signIn('indu'));
  await waitForRoute(page, 'StartAadharKyc');
  await open(page, 'VerifyAadharOtp');
  const verify = page.getByRole('button', { name: 'Verify' });
  await verify.waitFor();
  // The test browser shows no on-screen keyboard, so this imitates one that is 240 pixels high.
  // The height of the visual viewport is read-only, which is why it is redefined on the object,
  // and the app learns of the change only through the event.
  await page.evaluate(() => {
    const view = window.visualViewport as VisualViewport;
    Object.defineProperty(view, 'height', { value: innerHeight - 240 });
    view.dispatchEvent(new Event('resize'));
  });
  await page.waitForTimeout(500);
  const box = await verify.boundingBox();
  // The button must end at or above 568 − 240 = 328, the upper edge of the imitated keyboard. A
  // position of 0 or less would mean that it was pushed out at the top.
  assert.ok(box && box.y > 0 && box.y + box.height <= 568 - 240, JSON.stringify(box));
});

test('on a small phone, payee, amount and account are visible before the customer pays', async () => {
  const page = await openPhone('asha', 'android', { width: 320, height: 568 });
  await signIn(page);
  await send(page, 'link', { url: 'upi://pay?pa=fruits@arbor&pn=Fresh%20Fruit%20Mart&am=350' });
  await see(page, 'Warning: Payment to unverified merchant');
  const shown = [
    page.getByText('Paying Fresh Fruit Mart'),
    page.getByLabel('Amount'),
    page.getByText('XXXXXX4321'),
    page.getByRole('button', { name: 'Pay ₹ 350' }),
  ];
  // Nothing in this loop scrolls, unlike a click, which would bring its target into view first.
  // The four elements must therefore be visible at the same time.
  for (const each of shown) {
    await each.waitFor();
    const isOnTop = await each.evaluate((element) => {
      const { left, right, top, bottom } = element.getBoundingClientRect();
      // Probes the middle of the element, 1 pixel inside its upper and lower edges. A point beyond
      // the screen gives null, so an element reaching from 550 to 590 on this phone of 568 pixels
      // fails at its lower edge.
      const above = [top + 1, bottom - 1].map((y) => document.elementFromPoint((left + right) / 2, y));
      return above.every((found) => found && (element.contains(found) || found.contains(element)));
    });
    assert.ok(isOnTop, String(each));
  }
});

test('on a small phone, each attempt to send an invalid form scrolls to the first error', async () => {
  const page = await openPhone('asha', 'android', { width: 320, height: 568 });
  await signIn(page);
  await open(page, 'BasicDetails');
  await type(page, 'First Name', 'Asha');
  await type(page, 'Last Name', 'Rao');
  await type(page, 'Date Of Birth', '01011990');
  // At the second press the error message is already on the page. Scrolling only when a new error
  // appears would pass the first round and fail this one.
  for (const attempt of ['first', 'second']) {
    // Returns to the first field, so that the app itself has to scroll to the error after the
    // press.
    await page.getByLabel('First Name').scrollIntoViewIfNeeded();
    await press(page, 'Continue');
    await page.waitForTimeout(600);
    const line = await page.getByText('Please select your gender.').filter({ visible: true }).boundingBox();
    const button = await page.getByRole('button', { name: 'Continue' }).boundingBox();
    // The message has to end above the button "Continue" to count as visible.
    assert.ok(line && button && line.y + line.height < button.y, `out of sight at the ${attempt} press`);
  }

  // The page had scrolled so far that only the error message of the field was visible, not the field itself.
  await open(page, 'ReChangeAddressNew');
  await type(page, 'Pincode', '560001');
  await press(page, 'Confirm');
  await page.waitForTimeout(600);
  const field = await page.getByLabel(/^House No/).boundingBox();
  // A negative position would mean that the field has left the screen at the top.
  assert.ok(field && field.y >= 0, 'the refused field is above the page');
});

test('in half the screen of a phone, a customer whose app PIN contains a 0 can log in', async () => {
  const page = await openPhone('asha', 'android', { width: 360, height: 320 });
  await enterPin(page);
  await atHome(page);
});

test('a customer who switches from the full screen to half of it can still use reward points', async () => {
  const page = await openPhone('asha', 'android', { width: 412, height: 915 });
  await signIn(page);
  await open(page, 'RedeemableTransactions');
  const entry = page.getByRole('button', { name: /to pay ₹ 50.00 of the card bill$/ });
  await entry.waitFor();
  await page.setViewportSize({ width: 412, height: 457 });
  // Waits until the page has its new height.
  await page.waitForTimeout(500);
  const box = await entry.boundingBox();
  assert.ok(box);
  // Clicks at coordinates, because a click on the locator would first scroll the entry into view
  // and so hide that it had ended up outside the smaller page.
  await page.mouse.click(box.x + box.width / 2, box.y + box.height / 2);
  await see(page, 'Drop Now');
});

test('a customer who unfolds a phone, opens the app and closes the phone can approve a purchase', async () => {
  const page = await openPhone('asha', 'android', { width: 690, height: 840 });
  await signIn(page);
  await send(page, 'push', approvalMessage({ acsTransactionId: 'folded', emiDetails: emiOffer() }));
  await see(page, 'Swipe to approve');
  // The sheet is already open when the width shrinks from 690 to 344. If it kept its old width,
  // "Cancel" could end up beyond the new edge.
  await page.setViewportSize({ width: 344, height: 880 });
  const cancel = await page.getByRole('button', { name: 'Cancel' }).boundingBox();
  assert.ok(
    cancel && cancel.x + cancel.width <= 344,
    `"Cancel" is beyond the edge: ${JSON.stringify(cancel)}`,
  );
  await swipe(page);
  await see(page, 'Transaction Verified!');
});

test('a customer who opens the app sideways and turns the phone upright can approve a purchase with an EMI plan', async () => {
  const page = await openPhone('asha', 'android', { width: 592, height: 360 });
  await signIn(page);
  await send(page, 'push', approvalMessage({ acsTransactionId: 'turned', emiDetails: emiOffer() }));
  await see(page, 'Swipe to approve');
  // The EMI plans are below the edge here, so the visible title must name the EMIs.
  await see(page, 'Pay Full Amount or Convert to EMI');
  await page.setViewportSize({ width: 360, height: 640 });
  // Waits until the sheet has its new height.
  await page.waitForTimeout(500);
  const plan = await page.getByRole('radio', { name: /^3 months/ }).boundingBox();
  const knob = await page.getByTestId('knob').boundingBox();
  // The first plan must end above the knob, or the customer couldn't see that there is a choice
  // before swiping.
  assert.ok(plan && knob && plan.y + plan.height < knob.y, 'the EMI plans are hidden');
  await page.getByRole('radio', { name: /^3 months/ }).click();
  await swipe(page);
  await see(page, 'Transaction Verified!');
});

/** Waits until the first button is on the screen, and checks that the second one is below its edge. */
async function assertEdgeBetween(shown: Locator, below: Locator): Promise<void> {
  await shown.waitFor();
  // Playwright measures boxes from the main page's viewport even for elements in an iframe, so
  // both uses below can be compared with the height of the phone.
  const [upper, lower] = [await shown.boundingBox(), await below.boundingBox()];
  // The limit is fixed at 568, so callers must open a phone of that height. A button at 500 that
  // is 48 high ends at 548 and counts as shown, while one that starts at 568 is just below the
  // edge.
  assert.ok(upper && lower && upper.y + upper.height < 568 && lower.y >= 568, JSON.stringify([upper, lower]));
}

test('on a small phone, the pages of payment partners first show only the customer’s own buttons', async () => {
  const page = await openPhone('asha', 'android', { width: 320, height: 568 });
  await signIn(page);
  await send(page, 'link', { url: 'upi://pay?pa=fruits@arbor&pn=Fresh%20Fruit%20Mart&am=350' });
  await press(page, 'Pay ₹ 350');
  // The exact name keeps "Pay ₹ 350" from matching as well.
  const own = page.getByRole('dialog').getByRole('button', { name: 'Pay', exact: true });
  await assertEdgeBetween(own, page.getByRole('button', { name: 'Let the bank refuse' }));
  // Leaves the dialog without paying, before the second partner's page is opened.
  await page.keyboard.press('Escape');

  await open(page, 'GalleryPayments');
  await press(page, 'A gift card');
  await page.getByRole('button', { name: /^Buy For/ }).click();
  const gateway = page.frameLocator('iframe');
  await assertEdgeBetween(
    gateway.getByRole('link', { name: 'Cancel' }),
    gateway.getByRole('link', { name: 'The bank refuses' }),
  );
});
