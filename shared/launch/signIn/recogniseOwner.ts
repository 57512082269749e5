import { SecuredStore } from '../../../core/storage/SecuredStore';
import { type BiometricPrompt, BiometricsError, biometrics } from '../../../platform/biometrics';
import { ownerSeal } from '../../../platform/ownerSeal';
import { toast } from '../../../platform/toast';

/**
 * Storage key for the state of the seal. The seal is a key that only opens with the fingerprints and faces that existed
 * when it was created, so it detects new ones. "made": the phone has a seal. "impossible": the phone can't create one.
 */
const SEAL_STATE_KEY = 'ownerSeal';

/**
 * True if the app must create a new seal after the next correct PIN, because the fingerprints or faces have changed.
 */
let isSealDue = false;

/** Returns true if biometrics can't be trusted until the customer has entered the PIN. */
const needsPin = (error: unknown): boolean =>
  error instanceof BiometricsError && (error.kind === 'changed' || error.kind === 'broken');

const removeSeal = () => Promise.all([SecuredStore.remove(SEAL_STATE_KEY), ownerSeal.remove()]);

/**
 * Creates a seal for the current fingerprints and faces. Returns false if this isn't possible, and rejects if the
 * customer cancels.
 */
async function seal(prompt: BiometricPrompt): Promise<boolean> {
  try {
    const isPossible = await ownerSeal.isPossible();
    // After too many wrong faces, an iPhone can't create a new seal. The old seal stays, because without it a face that
    // was added later would be trusted.
    if (!isPossible && (await biometrics.sensor().catch(() => null))) return false;
    await removeSeal();
    if (!isPossible) return false;
    await ownerSeal.make(prompt);
  } catch (error) {
    if (error instanceof BiometricsError && !needsPin(error)) throw error;
    // Without this value, each login would try to create the seal again and show two prompts.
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
      ? 'Face unlock on your phone has changed'
      : 'The fingerprints saved on your phone have changed';
  toast.show(text, 'long');
  return new BiometricsError('changed', text);
}

/**
 * Shows the biometric prompt and returns true if the customer is recognised. Rejects if a fingerprint or face was added
 * to the phone since the last seal.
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
  // Creating the seal shows a prompt on Android, so the customer doesn't need a second one.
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
  seal({ description: 'Use your fingerprint or face for the next login' }).catch(() => {});

/**
 * Trusts the customer's current fingerprints after a sign-up. On Android, creating the seal shows a prompt, so the seal
 * is only created at the next login, which shows a prompt anyway.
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
