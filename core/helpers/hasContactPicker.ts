import { GLOBAL_DATA } from '../session/GLOBAL_DATA';

/** First Android version whose contact picker returns no phone number. */
const NO_PICKER_FROM = 15;

export const hasContactPicker = (): boolean =>
  // Compares only the major version, because some versions have three parts, such as "8.1.0".
  Number.parseInt(GLOBAL_DATA.apiLevel ?? '0', 10) < NO_PICKER_FROM;
