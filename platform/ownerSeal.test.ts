/*
 * Runs the real `ownerSeal` against a simulated `expo-secure-store` and checks what `open` makes
 * of errors and stored values. The module is loaded once for all tests, so each test queues its
 * own answers in `getItemAsync` before it calls `open`.
 */
import type { OwnerSeal } from './ownerSeal';

const mockStore = { getItemAsync: jest.fn(), canUseBiometricAuthentication: () => true };
jest.mock('expo-secure-store', () => mockStore);

// Loads the real module, because tests use the simulated phone otherwise.
let seal: OwnerSeal | undefined;
jest.isolateModules(() => {
  seal = require('./ownerSeal').ownerSeal;
});

// The first matching pattern in `failures` decides. The lockout message also contains "Could not
// Authenticate", so it would become "other" if that pattern came first.
test.each([
  ['Could not Authenticate the user: User canceled the authentication. Cancel', 'other'],
  ['Could not Authenticate the user: Lockout. Too many attempts.', 'lockedOut'],
  ['Could not Authenticate the user: No biometrics are currently enrolled', 'notEnrolled'],
  ['Could not Authenticate the user: Hardware unavailable. Try later.', 'notAvailable'],
  ['User canceled the operation.', 'other'],
  ['Authentication failed. Provided passphrase/PIN is incorrect', 'broken'],
  ['Could not decrypt the value for key', 'broken'],
])(
  'if the biometric login fails with the error "%s", the app gets an error of the kind "%s"',
  async (message, kind) => {
    mockStore.getItemAsync.mockRejectedValueOnce(new Error(message));
    await expect(seal?.open({ description: 'Login' })).rejects.toMatchObject({ kind });
  },
);

test('after a new fingerprint was added to the phone, the customer can’t log in with biometrics', async () => {
  // `open` only compares the stored value with null: the first answer gives false, the second
  // true.
  mockStore.getItemAsync.mockResolvedValueOnce(null).mockResolvedValueOnce('seal');
  expect([await seal?.open({ description: 'Login' }), await seal?.open({ description: 'Login' })]).toEqual([
    false,
    true,
  ]);
});
