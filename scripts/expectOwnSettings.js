const { existsSync, readFileSync } = require('node:fs');
const { join, resolve } = require('node:path');
const { parseEnv } = require('node:util');

const root = join(__dirname, '..');

/** Settings that may have the same value in a release as in the sandbox. */
const alike = ['EXPO_PUBLIC_APP_NAME', 'EXPO_PUBLIC_LEGAL_NAME', 'EXPO_PUBLIC_APPLE_RELAY_DOMAIN'];

/**
 * Throws if the Android project doesn't contain the file that `GOOGLE_SERVICES_FILE` names. `expo prebuild` copies the
 * file into the project, but the build itself doesn't.
 */
function expectGoogleServicesFile() {
  const [named, copied] = [process.env.GOOGLE_SERVICES_FILE, 'android/app/google-services.json']
    .map((path) => resolve(root, path))
    .map((path) => existsSync(path) && readFileSync(path, 'utf8'));
  if (!named || named !== copied)
    throw new Error(
      'android/app/google-services.json is not the file that GOOGLE_SERVICES_FILE names, so the app would get no push messages. Run "npx expo prebuild --clean" first',
    );
}

/**
 * Checks the settings of a release build. Throws if a setting is missing or has the sandbox's value. This can happen by
 * mistake, because the bundler takes missing settings from `.env`, which contains the sandbox's values.
 */
module.exports = function expectOwnSettings() {
  const command = process.argv.join(' ');
  // Gradle and Xcode run `export:embed`. The sandbox's web build is also a production build, but it runs `export`.
  const isNativeRelease =
    process.env.NODE_ENV === 'production' && /export:embed|run[: ](android|ios)/.test(command);
  if (process.env.EXPO_PUBLIC_SANDBOX === '1') {
    if (!isNativeRelease) return;
    throw new Error(
      "A release can't use the sandbox's settings. Set the environment variable EXPO_PUBLIC_SANDBOX to 0, and the other settings as README.md explains",
    );
  }
  const sandbox = parseEnv(readFileSync(join(root, '.env'), 'utf8'));
  const taken = Object.keys(sandbox).find(
    (name) => process.env[name] === sandbox[name] && !alike.includes(name),
  );
  if (taken) throw new Error(`The setting ${taken} is still the sandbox's`);
  // `GOOGLE_SERVICES_FILE` is the path of a file that Android needs for push messages. Without push messages, customers
  // couldn't approve purchases.
  if (!process.env.GOOGLE_SERVICES_FILE) throw new Error('The setting GOOGLE_SERVICES_FILE is missing');
  require('tsx/cjs');
  require('../core/settings.ts').checkSettings();
  if (isNativeRelease && /(run[: ]|--platform[ =])android/.test(command)) expectGoogleServicesFile();
};
