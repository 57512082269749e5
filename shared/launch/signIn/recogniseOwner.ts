import { SecuredStore } from '../../../core/storage/SecuredStore';
import { type BiometricPrompt, BiometricsError, biometrics } from '../../../platform/biometrics';
import { ownerSeal } from '../../../platform/ownerSeal';
import { toast } from '../../../platform/toast';

/**
 * Whether this phone has made a seal: "made", or "impossible" where it failed. Only with "made" a seal that doesn't open
 * means other fingers. It outlives the app as the seal does.
 */
const NOTE = 'ownerSeal';

/** The next right PIN lets the fingers count that the phone knows by then. */
let isSealDue = false;

/** No finger proves anything before the next PIN. */
const needsPin = (error: unknown): boolean =>
  error instanceof BiometricsError && (error.kind === 'changed' || error.kind === 'broken');

const removeSeal = () => Promise.all([SecuredStore.remove(NOTE), ownerSeal.remove()]);

/** Lets the fingers and faces count that the phone knows now. False where it can't; rejects where its owner cancels. */
async function seal(prompt: BiometricPrompt): Promise<boolean> {
  try {
    const isPossible = await ownerSeal.isPossible();
    // After too many wrong faces an iPhone can't make a new seal. Without the old seal, a face that was added since would
    // be trusted at the next login.
    if (!isPossible && (await biometrics.sensor().catch(() => null))) return false;
    await removeSeal();
    if (!isPossible) return false;
    await ownerSeal.make(prompt);
  } catch (error) {
    if (error instanceof BiometricsError && !needsPin(error)) throw error;
    // Or each sign-in would ask for the finger twice.
    await SecuredStore.set(NOTE, 'impossible').catch(() => {});
    return false;
  }
  await SecuredStore.set(NOTE, 'made').catch(() => {});
  return true;
}

async function tellChange(): Promise<BiometricsError> {
  const sensor = await biometrics.sensor().catch(() => null);
  const text =
    sensor === 'face' ? 'The faces saved on your phone have changed' : 'Your fingerprints have changed';
  toast.show(text, 'long');
  return new BiometricsError('changed', text);
}

/** Asks for the finger or the face. Where the phone has learnt another one, none proves anything: it rejects. */
export async function recogniseOwner(prompt: BiometricPrompt): Promise<boolean> {
  const note = await SecuredStore.get(NOTE);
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
  // Where the phone asks for the finger to make the seal, that is the question.
  if (ownerSeal.asksWhenMade()) return (await seal(prompt)) || biometrics.authenticate(prompt);
  const isRecognised = await biometrics.authenticate(prompt);
  if (isRecognised) seal(prompt).catch(() => {});
  return isRecognised;
}

/** Takes the question away that is still up. */
export function stopRecognising(): void {
  biometrics.release();
  ownerSeal.release();
}

const sealQuietly = () => seal({ description: 'Use biometrics for the next login' }).catch(() => {});

/**
 * Trusts the customer's fingerprints after a sign-up, in the background. Android would show a prompt to create the new
 * seal, so there the next login creates the seal with its own prompt.
 */
export function trustFingers(): void {
  isSealDue = false;
  if (ownerSeal.asksWhenMade()) removeSeal().catch(() => {});
  else sealQuietly();
}

/** After the right PIN, for a customer whose finger proved nothing before. */
export function trustChangedFingers(): void {
  if (!isSealDue) return;
  isSealDue = false;
  sealQuietly();
}
