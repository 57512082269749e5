/*
 * Builds the web app with EXPO_PUBLIC_SANDBOX set and then runs e2e/picture.ts, which gets its
 * browser through CHROMIUM. A failed build rejects and ends the script first.
 */
import { join } from 'node:path';
import { chromium } from './chromium.mjs';
import { installMissing } from './installMissing.mjs';
import { bundle, run } from './run.mjs';

installMissing();
process.chdir(join(import.meta.dirname, '..'));

const CHROMIUM = await chromium();
console.log('Building the sandbox …');
await bundle('web', 'dist/sandbox', { env: { EXPO_PUBLIC_SANDBOX: '1' } });
await run('tsx/dist/cli.mjs', ['e2e/picture.ts'], { env: { CHROMIUM } });
console.log('The README shows docs/pages.png, which is new.');
