import { join } from 'node:path';
import { chromium } from './chromium.mjs';
import { installMissing } from './installMissing.mjs';
import { bundle, run } from './run.mjs';

installMissing();
process.chdir(join(import.meta.dirname, '..'));

console.log('Building the sandbox …');
const [CHROMIUM] = await Promise.all([
  chromium(),
  bundle('web', 'dist/sandbox', { env: { EXPO_PUBLIC_SANDBOX: '1' } }),
]);
await run('tsx/dist/cli.mjs', ['e2e/picture.ts'], { env: { CHROMIUM } });
console.log('The README shows docs/pages.png, which is new.');
