/*
 * Runs the settings check in a separate Node process, in a temporary copy of the project, and
 * compares the error that it prints. A new process gives a case its own environment and command
 * line, which the check reads. The tests share the copy, and the last one adds files to it step by
 * step.
 */
import { spawnSync } from 'node:child_process';
import { cpSync, mkdirSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

const own: Record<string, string> = require('./releaseSettings');

/** A copy of the project, to which the tests add an Android project. */
const project = mkdtempSync(join(tmpdir(), 'quorvel-'));

beforeAll(() => {
  for (const part of ['.env', 'core', 'platform', 'scripts'])
    cpSync(part, join(project, part), { recursive: true });
  // The child process resolves packages from the copy's folder, so it needs `node_modules` there.
  symlinkSync(resolve('node_modules'), join(project, 'node_modules'), 'junction');
});
afterAll(() => rmSync(project, { recursive: true }));

/**
 * Loads `.env` first, as a build does. It fills in only variables that aren't set, so a setting
 * left out by a test takes the sandbox's value if `.env` has one.
 */
const build = `
  require('@expo/env').load('.', { silent: true });
  require('./scripts/expectOwnSettings')();`;

/**
 * Checks `settings` like a build that was started with `command`. Returns the error message, or undefined if the
 * settings are valid.
 */
function refusal(settings: Record<string, string | undefined>, command = 'export'): string | undefined {
  // The words of `command` end up in `process.argv`, where the check looks for them. The
  // environment isn't inherited except for PATH, so variables of the developer's shell can't
  // change a result. `settings` comes last and can replace NODE_ENV.
  const { stderr } = spawnSync(process.execPath, ['-e', build, ...command.split(' ')], {
    cwd: project,
    env: { PATH: process.env.PATH, NODE_ENV: 'production', ...settings },
    encoding: 'utf8',
  });
  // Node prints an uncaught error to stderr with its stack. Only the line with the message is
  // returned.
  return stderr.match(/^Error: (.*)/m)?.[1];
}

test.each([
  ['SIM cards would be verified by the sandbox', 'PSP_SMS_NUMBER', "is still the sandbox's"],
  ['the links of the sandbox would be trusted', 'TRUSTED_LINK_HOSTS', "is still the sandbox's"],
  ['the backend URL is missing', 'BASE_URL', 'is missing'],
  ['Android phones would get no push messages', 'GOOGLE_SERVICES_FILE', 'is missing'],
])(
  'a release build fails if a setting is missing or still has the sandbox’s value: %s',
  (_, setting, fault) => {
    const name = setting === 'GOOGLE_SERVICES_FILE' ? setting : `EXPO_PUBLIC_${setting}`;
    expect(refusal({ ...own, [name]: undefined })).toBe(`The setting ${name} ${fault}`);
  },
);

test('a release build passes the settings check if every setting has a production value', () => {
  expect(refusal(own)).toBeUndefined();
  // Without own settings, `.env` turns the sandbox on, which is allowed because `export` isn't a
  // native release.
  expect(refusal({})).toBeUndefined();
});

test.each([
  'export:embed --platform android --dev false',
  'export:embed --platform ios --dev false',
  'run:android --variant release',
  'run:ios --configuration Release',
])('only a development build for phones can have the sandbox’s settings: %s', (command) => {
  expect(refusal({}, command)).toMatch("A release can't use the sandbox's settings");
  expect(refusal({ NODE_ENV: 'development' }, command)).toBeUndefined();
});

test('a release for Android fails if its native project has no google-services.json, or an old one', () => {
  const gradle = 'export:embed --platform android --dev false';
  const outdated = expect.stringContaining('Run "npx expo prebuild --clean" first');
  const file = join(project, own.GOOGLE_SERVICES_FILE);
  const copy = join(project, 'android/app/google-services.json');
  // The named file must exist first, because the check gives the same error if that one is
  // missing.
  writeFileSync(file, '{"project_info":{}}');
  expect(refusal(own, gradle)).toEqual(outdated);
  expect(refusal(own, 'run:android --variant release')).toEqual(outdated);
  expect(refusal(own, 'export:embed --platform ios')).toBeUndefined();

  mkdirSync(join(project, 'android/app'), { recursive: true });
  cpSync(file, copy);
  expect(refusal(own, gradle)).toBeUndefined();
  // An absolute path works as well as one relative to the project.
  expect(refusal({ ...own, GOOGLE_SERVICES_FILE: file }, gradle)).toBeUndefined();

  // Both files exist now, but the check compares their contents.
  writeFileSync(copy, '{"project_info":{"project_id":"old"}}');
  expect(refusal(own, gradle)).toEqual(outdated);
});
