/*
 * Puts raw values into the simulated phone's remote config, fetches them and compares the shared
 * `remoteConfigValues` object with the expected types.
 */
import { phone } from '../../sandbox/testing';
import { getRemoteConfigValues, remoteConfigValues } from './remoteConfigValues';
import { remoteDefaults } from './remoteDefaults';

// Overwrites the fields in place, because importers hold a reference to this object.
afterEach(() => Object.assign(remoteConfigValues, remoteDefaults()));

test('remote config values are converted to the types of the app’s default settings', async () => {
  // Strings are parsed as JSON where the default isn't a string: `'9000'` becomes 9000 because the
  // default is 5000.
  phone.remoteConfig = {
    cibilNotFoundStatus: '["ABCD"]',
    vynTripsFaqAdded: false,
    trackEventsOnPostHog: 'true',
    repaymentConfig: '{"autopayMethods":["UPI"]}',
    qvApplicationFetchTime: '9000',
  };
  await getRemoteConfigValues();
  expect(remoteConfigValues).toMatchObject({
    cibilNotFoundStatus: ['ABCD'],
    vynTripFaqAdded: false,
    trackEventsOnPostHog: true,
    repaymentConfig: { autopayMethods: ['UPI'] },
    qvApplicationFetchTime: 9000,
  });
});

test('a remote config value of the wrong type is ignored, and the other remote values are applied', async () => {
  // Covers broken JSON, an object instead of an array, and text that isn't a boolean. `addonLimit`
  // isn't read at all, as it's a field of `myfamily` and not a setting of its own.
  phone.remoteConfig = {
    migration: '{"showLater":',
    cibilNotFoundStatus: '{"a":1}',
    isDirectFlowOpen: 'perhaps',
    addonLimit: 3,
    trackCardPlastic: false,
  };
  await getRemoteConfigValues();
  const { migration, cibilNotFoundStatus, isDirectFlowOpen } = remoteDefaults();
  expect(remoteConfigValues).toMatchObject({
    migration,
    cibilNotFoundStatus,
    isDirectFlowOpen,
    trackCardPlastic: false,
  });
});
