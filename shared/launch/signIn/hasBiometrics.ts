import { os } from '../../../platform/os';
import { shell } from '../../../platform/shell';

/** First Android API level with biometrics for apps. */
const MIN_API_LEVEL = 23;

export const hasBiometrics = () => os.name === 'ios' || shell.apiLevel() >= MIN_API_LEVEL;
