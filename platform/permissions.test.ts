import { AppState, type AppStateStatus, PermissionsAndroid } from 'react-native';
import type { permissions } from './permissions';

const mockAsk = jest.fn();
jest.mock('expo-camera', () => ({ Camera: { requestCameraPermissionsAsync: () => mockAsk() } }));
jest.mock('expo-location', () => ({
  // iOS has closed its dialog, so expo-location never responds.
  requestForegroundPermissionsAsync: () => new Promise(() => {}),
  getForegroundPermissionsAsync: async () => ({ granted: false, canAskAgain: true }),
}));

/** The phone's own, not the one that the tests simulate. */
function permissionsOn(name: 'android' | 'ios'): typeof permissions {
  let own: typeof permissions | undefined;
  jest.isolateModules(() => {
    require('./os').os.name = name;
    own = require('./permissions').permissions;
  });
  if (!own) throw new Error('Not loaded');
  return own;
}

test.each([
  [{ granted: true, canAskAgain: true }, 'granted'],
  [{ granted: false, canAskAgain: true }, 'denied'],
  [{ granted: false, canAskAgain: false }, 'blocked'],
])('an iPhone that answers %j for the camera has it %s', async (answer, expected) => {
  mockAsk.mockResolvedValueOnce(answer);
  expect(await permissionsOn('ios').request('CAMERA')).toBe(expected);
});

test('an iPhone that was locked during the request for the location responds after its return', async () => {
  const listeners: ((state: AppStateStatus) => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.push(listener);
    return { remove() {} };
  });
  const answer = permissionsOn('ios').request('LOCATION');
  await new Promise(setImmediate);
  for (const state of ['inactive', 'background', 'active'] as const)
    for (const listener of listeners) listener(state);
  expect(await answer).toBe('denied');
});

test.each([
  ['granted', 'granted', 'granted'],
  ['denied', 'granted', 'limited'],
  ['never_ask_again', 'granted', 'limited'],
  ['denied', 'denied', 'denied'],
] as const)('Android that gives the exact place: %s, the rough one: %s', async (exact, rough, expected) => {
  const statuses: Record<string, string> = {
    'android.permission.ACCESS_FINE_LOCATION': exact,
    'android.permission.ACCESS_COARSE_LOCATION': rough,
  };
  jest.spyOn(PermissionsAndroid, 'requestMultiple').mockResolvedValue(statuses as never);
  jest.spyOn(PermissionsAndroid, 'check').mockImplementation(async (name) => statuses[name] === 'granted');
  const own = permissionsOn('android');
  expect(await own.request('LOCATION')).toBe(expected);
  expect(await own.check('LOCATION')).toBe(expected);
});
