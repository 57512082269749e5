import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { findBarriers } from './findBarriers';
import { openPhone } from './phone';

const PAGES = 8;
const CRASHED = 'We couldn’t open this page.';

/**
 * Returns true if the page isn't blank: at least one text or picture is inside the window and not covered by another
 * element.
 */
function showsSomething(): boolean {
  const isSeen = (element: Element | null, { x, y, width, height }: DOMRect) => {
    const inFront = width > 0 ? document.elementFromPoint(x + width / 2, y + height / 2) : null;
    return !!element && !!inFront && (element.contains(inFront) || inFront.contains(element));
  };
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const range = document.createRange();
    range.selectNodeContents(texts.currentNode);
    if (
      texts.currentNode.nodeValue?.trim() &&
      isSeen(texts.currentNode.parentElement, range.getBoundingClientRect())
    )
      return true;
  }
  return [...document.querySelectorAll('svg, img')].some((each) =>
    isSeen(each, each.getBoundingClientRect()),
  );
}

/** Opens a route from the home tab of a logged-in customer. Returns the first error, or undefined if the page works. */
async function faultOf(page: Page, route: string): Promise<string | undefined> {
  const thrown: string[] = [];
  const remember = (error: Error) => thrown.push(error.message);
  page.on('pageerror', remember);
  try {
    await page.evaluate(async (name) => {
      // Some routes log the customer out or leave the app, so the customer is logged in again if needed.
      if (!window.sandbox?.isSignedIn()) await window.sandbox?.signIn('asha');
      window.sandbox?.open('HomeScreen');
      window.sandbox?.open(name);
      // Waits until the previous page has closed.
      await new Promise((resolve) => setTimeout(resolve, 100));
    }, route);
    await page.waitForFunction(showsSomething, undefined, { timeout: 10_000 }).catch(() => {
      throw new Error('blank');
    });
    // Waits for the responses to the page's first requests, because the page could crash when it receives them.
    await page.waitForTimeout(200);
    if (thrown.length > 0) return thrown[0];
    if ((await page.getByText(CRASHED).count()) > 0) return 'crashed';
    const barriers = await findBarriers(page);
    if (barriers.length > 0) return barriers.join('\n  ');
    // Opens the route again, like a push notification without parameters.
    await page.evaluate(async (name) => {
      window.sandbox?.open('HomeScreen');
      window.sandbox?.open(name, { calledFrom: 'PN' });
      await new Promise((resolve) => setTimeout(resolve, 100));
    }, route);
    return (await page.getByText(CRASHED).count()) > 0 ? 'crashed, opened by a push' : undefined;
  } catch (error) {
    return thrown[0] ?? (error instanceof Error ? error.message.split('\n')[0] : String(error));
  } finally {
    page.off('pageerror', remember);
  }
}

/** Switches animations off, because a text has too little contrast while it fades in. */
async function openPhoneWithoutMotion(): Promise<Page> {
  const page = await openPhone('asha');
  await page.emulateMedia({ reducedMotion: 'reduce' });
  return page;
}

test('every page opens without an error and passes the accessibility checks', async () => {
  const first = await openPhoneWithoutMotion();
  await first.waitForFunction(() => window.sandbox);
  const waiting = await first.evaluate(() => window.sandbox?.routes() ?? []);
  assert.ok(waiting.length > 0, 'there are no routes');
  const faults: string[] = [];
  const work = async (page: Page) => {
    for (let route = waiting.pop(); route; route = waiting.pop()) {
      const fault = await faultOf(page, route);
      if (!fault) continue;
      faults.push(`${route}: ${fault}`);
      // Continues on a new phone, so that the error on this route can't affect the next one.
      await page.context().close();
      page = await openPhoneWithoutMotion();
    }
  };
  await Promise.all([
    work(first),
    ...Array.from({ length: PAGES - 1 }, async () => work(await openPhoneWithoutMotion())),
  ]);
  assert.deepEqual(faults, []);
});
