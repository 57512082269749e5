import type { SecureStoreOptions } from 'expo-secure-store';
import { type BiometricPrompt, BiometricsError, type BiometricsFailure } from './biometrics';
import { optionalNativeModule } from './optionalNativeModule';
import { os } from './os';

/** Opens to a finger or a face, but to none that the phone has learnt since it was made. Fails with a `BiometricsError`. */
export interface OwnerSeal {
  isPossible(): Promise<boolean>;
  /** Whether `make` asks for the finger, too. */
  asksWhenMade(): boolean;
  /** Only where there is none. */
  make(prompt: BiometricPrompt): Promise<void>;
  /** False: there is none that anybody could open. */
  open(prompt: BiometricPrompt): Promise<boolean>;
  remove(): Promise<void>;
  /** Takes its prompt away that is still up. */
  release(): void;
}

const KEY = 'seal';
const keychainService = 'quorvel.seal';

const load = () => import('expo-secure-store');

/**
 * What the package says of a prompt that has failed. An iPhone's "Authentication failed" may mean a face that it didn't
 * recognise, or faces that have changed: that is "broken", so that the next PIN makes a new seal.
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
    // An iPhone takes it away by itself.
    optionalNativeModule<{ cancelAuthentication?: () => Promise<void> }>('ExpoSecureStore')
      ?.cancelAuthentication?.()
      .catch(() => {});
  },
};
