import { join } from 'node:path';
import { chromium as findChromium } from './chromium.mjs';
import { installMissing } from './installMissing.mjs';
import { bundle } from './run.mjs';

installMissing();
process.chdir(join(import.meta.dirname, '..'));

// These packages may be missing until the line above has installed them, so they can't be imported at the top of the
// file.
const { chromium } = await import('playwright-core');
const { tsImport } = await import('tsx/esm/api');
const { serve } = await tsImport('../e2e/serve.ts', import.meta.url);

const ROUNDS = 9;

// Measures the sandbox build, because a release build shows only an error page in a browser.
console.log('Building an empty app and ours …');
await Promise.all([
  bundle('web', 'dist/bench/empty', { folder: 'scripts/emptyApp' }),
  bundle('web', 'dist/bench/ours', { env: { EXPO_PUBLIC_SANDBOX: '1' } }),
]);
const browser = await chromium.launch({ executablePath: await findChromium(), args: ['--disable-gpu'] });

/**
 * Runs inside the web page. Returns the times of the first paint and of the first visible text, in milliseconds.
 * Returns undefined until both have happened.
 */
function timesOfStart() {
  const [drawn] = performance.getEntriesByName('first-contentful-paint');
  const words = document.getElementById('root')?.textContent.trim();
  if (words) window.firstWords ??= { time: performance.now(), text: words.slice(0, 30) };
  return drawn && window.firstWords && { drawn: drawn.startTime, ...window.firstWords };
}

/** Opens the app in a new browser context, which has no cache, and measures its start. */
async function visit(app) {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 } });
  const page = await context.newPage();
  const scripts = [];
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') scripts.push(response.body());
  });
  await page.goto(app.address, { waitUntil: 'commit' });
  const { drawn, time, text } = await (await page.waitForFunction(timesOfStart)).jsonValue();
  await page.waitForLoadState('networkidle');
  app.drawn.push(drawn);
  app.words.push(time);
  app.text = text;
  app.bytes = (await Promise.all(scripts)).reduce((sum, body) => sum + body.length, 0);
  await context.close();
}

const apps = [];
for (const name of ['empty', 'ours'])
  apps.push({ name, drawn: [], words: [], ...(await serve(`dist/bench/${name}`)) });
for (let round = 0; round < ROUNDS; round++) for (const app of apps) await visit(app);
await browser.close();

const median = (times) => times.toSorted((a, b) => a - b)[Math.floor(ROUNDS / 2)];
for (const { name, drawn, words, bytes, text, stop } of apps) {
  stop();
  const [screen, page] = [drawn, words].map((times) => `${median(times).toFixed(0)} ms`);
  console.log(
    `${name.padEnd(6)} scripts ${(bytes / 1e6).toFixed(2)} MB   first screen ${screen}   first words ${page}: "${text}"`,
  );
}
const [empty, ours] = apps.map(({ drawn }) => median(drawn));
console.log(`Ours takes ${(ours / empty).toFixed(2)} times as long (medians of ${ROUNDS} visits).`);
