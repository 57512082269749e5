import { os } from '../../../platform/os';
import { shell } from '../../../platform/shell';

/** First Android API level on which apps can use biometrics. */
const MIN_API_LEVEL = 23;

export const hasBiometrics = () => os.name === 'ios' || shell.apiLevel() >= MIN_API_LEVEL;
