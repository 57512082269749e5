import { join } from 'node:path';
import { installMissing } from './installMissing.mjs';

installMissing();
process.chdir(join(import.meta.dirname, '..'));

// Packages may only be there since the line above.
const { serve } = await import('@hono/node-server');
const { serveStatic } = await import('@hono/node-server/serve-static');
const { Hono } = await import('hono');
const { chromium } = await import('playwright-core');
const { chromium: findChromium } = await import('./chromium.mjs');
const { bundle, releaseSettings } = await import('./run.mjs');

const ROUNDS = 9;

console.log('Building an empty app and ours …');
await Promise.all([
  bundle(['web'], 'dist/bench/empty', { folder: 'scripts/emptyApp', env: { EXPO_PUBLIC_SANDBOX: '' } }),
  bundle(['web'], 'dist/bench/ours', { env: releaseSettings }),
]);
const browser = await chromium.launch({ executablePath: await findChromium(), args: ['--disable-gpu'] });

async function startApp(name) {
  const app = new Hono().use(serveStatic({ root: `dist/bench/${name}` }));
  const server = await new Promise((listening) => {
    const started = serve({ fetch: app.fetch, port: 0, hostname: '127.0.0.1' }, () => listening(started));
  });
  return { name, server, address: `http://localhost:${server.address().port}`, times: [], bytes: 0 };
}

/** One visit of somebody who comes for the first time. */
async function visit(app) {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 } });
  const page = await context.newPage();
  const scripts = [];
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') scripts.push(response.body());
  });
  await page.goto(app.address);
  const time = await page.evaluate(
    () =>
      new Promise((painted) => {
        new PerformanceObserver((list) => {
          for (const { name, startTime } of list.getEntries())
            if (name === 'first-contentful-paint') painted(startTime);
        }).observe({ type: 'paint', buffered: true });
      }),
  );
  await page.waitForLoadState('networkidle');
  app.times.push(time);
  app.bytes = (await Promise.all(scripts)).reduce((sum, body) => sum + body.length, 0);
  await context.close();
}

const apps = [await startApp('empty'), await startApp('ours')];
for (let round = 0; round < ROUNDS; round++) for (const app of apps) await visit(app);
await browser.close();

const median = (times) => times.toSorted((a, b) => a - b)[Math.floor(times.length / 2)];
const [empty, ours] = apps.map(({ name, times, bytes, server }) => {
  server.close();
  const time = median(times);
  console.log(
    `${name.padEnd(6)} scripts ${(bytes / 1e6).toFixed(2)} MB   first screen ${time.toFixed(0)} ms`,
  );
  return time;
});
console.log(`Ours takes ${(ours / empty).toFixed(2)} times as long (median of ${ROUNDS} visits each).`);
