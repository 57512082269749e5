import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { VKYC_CONFIG } from '../../shared/video-kyc/VKYC_CONFIG';

/** Whether the applicant's bank does that. */
export const isSwitchedOn = (
  bankSwitch: 'isRescheduleAvilable' | 'isPkycCardOnTimeOut' | 'isVkycOnBrowser',
): boolean => VKYC_CONFIG[bankSwitch][GLOBAL_DATA.bankCode ?? ''] === true;
