/*
 * Answers the app's biometric, owner seal and screen capture calls from fields of `phone`. A
 * biometric check tests the sensor first, then shows one prompt after another until an answer ends
 * it. The open prompt is shared through `answerPrompt`, so a sent event or `release` can settle it
 * as well as a button. The owner seal builds on the same check and compares a stored counter to
 * notice changed fingerprints.
 */
import { type Biometrics, BiometricsError } from '../../platform/biometrics';
import { keyValueStore } from '../../platform/keyValueStore';
import { os } from '../../platform/os';
import type { OwnerSeal } from '../../platform/ownerSeal';
import type { ScreenCapture } from '../../platform/screenCapture';
import { phone, whenReset } from './phone';
import { type BiometricAnswer, onPhone } from './phoneEvents';
import { ask } from './questions';

const answers = { Recognised: 'recognised', 'Not recognised': 'notRecognised', Cancel: 'cancelled' } as const;
const choices = ['Recognised', 'Not recognised', 'Cancel'] as const;

let answerPrompt: ((answer: BiometricAnswer) => void) | undefined;

onPhone('biometrics', (answer) => answerPrompt?.(answer));
// After a reset, a sent answer can't settle a prompt that was opened before it.
whenReset(() => {
  answerPrompt = undefined;
});

/**
 * Shows the biometric prompt and resolves with its result. The result is the button that the developer presses, or
 * comes from `phone.send('biometrics', …)`.
 */
const nextAnswer = (title: string, text?: string) =>
  new Promise<BiometricAnswer>((resolve) => {
    answerPrompt = resolve;
    // With null, no question is shown, and the prompt stays open until an event or `release`
    // settles it.
    if (phone.biometricAnswer === null) return;
    const usual = choices.find((choice) => answers[choice] === phone.biometricAnswer);
    // An answer without a button, such as `lockedOut`, can't be offered as a choice, so it settles
    // the prompt at once.
    if (!usual) return resolve(phone.biometricAnswer);
    ask({ title, text, choices }, usual).then((choice) => resolve(answers[choice]));
  });

export const simulatedBiometrics: Biometrics = {
  async sensor() {
    const { biometricSensor: sensor } = phone;
    if (sensor === 'notSupported' || sensor === 'notEnrolled') throw new BiometricsError(sensor);
    return sensor;
  },
  async authenticate({ title, description, onAttempt }) {
    await simulatedBiometrics.sensor();
    // Answers of `notRecognised` on attempts 1 to 4 are reported to `onAttempt` and lead to a new
    // prompt. The fifth one throws `lockedOut`.
    for (let attempt = 1; ; attempt++) {
      // Without a title, the description becomes the title and the text stays undefined, so it
      // isn't shown twice.
      const answer = await nextAnswer(title ?? description, title && description);
      if (answer === 'recognised') return true;
      if (answer === 'cancelled') throw new BiometricsError('other', 'The prompt was cancelled');
      if (answer === 'lockedOut' || attempt === 5)
        throw new BiometricsError('lockedOut', 'Too many attempts');
      onAttempt?.(new BiometricsError('other', 'Not recognised'));
    }
  },
  release: () => answerPrompt?.('cancelled'),
};

const SEAL = 'sandbox.ownerSeal';

export const simulatedOwnerSeal: OwnerSeal = {
  isPossible: () =>
    simulatedBiometrics.sensor().then(
      () => true,
      () => false,
    ),
  asksWhenMade: () => os.name === 'android',
  async make(prompt) {
    if (simulatedOwnerSeal.asksWhenMade()) await simulatedBiometrics.authenticate(prompt);
    await keyValueStore.set(SEAL, `${phone.fingerChanges}`);
  },
  async open(prompt) {
    // The seal holds the value of `fingerChanges` at the time it was made. If it was made at 0 and
    // the counter is now 1, this returns false without showing a prompt.
    if ((await keyValueStore.get(SEAL)) !== `${phone.fingerChanges}`) return false;
    return simulatedBiometrics.authenticate(prompt);
  },
  remove: () => keyValueStore.remove(SEAL),
  release: () => simulatedBiometrics.release(),
};

export const simulatedScreenCapture: ScreenCapture = {
  async forbid() {
    phone.screenCaptureForbidden = true;
  },
  async allow() {
    phone.screenCaptureForbidden = false;
  },
  async hideAmongOpenApps() {
    phone.hidesAmongOpenApps = true;
  },
  areScreenMirroringAppsInstalled: async () => ({
    hasApps: phone.mirroringApps.length > 0,
    installedApps: phone.mirroringApps,
  }),
  async launchAppSetting(packageName) {
    phone.openedLinks.push(`settings:${packageName}`);
  },
  startListening: async () => {},
  stopListening: async () => {},
  getListOfAllInstalledApps: async () => phone.installedApps,
  launchApp: async () => {},
};
