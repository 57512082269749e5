import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { VKYC_CONFIG } from '../../shared/video-kyc/VKYC_CONFIG';

/** Returns true if the applicant's bank has the given feature of the video KYC. */
export const isSwitchedOn = (
  bankSwitch: 'isRescheduleAvilable' | 'isPkycCardOnTimeOut' | 'isVkycOnBrowser',
): boolean => VKYC_CONFIG[bankSwitch][GLOBAL_DATA.bankCode ?? ''] === true;
