import { createStore } from '../../core/stores/createStore';
import { BBPS_CATEGORY_ENUMS } from './BBPS_CATEGORY_ENUMS';

interface RechargeStart {
  /** What kind of recharge the company is asked for. */
  subCategory: string;
}

export const useRechargeStartStore = createStore<RechargeStart>(() => ({
  subCategory: BBPS_CATEGORY_ENUMS.MOBILE_PREPAID,
}));
