import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { see } from './phone';

/**
 * Drags the slider that approves a purchase, without releasing it. `share` is a fraction of the full length: 1 reaches
 * the end.
 */
export async function drag(page: Page, share = 1): Promise<void> {
  await see(page, 'Swipe to approve');
  // Waits for the sheet's opening animation.
  await page.waitForTimeout(400);
  const knob = await page.getByTestId('knob').boundingBox();
  assert.ok(knob);
  const [x, y] = [knob.x + knob.width / 2, knob.y + knob.height / 2];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + 270 * share, y, { steps: 8 });
}

export async function swipe(page: Page, share?: number): Promise<void> {
  await drag(page, share);
  await page.mouse.up();
}
