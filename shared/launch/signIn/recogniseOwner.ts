import { SecuredStore } from '../../../core/storage/SecuredStore';
import { type BiometricPrompt, BiometricsError, biometrics } from '../../../platform/biometrics';
import { ownerSeal } from '../../../platform/ownerSeal';
import { toast } from '../../../platform/toast';

/**
 * Storage key for the state of the seal. The seal (`ownerSeal`) is a key that can only be opened with the fingerprints
 * and faces that were on the phone when the key was created. The app uses the seal to notice if somebody adds a
 * fingerprint or face later.
 *
 * "made": the phone has a seal. "impossible": the phone can't create a seal.
 */
const SEAL_STATE_KEY = 'ownerSeal';

/**
 * True if the fingerprints or faces on the phone have changed. The app trusts the new ones after the next correct PIN.
 */
let isSealDue = false;

/**
 * Returns true if the customer must log in with the PIN, because the fingerprints or faces on the phone have changed or
 * can no longer be checked.
 */
const needsPin = (error: unknown): boolean =>
  error instanceof BiometricsError && (error.kind === 'changed' || error.kind === 'broken');

const removeSeal = () => Promise.all([SecuredStore.remove(SEAL_STATE_KEY), ownerSeal.remove()]);

/**
 * Creates a seal, which is a key that only the phone's current fingerprints and faces can unlock. Returns false if no
 * seal can be created, and rejects if the customer cancels.
 */
async function seal(prompt: BiometricPrompt): Promise<boolean> {
  try {
    const isPossible = await ownerSeal.isPossible();
    // After too many failed attempts, an iPhone blocks biometrics, and the app can't create a new seal. Keeps the old
    // seal then, because without a seal, the next login would also accept faces that were added to the phone later.
    if (!isPossible && (await biometrics.sensor().catch(() => null))) return false;
    await removeSeal();
    if (!isPossible) return false;
    await ownerSeal.make(prompt);
  } catch (error) {
    if (error instanceof BiometricsError && !needsPin(error)) throw error;
    // Remembers that this phone can't create a seal, because each login would otherwise try again and show two prompts.
    await SecuredStore.set(SEAL_STATE_KEY, 'impossible').catch(() => {});
    return false;
  }
  await SecuredStore.set(SEAL_STATE_KEY, 'made').catch(() => {});
  return true;
}

async function tellChange(): Promise<BiometricsError> {
  const sensor = await biometrics.sensor().catch(() => null);
  const text =
    sensor === 'face'
      ? 'Face unlock on your phone has changed. Please use your app PIN.'
      : 'The fingerprints on your phone have changed. Please use your app PIN.';
  toast.show(text, 'long');
  return new BiometricsError('changed', text);
}

/**
 * Shows the biometric prompt and returns true if the customer is recognised. Rejects if a new fingerprint or
 * face was added to the phone. The customer must then log in with the PIN.
 */
export async function recogniseOwner(prompt: BiometricPrompt): Promise<boolean> {
  const note = await SecuredStore.get(SEAL_STATE_KEY);
  if (note === 'made') {
    try {
      if (await ownerSeal.open(prompt)) return true;
      throw await tellChange();
    } catch (error) {
      isSealDue ||= needsPin(error);
      throw error;
    }
  }
  if (note !== null) return biometrics.authenticate(prompt);
  // On Android, creating the key (seal) already shows a biometric prompt, which also recognises the customer.
  // `authenticate` only shows a second prompt if the key couldn't be created.
  if (ownerSeal.asksWhenMade()) return (await seal(prompt)) || biometrics.authenticate(prompt);
  const isRecognised = await biometrics.authenticate(prompt);
  if (isRecognised) seal(prompt).catch(() => {});
  return isRecognised;
}

export function stopRecognising(): void {
  biometrics.release();
  ownerSeal.release();
}

const sealQuietly = () =>
  seal({ description: 'Confirm your fingerprint or face to use it for your next login' }).catch(() => {});

/**
 * Trusts the phone's current fingerprints after a sign-up. On Android, this needs a biometric prompt, so the app waits
 * until the next login, which shows a prompt anyway.
 */
export function trustFingerprints(): void {
  isSealDue = false;
  if (ownerSeal.asksWhenMade()) removeSeal().catch(() => {});
  else sealQuietly();
}

/**
 * Trusts new fingerprints after the customer has entered the correct PIN. Does nothing if the fingerprints haven't
 * changed.
 */
export function trustChangedFingerprints(): void {
  if (!isSealDue) return;
  isSealDue = false;
  sealQuietly();
}
