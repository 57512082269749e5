import { GLOBAL_DATA } from '../session/GLOBAL_DATA';

/** From this release of Android on the system's contact list hands over no number. */
const NO_PICKER_FROM = 15;

/** Whether the phone's own contact list can be opened to choose a number. */
export const hasContactPicker = (): boolean =>
  // Some releases have three parts, such as "8.1.0".
  Number.parseInt(GLOBAL_DATA.apiLevel ?? '0', 10) < NO_PICKER_FROM;
