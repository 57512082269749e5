import { checkTheTime, type Hours } from '../../../core/helpers/dates';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { VKYC_CONFIG } from '../../../shared/video-kyc/VKYC_CONFIG';

/** An applicant who finds no agent now learns when there is one. With `goToCall` everybody else is connected. */
export function checkforTime(navigation: AppNavigation, timeSlot: Hours, goToCall = false): void {
  const { isBetween, ...hours } = checkTheTime(timeSlot);
  const holidayCond = VKYC_CONFIG.data.isHoliday ?? VKYC_CONFIG.config.DAFAULT_HOLIDAY;
  if (holidayCond || !isBetween) navigation.navigate('OutsideWorkingHours', { timeSlot: hours, holidayCond });
  else if (goToCall) navigation.navigate('CallWaiting');
}
