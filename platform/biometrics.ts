import { os } from './os';
import { PlatformError } from './PlatformError';

export type BiometricsFailure =
  | 'lockedOut'
  | 'notEnrolled'
  | 'notAvailable'
  | 'notSupported'
  /** A fingerprint or face was added to the phone, or removed from it. */
  | 'changed'
  /**
   * The phone can no longer use the key that a fingerprint or face unlocks (see `ownerSeal`). Trying another finger or
   * face doesn't help.
   */
  | 'broken'
  | 'other';
export class BiometricsError extends PlatformError<BiometricsFailure> {}

export type BiometricSensor = 'fingerprint' | 'face' | 'iris';

export interface BiometricPrompt {
  description: string;
  title?: string;
  cancelButton?: string;
  /** Called for each failed attempt while the prompt stays open. Not all systems report failed attempts. */
  onAttempt?: (error: Error) => void;
}

export interface Biometrics {
  /** Returns the phone's biometric sensor. Rejects with a `BiometricsError` if no sensor can be used. */
  sensor(): Promise<BiometricSensor>;
  /**
   * Returns true if the fingerprint or face was recognised, and false if it wasn't. Rejects if there is no result, for
   * example because the customer cancelled or is locked out.
   */
  authenticate(prompt: BiometricPrompt): Promise<boolean>;
  release(): void;
}

const load = () => import('expo-local-authentication');

const failures: Record<string, BiometricsFailure> = {
  lockout: 'lockedOut',
  not_enrolled: 'notEnrolled',
  passcode_not_set: 'notEnrolled',
  not_available: 'notAvailable',
};

export const biometrics: Biometrics = {
  async sensor() {
    const { AuthenticationType, SecurityLevel, ...device } = await load();
    if (!(await device.hasHardwareAsync())) throw new BiometricsError('notSupported');
    if (!(await device.isEnrolledAsync())) throw new BiometricsError('notEnrolled');
    // Rejects weak biometrics, such as the face unlock of many Android phones, because `authenticate` doesn't accept
    // them.
    if (os.name === 'android' && (await device.getEnrolledLevelAsync()) < SecurityLevel.BIOMETRIC_STRONG)
      throw new BiometricsError('notEnrolled');
    const types = await device.supportedAuthenticationTypesAsync();
    if (types.includes(AuthenticationType.FINGERPRINT)) return 'fingerprint';
    if (types.includes(AuthenticationType.FACIAL_RECOGNITION)) return 'face';
    if (types.includes(AuthenticationType.IRIS)) return 'iris';
    throw new BiometricsError('notAvailable');
  },
  async authenticate({ description, title, cancelButton }) {
    const { authenticateAsync } = await load();
    const answer = await authenticateAsync({
      promptMessage: title ?? description,
      promptSubtitle: title ? description : undefined,
      cancelLabel: cancelButton,
      // The phone's passcode isn't accepted as a fallback, because it is easier to steal than a fingerprint or face.
      disableDeviceFallback: true,
      biometricsSecurityLevel: 'strong',
    });
    if (answer.success) return true;
    if (answer.error === 'authentication_failed') return false;
    throw new BiometricsError(failures[answer.error] ?? 'other', answer.error);
  },
  release: () =>
    void load()
      .then(({ cancelAuthenticate }) => cancelAuthenticate())
      .catch(() => {}),
};
