/*
 * Scrolls and filters the reward offers, and takes a deal from activation through a purchase to
 * its reward. Both tests start on the Rewards tab. The second one follows the deal across several
 * routes and a shop window, and finally checks the journal for a single activation.
 */
import assert from 'node:assert/strict';
import { journal } from '../sandbox/journal';
import { journey, press, see, signIn, waitForRoute } from './phone';

journey('a customer can scroll to the last reward offer, and filter the offers', 'asha', async (page) => {
  await signIn(page);
  await page.getByRole('tab', { name: 'Rewards' }).click();
  await see(page, 'Top Picks For You');
  // The wheel scrolls whatever is under the mouse, so the pointer has to be above the list first.
  await page.mouse.move(180, 500);
  const last = page.getByRole('button', { name: /^Blue Lantern Cafe, Two/ });
  // Stops as soon as the offer is visible, or after 12 turns of 500 pixels, which is 6,000 pixels.
  for (let turn = 0; turn < 12 && !(await last.isVisible()); turn++) {
    await page.mouse.wheel(0, 500);
    await page.waitForTimeout(150);
  }
  await last.scrollIntoViewIfNeeded();

  await press(page, 'Filter offers');
  await page.getByRole('checkbox', { name: 'EMI' }).click();
  await press(page, 'Apply Filters');
  // The offer was on the page before, so its removal proves that the filter works.
  await last.waitFor({ state: 'detached' });
  await see(page, 'Same Price EMI');
});

journey(
  'a limited-time deal is activated, used for a purchase, and earns its points',
  'asha',
  async (page) => {
    await signIn(page);
    await page.getByRole('tab', { name: 'Rewards' }).click();
    await page.getByRole('button', { name: 'Activate Now' }).first().click();
    await waitForRoute(page, 'DealDetails');
    await press(page, 'Activate Now');
    await press(page, 'Activate');
    await page.getByText('Activated Offer').click();
    await waitForRoute(page, 'DealActivation');
    const [shop] = await Promise.all([
      page.context().waitForEvent('page'),
      page.getByRole('button', { name: 'Transact Now' }).filter({ visible: true }).click(),
    ]);
    await shop.waitForLoadState();
    await shop.close();

    await page.getByText('Congratulations!').filter({ visible: true }).click();
    await waitForRoute(page, 'ActivityHistory');
    await see(page, 'Enjoy the benefits');
    assert.equal(journal('activateDeal').length, 1);
  },
);
