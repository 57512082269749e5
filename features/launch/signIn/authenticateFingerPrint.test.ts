/*
 * Checks how the outcome of the biometric prompt depends on the platform and the sensor, using a
 * simulated phone whose answers the tests set.
 */
import { os } from '../../../platform/os';
import { phone } from '../../../sandbox/testing';
import { authenticateFingerPrint } from './authenticateFingerPrint';

// On Android, a cancelled prompt allows another try but a locked sensor doesn't. On iOS, both
// failures listed here still allow one.
test.each([
  ['android', { biometricAnswer: 'recognised' }, 'recognised'],
  ['android', { biometricAnswer: 'cancelled' }, true],
  ['android', { biometricAnswer: 'lockedOut' }, false],
  ['android', { biometricSensor: 'notEnrolled' }, false],
  ['ios', { biometricAnswer: 'lockedOut' }, true],
  ['ios', { biometricSensor: 'notSupported' }, true],
] as const)(
  'on %s with the phone state %p, `authenticateFingerPrint` returns %s ("recognised", or true if biometrics can be tried again)',
  async (name, answers, expected) => {
    os.name = name;
    Object.assign(phone, answers);
    const outcome = await authenticateFingerPrint(() => {});
    expect(typeof outcome === 'string' ? outcome : outcome.fingerPrintEnabled).toBe(expected);
  },
);

test('if the fingerprint isn’t recognised in the first two attempts, the customer can still log in with the third attempt', async () => {
  // With no answer set in advance, the prompt stays open until the loop sends one.
  phone.biometricAnswer = null;
  const attempts: string[] = [];
  const outcome = authenticateFingerPrint((message) => attempts.push(message));
  for (const answer of ['notRecognised', 'notRecognised', 'recognised'] as const) {
    // Lets pending promise steps run first, so that the prompt is ready for the next answer.
    await new Promise(setImmediate);
    await phone.send('biometrics', answer);
  }
  expect(await outcome).toBe('recognised');
  // The successful third attempt adds no message.
  expect(attempts).toEqual(['Not recognised', 'Not recognised']);
});
