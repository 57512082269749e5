/*
 * Checks how the real `permissions` module turns the different answers of iOS libraries and
 * Android into one permission status. `permissionsOn` loads a fresh module for the wanted system.
 * The camera's answer comes from `mockAsk`, and Android's answers come from a table of statuses
 * that `request` and `check` share.
 */
import { AppState, type AppStateStatus, PermissionsAndroid } from 'react-native';
import type { permissions } from './permissions';

const mockAsk = jest.fn();
jest.mock('expo-camera', () => ({ Camera: { requestCameraPermissionsAsync: () => mockAsk() } }));
jest.mock('expo-location', () => ({
  // Simulates an iPhone that was locked while the permission dialog was open: expo-location never responds.
  requestForegroundPermissionsAsync: () => new Promise(() => {}),
  getForegroundPermissionsAsync: async () => ({ granted: false, canAskAgain: true }),
}));

/** Returns the real module on the given system, because tests use the simulated phone otherwise. */
function permissionsOn(name: 'android' | 'ios'): typeof permissions {
  let own: typeof permissions | undefined;
  jest.isolateModules(() => {
    // Must happen inside `isolateModules`, so that `permissions` gets this same copy of `os`.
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
])(
  'if an iPhone returns %j for the camera permission, the app gets the permission status "%s"',
  async (answer, expected) => {
    mockAsk.mockResolvedValueOnce(answer);
    expect(await permissionsOn('ios').request('CAMERA')).toBe(expected);
  },
);

test('if the customer locks their iPhone instead of answering the request for the location permission, the permission counts as denied', async () => {
  const listeners: ((state: AppStateStatus) => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.push(listener);
    return { remove() {} };
  });
  const answer = permissionsOn('ios').request('LOCATION');
  // `request` awaits its imports before it listens for the app's state. Without this pause,
  // `listeners` would still be empty in the loop below.
  await new Promise(setImmediate);
  // `onForeground` skips "inactive" and calls back at "active", because "background" came before
  // it. Only then is the permission read, and `canAskAgain: true` makes the answer "denied"
  // instead of "blocked".
  for (const state of ['inactive', 'background', 'active'] as const)
    for (const listener of listeners) listener(state);
  expect(await answer).toBe('denied');
});

// In the third case, "never_ask_again" first becomes "blocked", but the granted approximate
// location then replaces it with "limited".
test.each([
  ['granted', 'granted', 'granted'],
  ['denied', 'granted', 'limited'],
  ['never_ask_again', 'granted', 'limited'],
  ['denied', 'denied', 'denied'],
] as const)(
  'if Android returns "%s" for the exact and "%s" for the approximate location, the location permission is "%s"',
  async (exact, rough, expected) => {
    const statuses: Record<string, string> = {
      'android.permission.ACCESS_FINE_LOCATION': exact,
      'android.permission.ACCESS_COARSE_LOCATION': rough,
    };
    jest.spyOn(PermissionsAndroid, 'requestMultiple').mockResolvedValue(statuses as never);
    jest.spyOn(PermissionsAndroid, 'check').mockImplementation(async (name) => statuses[name] === 'granted');
    const own = permissionsOn('android');
    expect(await own.request('LOCATION')).toBe(expected);
    // `check` learns only from Android whether a permission is granted, so it asks for the
    // approximate location after the exact one was refused.
    expect(await own.check('LOCATION')).toBe(expected);
  },
);
