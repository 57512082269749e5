import type { permissions } from './permissions';

const mockAsk = jest.fn();
jest.mock('expo-camera', () => ({ Camera: { requestCameraPermissionsAsync: () => mockAsk() } }));

/** The phone's own, not the one that the tests simulate. */
function permissionsOnIos(): typeof permissions {
  let own: typeof permissions | undefined;
  jest.isolateModules(() => {
    require('./os').os.name = 'ios';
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
  expect(await permissionsOnIos().request('CAMERA')).toBe(expected);
});
