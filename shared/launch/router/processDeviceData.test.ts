import { waitFor } from '@testing-library/react-native';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { keyValueStore } from '../../../platform/keyValueStore';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { processDeviceData } from './processDeviceData';

const mark = () => keyValueStore.get('device-data-sent');

test('after the backend has accepted the phone’s device data, the app doesn’t send the data again', async () => {
  const asha = await signInAs('asha');
  mockNextResponse({ key: 'deviceId', status: 500 });
  await processDeviceData();
  await waitFor(() => expect(requests('deviceId')).toHaveLength(1));
  expect(await mark()).toBe('false');

  await processDeviceData();
  await waitFor(async () => expect(await mark()).toBe('true'));
  expect(requests('deviceId')[1].body).toMatchObject({
    customerNumber: asha.cardHolderToken,
    deviceName: expect.any(String),
  });

  await processDeviceData();
  expect(requests('deviceId')).toHaveLength(2);
});

test('the remote config can stop the app from sending device data', async () => {
  await signInAs('asha');
  jest.replaceProperty(remoteConfigValues, 'quorvelDeviceIdConfig', { isEnabled: false });
  await processDeviceData();
  expect(await mark()).toBeNull();
  jest.restoreAllMocks();
});
