import { os } from './os';
import { PlatformError } from './PlatformError';

export type BiometricsFailure =
  | 'lockedOut'
  | 'notEnrolled'
  | 'notAvailable'
  | 'notSupported'
  /** The phone has learnt or forgotten a finger or a face. */
  | 'changed'
  /** Of a seal that can't be used, whosever finger it is. */
  | 'broken'
  | 'other';
export class BiometricsError extends PlatformError<BiometricsFailure> {}

export type BiometricSensor = 'fingerprint' | 'face' | 'iris';

export interface BiometricPrompt {
  description: string;
  title?: string;
  cancelButton?: string;
  /** Hears of each attempt that the sensor didn't recognise while the prompt goes on, where the system tells. */
  onAttempt?: (error: Error) => void;
}

export interface Biometrics {
  /** What the phone can recognise its owner by; fails with a `BiometricsError` when nothing can be used. */
  sensor(): Promise<BiometricSensor>;
  /** True: it is the owner. False: not recognised. A cancel, a lock-out and the like reject. */
  authenticate(prompt: BiometricPrompt): Promise<boolean>;
  /** Takes a prompt away that is still up. */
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
    // `authenticate` accepts only strong biometrics, and many face unlocks of Android phones are weak.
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
      // The phone's own passcode proves less than the customer agreed to.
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
