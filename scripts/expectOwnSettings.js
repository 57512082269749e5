const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const { parseEnv } = require('node:util');

/** They are the same for customers. */
const alike = ['EXPO_PUBLIC_APP_NAME', 'EXPO_PUBLIC_LEGAL_NAME', 'EXPO_PUBLIC_APPLE_RELAY_DOMAIN'];

/**
 * Whatever the environment lacks the bundler takes from `.env`, which holds the sandbox's settings. Throws when a build
 * for customers would get one of those, or lacks one.
 */
module.exports = function expectOwnSettings() {
  if (process.env.EXPO_PUBLIC_SANDBOX === '1') return;
  const sandbox = parseEnv(readFileSync(join(__dirname, '../.env'), 'utf8'));
  const taken = Object.keys(sandbox).find(
    (name) => process.env[name] === sandbox[name] && !alike.includes(name),
  );
  if (taken) throw new Error(`The setting ${taken} is still the sandbox's`);
  // Without it Android gets no push message, and no purchase can be approved there.
  if (!process.env.GOOGLE_SERVICES_FILE) throw new Error('The setting GOOGLE_SERVICES_FILE is missing');
  require('tsx/cjs');
  require('../core/settings.ts').checkSettings();
};
