import './checkNode.mjs';
import { readdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from './chromium.mjs';
import { expectNativeProjects } from './expectNativeProjects.mjs';
import { expectNoSandboxIn } from './expectNoSandboxIn.mjs';
import { expectSmallStart } from './expectSmallStart.mjs';
import { installMissing } from './installMissing.mjs';
import releaseSettings from './releaseSettings.js';
import { bundle, run } from './run.mjs';

// npm test                      runs all steps
// npm test -- types unit        runs one or more steps, and the steps that they need
// npm test -- unit charges      runs only the unit tests with "charges" in their path
// npm test -- journeys support  runs only the end-to-end tests with "support" in their path

installMissing();
process.chdir(join(import.meta.dirname, '..'));

const tests = { passed: 0, failed: 0 };

/** Adds the test results of a run to the total, even if some tests have failed. */
async function counted(running, count) {
  const log = await running.catch((error) => error);
  const { passed, failed } = count(log instanceof Error ? log.message : log);
  tests.passed += passed;
  tests.failed += failed;
  if (log instanceof Error) throw log;
  return `${passed} passed`;
}

const numberAfter = (words, log) => Number(log.match(words)?.[1] ?? 0);

const steps = {
  types: () => run('typescript/bin/tsc', ['--noEmit']).then(() => ''),

  lint: () =>
    run('@biomejs/biome/bin/biome', ['check', '--error-on-warnings', '--max-diagnostics=200']).then(() => ''),

  unit: () => {
    // Jest searches absolute paths. Skips the project's folder, because "home" would match all tests in "/home/asha/app".
    const patterns = words.map((word) => `^.{${process.cwd().length}}.*${word}`);
    return counted(run('jest/bin/jest.js', ['--silent', ...patterns]), (log) => ({
      passed: numberAfter(/^Tests:.* (\d+) passed/m, log),
      failed: numberAfter(/^Tests:.* (\d+) failed/m, log),
    }));
  },

  /**
   * Builds the release for web, Android and iOS. Checks that the release contains no sandbox code and that the web
   * app's start is small. The native projects are only generated, not built, because that needs Xcode and the Android
   * SDK.
   */
  release: async () => {
    rmSync('dist/release', { recursive: true, force: true });
    const build = (platform) =>
      bundle(platform, `dist/release/${platform}`, { env: releaseSettings, isPatient: true });
    await expectNativeProjects('dist/native');
    await Promise.all([...['web', 'android', 'ios'].map(build), done('sandbox')]);
    expectNoSandboxIn('dist/release', 'dist/sandbox');
    expectSmallStart('dist/release/web');
    return 'web, Android, iOS';
  },

  sandbox: () => bundle('web', 'dist/sandbox', { env: { EXPO_PUBLIC_SANDBOX: '1' } }).then(() => ''),

  journeys: async () => {
    const files = readdirSync('e2e')
      .filter((name) => name.endsWith('.test.ts'))
      .map((name) => `e2e/${name}`)
      .filter((path) => words.length === 0 || words.some((word) => path.includes(word)));
    // Without the names of files, Node would run all tests that it finds.
    if (files.length === 0) throw new Error(`No end-to-end test has "${words.join('" or "')}" in its path.`);
    const CHROMIUM = await browser;
    await done('sandbox');
    rmSync('dist/failures', { recursive: true, force: true });
    const walked = run('tsx/dist/cli.mjs', ['--test', '--test-reporter=spec', ...files], {
      env: { CHROMIUM },
    }).catch((error) => {
      throw new Error(`${error.message}\nPictures of the pages where journeys failed: dist/failures`);
    });
    // Counts the lines of the tests, because a test run that was killed prints no summary.
    return counted(walked, (log) => {
      const [lines] = log.split('✖ failing tests:');
      return { passed: lines.match(/^✔ /gm)?.length ?? 0, failed: lines.match(/^✖ /gm)?.length ?? 0 };
    });
  },
};

const running = {};
const failures = [];

/** Runs a step. If several other steps need this step, it runs only once. */
function done(name) {
  running[name] ??= (async () => {
    const start = Date.now();
    const end = (mark, text) =>
      console.log(
        `${mark} ${name.padEnd(9)} ${((Date.now() - start) / 1000).toFixed(1).padStart(6)} s  ${text}`,
      );
    try {
      end('✓', await steps[name]());
    } catch (error) {
      end('✗', '');
      // If a step fails because another step has failed, the error is reported only once.
      if (!failures.some((failure) => failure.error === error)) failures.push({ name, error });
      throw error;
    }
  })();
  return running[name];
}

const asked = process.argv.slice(2);
/** Parts of the paths of the tests to run, such as "charges". */
const words = asked.filter((name) => !Object.hasOwn(steps, name));
if (words.length > 0 && !asked.includes('unit') && !asked.includes('journeys')) {
  console.error(`There is no step "${words[0]}", only: ${Object.keys(steps).join(', ')}`);
  process.exit(1);
}

const isAsked = (name) => asked.length === 0 || asked.includes(name);
// Looks for Chromium first, although the end-to-end tests run last. If Chromium is missing, the error appears at the
// beginning, and all other steps still run.
const browser = isAsked('journeys') ? chromium() : undefined;
browser?.catch(({ message }) => console.error(message));

const all = (...names) => Promise.allSettled(names.filter(isAsked).map(done));
// Unit tests and end-to-end tests run alone. Other steps would slow them down, and they would exceed their time limits.
await all('types', 'lint', 'release', 'sandbox');
await all('unit');
await all('journeys');

for (const { name, error } of failures) console.log(`\n──── ${name} ────\n${error.message.trim()}`);
if (failures.length > 0) console.log(`\nFailed: ${failures.map(({ name }) => name).join(', ')}`);
console.log(`\n${tests.passed} passed, ${tests.failed} failed`);
process.exit(failures.length > 0 ? 1 : 0);
