import type { OwnerSeal } from './ownerSeal';

const mockStore = { getItemAsync: jest.fn(), canUseBiometricAuthentication: () => true };
jest.mock('expo-secure-store', () => mockStore);

// The phone's own, not the one that the tests simulate.
let seal: OwnerSeal | undefined;
jest.isolateModules(() => {
  seal = require('./ownerSeal').ownerSeal;
});

test.each([
  ['Could not Authenticate the user: User canceled the authentication. Cancel', 'other'],
  ['Could not Authenticate the user: Lockout. Too many attempts.', 'lockedOut'],
  ['Could not Authenticate the user: No biometrics are currently enrolled', 'notEnrolled'],
  ['Could not Authenticate the user: Hardware unavailable. Try later.', 'notAvailable'],
  ['User canceled the operation.', 'other'],
  ['Authentication failed. Provided passphrase/PIN is incorrect', 'broken'],
  ['Could not decrypt the value for key', 'broken'],
])('"%s" is %s', async (message, kind) => {
  mockStore.getItemAsync.mockRejectedValueOnce(new Error(message));
  await expect(seal?.open({ description: 'Login' })).rejects.toMatchObject({ kind });
});

test('a key that died with a new finger opens nothing', async () => {
  mockStore.getItemAsync.mockResolvedValueOnce(null).mockResolvedValueOnce('seal');
  expect([await seal?.open({ description: 'Login' }), await seal?.open({ description: 'Login' })]).toEqual([
    false,
    true,
  ]);
});
