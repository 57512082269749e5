import { os } from '../../../platform/os';
import { shell } from '../../../platform/shell';

/** Android offers biometrics to apps from this API level on. */
const FIRST_LEVEL = 23;

export const hasBiometrics = () => os.name === 'ios' || shell.apiLevel() >= FIRST_LEVEL;
