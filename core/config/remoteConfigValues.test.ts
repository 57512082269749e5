import { phone } from '../../sandbox/testing';
import { getRemoteConfigValues, remoteConfigValues } from './remoteConfigValues';
import { remoteDefaults } from './remoteDefaults';

afterEach(() => Object.assign(remoteConfigValues, remoteDefaults()));

test('takes each value in the form that its readers use', async () => {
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

test('a value of the wrong form leaves the app its own, and the others come through', async () => {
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
