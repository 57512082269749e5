import { createStore } from '../../core/stores/createStore';

interface RechargeStart {
  /** The bill category that the start screen opens with. */
  subCategory: string | null;
}

export const useRechargeStartStore = createStore<RechargeStart>(() => ({ subCategory: null }));
