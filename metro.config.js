const { getDefaultConfig } = require('expo/metro-config');
const expectOwnSettings = require('./scripts/expectOwnSettings');
const wholeScripts = require('./scripts/wholeScripts');

expectOwnSettings();

const config = getDefaultConfig(__dirname);

// The bundler writes the settings into the code and caches the result. Builds with other settings must not use this
// cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

// Skips the native code of packages, and what Gradle builds from it. On Linux, Metro watches each folder separately, and
// kernels up to 5.10 allow only 8,192 watched folders.
const nativeCode =
  /node_modules[\\/].*[\\/]((android|ReactAndroid)[\\/](src|build|\.cxx)|prebuilds)([\\/]|$)/;
config.resolver.blockList.push(nativeCode);

config.serializer.customSerializer = wholeScripts(config.serializer.customSerializer);

// Runs the simulated backend on the development server, so that the app and the backend have the same address.
if (process.env.EXPO_PUBLIC_SANDBOX === '1') {
  const sandbox = require('./scripts/liveSandbox');
  config.server.enhanceMiddleware = (bundler) => (request, response, next) =>
    sandbox(request, response, () => bundler(request, response, next));
}

module.exports = config;
