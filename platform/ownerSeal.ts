import type { SecureStoreOptions } from 'expo-secure-store';
import { type BiometricPrompt, BiometricsError, type BiometricsFailure } from './biometrics';
import { optionalNativeModule } from './optionalNativeModule';
import { os } from './os';

/**
 * Key in the phone's keychain that is protected by the owner's fingerprint or face. Fingerprints and faces that were
 * added to the phone after the key was created don't unlock it. Methods reject with a `BiometricsError`.
 */
export interface OwnerSeal {
  isPossible(): Promise<boolean>;
  /** Returns true if the biometric prompt opens when `make` creates the key. */
  asksWhenMade(): boolean;
  /** Creates the key in the keychain. If there already is a key, call `remove` first. */
  make(prompt: BiometricPrompt): Promise<void>;
  /**
   * Shows the biometric prompt. Returns true if the fingerprint or face opens the key, and false if the key is missing
   * or no longer valid.
   */
  open(prompt: BiometricPrompt): Promise<boolean>;
  remove(): Promise<void>;
  release(): void;
}

const KEY = 'seal';
const keychainService = 'quorvel.seal';

const load = () => import('expo-secure-store');

/**
 * Reasons for a failed biometric check, by the error message of expo-secure-store. For all other messages, the reason
 * is "broken", and the next login with the PIN creates a new key. This includes "Authentication failed" on iPhones,
 * because it can mean that the biometrics have changed.
 */
const failures: readonly [RegExp, BiometricsFailure][] = [
  [/Lockout/, 'lockedOut'],
  [/No biometrics/, 'notEnrolled'],
  [/[Hh]ardware/, 'notAvailable'],
  [/Could not Authenticate|canceled/, 'other'],
];

async function withPrompt<Answer>(
  { title, description }: BiometricPrompt,
  ask: (options: SecureStoreOptions) => Promise<Answer>,
): Promise<Answer> {
  try {
    return await ask({
      keychainService,
      keychainAccessible: (await load()).WHEN_UNLOCKED_THIS_DEVICE_ONLY,
      requireAuthentication: true,
      authenticationPrompt: title ?? description,
    });
  } catch (error) {
    const [, kind = 'broken'] = failures.find(([words]) => words.test(String(error))) ?? [];
    throw new BiometricsError(kind, 'Not confirmed');
  }
}

export const ownerSeal: OwnerSeal = {
  isPossible: async () => (await load()).canUseBiometricAuthentication(),
  asksWhenMade: () => os.name === 'android',
  make: (prompt) => withPrompt(prompt, async (options) => (await load()).setItemAsync(KEY, KEY, options)),
  open: (prompt) =>
    withPrompt(prompt, async (options) => (await (await load()).getItemAsync(KEY, options)) !== null),
  remove: async () => (await load()).deleteItemAsync(KEY, { keychainService }),
  release() {
    // Closes the biometric prompt on Android. iOS closes the prompt by itself.
    optionalNativeModule<{ cancelAuthentication?: () => Promise<void> }>('ExpoSecureStore')
      ?.cancelAuthentication?.()
      .catch(() => {});
  },
};
