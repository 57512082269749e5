/*
 * Checks when `recogniseOwner` accepts a customer, when it demands the PIN, and how many biometric
 * prompts appear on the way. The tests change the simulated phone, run a login through
 * `recognise`, and let background work finish with `settled` before they count prompts or log in
 * again. Counting also resets the counter, so each count covers only the steps since the previous
 * one.
 */
import { BiometricsError, biometrics } from '../../../platform/biometrics';
import { os } from '../../../platform/os';
import { ownerSeal } from '../../../platform/ownerSeal';
import { toast } from '../../../platform/toast';
import { simulatedBiometrics } from '../../../sandbox/phone/simulatedProtection';
import { phone } from '../../../sandbox/testing';
import { recogniseOwner, trustChangedFingerprints, trustFingerprints } from './recogniseOwner';

const prompt = { description: 'Log in with biometrics' };
/**
 * Turns a rejection into the error's kind, so that a test can compare it with `toBe` just like the
 * result true.
 */
const recognise = () =>
  recogniseOwner(prompt).catch((error) => (error instanceof BiometricsError ? error.kind : error));
/**
 * Sealing can continue after `recogniseOwner` or a trust function has returned, and nothing hands
 * out its promise. Waiting for `setImmediate` lets pending promise callbacks run first.
 */
const settled = () => new Promise(setImmediate);

let prompts: jest.SpyInstance[];
/** Returns the number of biometric prompts since the last call. */
function countPrompts(): number {
  const count = prompts.reduce((sum, { mock }) => sum + mock.calls.length, 0);
  for (const each of prompts) each.mockClear();
  return count;
}

beforeEach(() => {
  // The app detects new fingerprints with a seal, a key that only the old fingerprints can open. Creating the seal also
  // shows a prompt.
  prompts = [biometrics, simulatedBiometrics].map((each) => jest.spyOn(each, 'authenticate'));
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ['android', 1],
  ['ios', 0],
] as const)(
  'on %s, biometric login stops working if the phone’s fingerprints change, until the customer logs in with the app PIN',
  async (name, asksAgain) => {
    os.name = name;
    const told = jest.spyOn(toast, 'show');
    for (const _ of ['first', 'second', 'third']) {
      expect(await recognise()).toBe(true);
      await settled();
      // On Android, the first login shows its prompt while creating the seal. On iOS,
      // `authenticate` shows it and the seal follows silently. Later logins open the seal.
      expect(countPrompts()).toBe(1);
    }

    phone.fingerChanges++;
    // The second attempt fails too, because a failed opening leaves the old seal in place.
    for (const _ of ['today', 'tomorrow']) expect(await recognise()).toBe('changed');
    expect(told).toHaveBeenCalledWith(
      'The fingerprints on your phone have changed. Please use your app PIN.',
      'long',
    );
    expect(countPrompts()).toBe(0);

    // This only has an effect because the failed logins above have marked the seal as due.
    trustChangedFingerprints();
    await settled();
    expect(countPrompts()).toBe(asksAgain);
    expect(await recognise()).toBe(true);
  },
);

test('logging in with the app PIN makes the app trust newly added faces, unless Face ID is blocked', async () => {
  os.name = 'ios';
  expect(await recognise()).toBe(true);
  await settled();
  phone.fingerChanges++;
  expect(await recognise()).toBe('changed');
  // Biometrics count as blocked for one call, so `seal` returns before it removes the old seal,
  // and the changed faces are still refused.
  jest.spyOn(ownerSeal, 'isPossible').mockResolvedValueOnce(false);
  trustChangedFingerprints();
  await settled();
  expect(await recognise()).toBe('changed');
});

test.each(['android', 'ios'] as const)(
  'on %s, a sign-up shows no biometric prompt, and the next login shows one',
  async (name) => {
    os.name = name;
    await recognise();
    await settled();
    phone.fingerChanges++;
    // Called only to reset the counter before the sign-up.
    countPrompts();
    trustFingerprints();
    await settled();
    expect(countPrompts()).toBe(0);
    // On Android, the sign-up has removed the seal, so this login creates a new one. On iOS, the
    // sign-up has already made it.
    expect(await recognise()).toBe(true);
    expect(countPrompts()).toBe(1);
    phone.fingerChanges++;
    expect(await recognise()).toBe('changed');
  },
);

test('a customer who cancels the biometric prompt can log in with the PIN instead', async () => {
  phone.biometricAnswer = 'cancelled';
  // Cancelling doesn't store "impossible", so the next attempt can succeed.
  expect(await recognise()).toBe('other');
  phone.biometricAnswer = 'recognised';
  expect(await recognise()).toBe(true);
});

test('if the phone can’t create a key for fingerprint login, the app doesn’t try again at the next login', async () => {
  const make = jest.spyOn(ownerSeal, 'make').mockRejectedValue(new BiometricsError('broken'));
  expect(await recognise()).toBe(true);
  expect(await recognise()).toBe(true);
  // The first login stores "impossible" after the failed `make`, and the second skips it. Each
  // login shows one prompt through `authenticate`.
  expect([make.mock.calls.length, countPrompts()]).toEqual([1, 2]);
});
