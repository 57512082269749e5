const { getDefaultConfig } = require('expo/metro-config');
const expectOwnSettings = require('./scripts/expectOwnSettings');
const wholeScripts = require('./scripts/wholeScripts');

expectOwnSettings();

const config = getDefaultConfig(__dirname);

// Settings are written into the code, and the bundler keeps what it made: other settings must not get it.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

config.serializer.customSerializer = wholeScripts(config.serializer.customSerializer);

// On a developer's machine one address serves the app and the sandbox company.
if (process.env.EXPO_PUBLIC_SANDBOX === '1') {
  const sandbox = require('./scripts/liveSandbox');
  config.server.enhanceMiddleware = (bundler) => (request, response, next) =>
    sandbox(request, response, () => bundler(request, response, next));
}

module.exports = config;
