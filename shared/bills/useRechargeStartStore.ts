import { createSessionStore } from '../../core/stores/createSessionStore';
import { BBPS_CATEGORY_ENUMS } from './BBPS_CATEGORY_ENUMS';

interface RechargeStart {
  /** Bill category of the recharge, for example "MOBILE_PREPAID". */
  subCategory: string;
}

export const useRechargeStartStore = createSessionStore<RechargeStart>(() => ({
  subCategory: BBPS_CATEGORY_ENUMS.MOBILE_PREPAID,
}));
