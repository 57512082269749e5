/*
 * Signs in as a test customer, photographs five pages of the app and joins the pictures into
 * docs/pages.png. `take` returns each picture as a data URL, so the last step can place all of
 * them in one HTML page without writing them to disk. Before each picture, the journey waits for a
 * text of the new page.
 */
import { mkdirSync } from 'node:fs';
import type { Page } from 'playwright-core';
import { journey, open, press, see, send, signIn } from './phone';

/** Takes a screenshot after all images are loaded and all animations have ended. */
async function take(page: Page): Promise<string> {
  await page.waitForLoadState('networkidle');
  await page.waitForTimeout(1500);
  return `data:image/png;base64,${(await page.screenshot()).toString('base64')}`;
}

journey('saves a picture of five pages for the README', 'asha', async (page) => {
  // Switches animations off, so that no text is partly faded in.
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await signIn(page);
  await see(page, 'Total amount due');
  const pages = [await take(page)];

  await open(page, 'PrimaryControls');
  await see(page, 'Where you can use your card');
  pages.push(await take(page));

  await open(page, 'QuorvelStatement');
  await see(page, 'Total amount due');
  pages.push(await take(page));

  await send(page, 'link', { url: 'upi://pay?pa=ravi@arbor&pn=Ravi%20Kumar&am=850&tn=Dinner' });
  await see(page, 'Paying with');
  pages.push(await take(page));

  await open(page, 'NewRewards');
  for (const button of ['Get Started', 'Next', 'Next', 'Got It']) await press(page, button);
  await see(page, 'Your points');
  pages.push(await take(page));

  const row = await page.context().newPage();
  await row.setContent(`
    <style>
      body { margin: 0; display: inline-flex; gap: 28px }
      img { border: 2px solid #c9d1e0; border-radius: 32px }
    </style>
    ${pages.map((address) => `<img src="${address}">`).join('')}`);
  mkdirSync('docs', { recursive: true });
  // Photographs only the body, which holds the row of pictures. `omitBackground` keeps the gaps
  // between them transparent instead of white.
  await row.locator('body').screenshot({ path: 'docs/pages.png', omitBackground: true });
});
