import { os } from '../../../platform/os';
import { shell } from '../../../platform/shell';

/** Android offers biometrics to apps from this API level on. */
const MIN_API_LEVEL = 23;

export const hasBiometrics = () => os.name === 'ios' || shell.apiLevel() >= MIN_API_LEVEL;
