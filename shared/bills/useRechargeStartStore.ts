import { createSessionStore } from '../../core/stores/createSessionStore';
import { BBPS_CATEGORY_ENUMS } from './BBPS_CATEGORY_ENUMS';

interface RechargeStart {
  /** What kind of recharge the backend is asked for. */
  subCategory: string;
}

export const useRechargeStartStore = createSessionStore<RechargeStart>(() => ({
  subCategory: BBPS_CATEGORY_ENUMS.MOBILE_PREPAID,
}));
