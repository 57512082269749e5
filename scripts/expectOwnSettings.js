const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const { parseEnv } = require('node:util');

/** Settings that may have the same value in a release as in the sandbox. */
const alike = ['EXPO_PUBLIC_APP_NAME', 'EXPO_PUBLIC_LEGAL_NAME', 'EXPO_PUBLIC_APPLE_RELAY_DOMAIN'];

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
      "A release can't use the sandbox's settings. Set the environment variable EXPO_PUBLIC_SANDBOX to an empty text, and the other settings as README.md explains",
    );
  }
  const sandbox = parseEnv(readFileSync(join(__dirname, '../.env'), 'utf8'));
  const taken = Object.keys(sandbox).find(
    (name) => process.env[name] === sandbox[name] && !alike.includes(name),
  );
  if (taken) throw new Error(`The setting ${taken} is still the sandbox's`);
  // `GOOGLE_SERVICES_FILE` is the path of a file that Android needs for push messages. Without push messages, customers
  // couldn't approve purchases.
  if (!process.env.GOOGLE_SERVICES_FILE) throw new Error('The setting GOOGLE_SERVICES_FILE is missing');
  require('tsx/cjs');
  require('../core/settings.ts').checkSettings();
};
