/**
 * Loads the settings module anew for each case and checks which backend URL it picks or which
 * error it reports. `release` switches the sandbox off and adds the URLs that are required only
 * without it; the other settings come from the environment in which the tests run. `start` writes
 * the variables to `process.env`, and `afterEach` takes them out again, so the cases don't affect
 * each other.
 */
const release = {
  EXPO_PUBLIC_SANDBOX: '',
  EXPO_PUBLIC_BASE_URL: 'https://api.example.com',
  EXPO_PUBLIC_IP_ECHO_URL: 'https://ip.example.com',
  EXPO_PUBLIC_VIDEO_THUMBNAIL_URL: 'https://pictures.videos.example',
  EXPO_PUBLIC_VIDEO_EMBED_URL: 'https://player.videos.example/embed',
  EXPO_PUBLIC_INCOME_CHECK_RETURN_URL: 'https://quorvel.example/income/end',
  EXPO_PUBLIC_PAYMENTS_URL: 'https://quorvel.example/payments',
  EXPO_PUBLIC_HOME_SERVICE_URL: 'https://quorvel.example/home',
  EXPO_PUBLIC_LIVENESS_URL: 'https://liveness.example',
  EXPO_PUBLIC_AGGREGATOR_ASSETS_URL: 'https://pictures.aggregator.example',
  EXPO_PUBLIC_SBM_ONBOARDING_URL: 'https://onboarding.sbm.example',
  EXPO_PUBLIC_ASSET_URL: 'https://assets.example',
};
/**
 * A copy, because `start` changes `process.env` itself.
 */
const before = { ...process.env };

function start(environment: Record<string, string>) {
  Object.assign(process.env, environment);
  let settings: typeof import('./settings') | undefined;
  // The module reads the variables and collects its faults once, while it loads. Without a
  // separate module registry, later cases would get the settings of the first one.
  jest.isolateModules(() => {
    settings = require('./settings');
  });
  // Loading only collects the faults. This call throws the first of them.
  settings?.checkSettings();
  return settings?.settings;
}

afterEach(() => {
  // `Object.assign` restores changed values but can't remove names that a test has added.
  for (const name of Object.keys(process.env)) if (!(name in before)) delete process.env[name];
  Object.assign(process.env, before);
});

test('with the default settings, the app uses the simulated backend', () => {
  expect(start({})).toMatchObject({ baseUrl: 'http://localhost:8081' });
});

test('a release build uses the backend URL from the environment variables', () => {
  expect(start(release)).toMatchObject({
    baseUrl: 'https://api.example.com',
    ipEchoUrl: 'https://ip.example.com',
  });
});

// Each case spoils one setting of `release`, because only the first fault is reported. `toThrow`
// looks for the text anywhere in the message, so a part of it is enough.
test.each([
  ['no backend URL', { EXPO_PUBLIC_BASE_URL: '' }, 'The setting EXPO_PUBLIC_BASE_URL is missing'],
  [
    'a backend URL without https',
    { EXPO_PUBLIC_BASE_URL: 'http://api.example.com' },
    'EXPO_PUBLIC_BASE_URL must be an https address',
  ],
  [
    'a backend URL with a path',
    { EXPO_PUBLIC_BASE_URL: 'https://api.example.com/' },
    'EXPO_PUBLIC_BASE_URL must be',
  ],
  [
    'an invalid email address',
    { EXPO_PUBLIC_SUPPORT_EMAIL: 'support' },
    'EXPO_PUBLIC_SUPPORT_EMAIL must be an e-mail address',
  ],
  [
    'URLs instead of host names',
    { EXPO_PUBLIC_TRUSTED_LINK_HOSTS: 'https://a.example' },
    'EXPO_PUBLIC_TRUSTED_LINK_HOSTS must be',
  ],
  [
    'a space between the domains of Apple’s relay addresses',
    { EXPO_PUBLIC_APPLE_RELAY_DOMAIN: 'a.example, b.example' },
    'EXPO_PUBLIC_APPLE_RELAY_DOMAIN must be host names with commas between',
  ],
  ['the sandbox with a real backend', { EXPO_PUBLIC_SANDBOX: '1' }, 'EXPO_PUBLIC_SANDBOX must not be 1'],
])('with invalid settings, the app doesn’t start and shows a one-line error: %s', (_, wrong, message) => {
  expect(() => start({ ...release, ...wrong })).toThrow(message);
});
