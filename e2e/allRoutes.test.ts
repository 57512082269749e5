import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { findBarriers } from './findBarriers';
import { openPhone } from './phone';

const PAGES = 8;
const CRASHED = 'We couldn’t open this page.';

/** Whether a person would see a text or a picture: in the window, with nothing before it. */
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

/** Opens the route from the home tab of somebody who is signed in; answers what is wrong with it. */
async function faultOf(page: Page, route: string): Promise<string | undefined> {
  const thrown: string[] = [];
  const remember = (error: Error) => thrown.push(error.message);
  page.on('pageerror', remember);
  try {
    await page.evaluate(async (name) => {
      // Some pages lead out, or end the session.
      if (!window.sandbox?.isSignedIn()) await window.sandbox?.signIn('asha');
      window.sandbox?.open('HomeScreen');
      window.sandbox?.open(name);
      // Until the screen before it is gone.
      await new Promise((resolve) => setTimeout(resolve, 100));
    }, route);
    await page.waitForFunction(showsSomething, undefined, { timeout: 10_000 }).catch(() => {
      throw new Error('blank');
    });
    // The answers to its first requests may be what it can't stand.
    await page.waitForTimeout(200);
    if (thrown.length > 0) return thrown[0];
    if ((await page.getByText(CRASHED).count()) > 0) return 'crashed';
    const barriers = await findBarriers(page);
    if (barriers.length > 0) return barriers.join('\n  ');
    // A push that says no more than the name hands the page this.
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

/** Without movement: a text that is just fading in can't be read yet. */
async function openQuietPhone(): Promise<Page> {
  const page = await openPhone('asha');
  await page.emulateMedia({ reducedMotion: 'reduce' });
  return page;
}

test('every route opens for somebody who is signed in, and keeps nobody out', async () => {
  const first = await openQuietPhone();
  await first.waitForFunction(() => window.sandbox);
  const waiting = await first.evaluate(() => window.sandbox?.routes() ?? []);
  assert.ok(waiting.length > 0, 'there are no routes');
  const faults: string[] = [];
  const work = async (page: Page) => {
    for (let route = waiting.pop(); route; route = waiting.pop()) {
      const fault = await faultOf(page, route);
      if (!fault) continue;
      faults.push(`${route}: ${fault}`);
      // The next route must not pay for this one.
      await page.context().close();
      page = await openQuietPhone();
    }
  };
  await Promise.all([
    work(first),
    ...Array.from({ length: PAGES - 1 }, async () => work(await openQuietPhone())),
  ]);
  assert.deepEqual(faults, []);
});
