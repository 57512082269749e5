import { checkTheTime, type Hours } from '../../../core/helpers/dates';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { VKYC_CONFIG } from '../../../shared/video-kyc/VKYC_CONFIG';

/** Opens `OutsideWorkingHours` if no agents are working now. Otherwise, starts the video call if `goToCall` is true. */
export function checkforTime(navigation: AppNavigation, timeSlot: Hours, goToCall = false): void {
  const { isBetween, ...hours } = checkTheTime(timeSlot);
  const holidayCond = VKYC_CONFIG.data.isHoliday ?? VKYC_CONFIG.config.DAFAULT_HOLIDAY;
  if (holidayCond || !isBetween) navigation.navigate('OutsideWorkingHours', { timeSlot: hours, holidayCond });
  else if (goToCall) navigation.navigate('CallWaiting');
}
