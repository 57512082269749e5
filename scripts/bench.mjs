import { join } from 'node:path';
import { chromium as findChromium } from './chromium.mjs';
import { installMissing } from './installMissing.mjs';
import { bundle } from './run.mjs';

installMissing();
process.chdir(join(import.meta.dirname, '..'));

// Packages may only be there since the line above.
const { chromium } = await import('playwright-core');
const { tsImport } = await import('tsx/esm/api');
const { serve } = await tsImport('../e2e/serve.ts', import.meta.url);

const ROUNDS = 9;

// Ours is the sandbox's build: in a browser a release has no phone, and gets no further than its error page.
console.log('Building an empty app and ours …');
await Promise.all([
  bundle(['web'], 'dist/bench/empty', { folder: 'scripts/emptyApp' }),
  bundle(['web'], 'dist/bench/ours', { env: { EXPO_PUBLIC_SANDBOX: '1' } }),
]);
const browser = await chromium.launch({ executablePath: await findChromium(), args: ['--disable-gpu'] });

/** Runs in the page: notes when the first words stand there, and which. */
function watchForWords() {
  const look = () => {
    const words = document.getElementById('root')?.textContent.trim();
    if (words) window.firstWords = { time: performance.now(), text: words.slice(0, 30) };
    else requestAnimationFrame(look);
  };
  look();
}

/** One visit of somebody who comes for the first time. */
async function visit(app) {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 } });
  const page = await context.newPage();
  const scripts = [];
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') scripts.push(response.body());
  });
  await page.addInitScript(watchForWords);
  await page.goto(app.address);
  const { time, text } = await (await page.waitForFunction(() => window.firstWords)).jsonValue();
  await page.waitForLoadState('networkidle');
  app.times.push(time);
  app.text = text;
  app.bytes = (await Promise.all(scripts)).reduce((sum, body) => sum + body.length, 0);
  await context.close();
}

const apps = [];
for (const name of ['empty', 'ours']) apps.push({ name, times: [], ...(await serve(`dist/bench/${name}`)) });
for (let round = 0; round < ROUNDS; round++) for (const app of apps) await visit(app);
await browser.close();

const [empty, ours] = apps.map(({ name, times, bytes, text, stop }) => {
  stop();
  const median = times.toSorted((a, b) => a - b)[Math.floor(ROUNDS / 2)];
  const size = (bytes / 1e6).toFixed(2);
  console.log(`${name.padEnd(6)} scripts ${size} MB   first screen ${median.toFixed(0)} ms   "${text}"`);
  return median;
});
console.log(`Ours takes ${(ours / empty).toFixed(2)} times as long (medians of ${ROUNDS} visits).`);
