import { createRecord } from './createRecord';

type Details = Record<string, unknown>;

/** The merchant offer and the budget step that the next screen opens with, and what campaigns there are. */
interface CampaignData {
  festCamp: Details | null;
  stamps: unknown;
  exclusiveCamp: Details[] | null;
  exclusiveStamps: unknown;
  disputes: unknown;
  selectedMerchantOffer: Details | null;
  selectedMerchantIndex: number | null;
  selectedMerchantId: string | number | null;
  /** Offer channels joined by commas: "VISA,QUORVEL_OFFERS". */
  offerType: string;
  overdue: boolean | null;
  isFirstBudget: boolean | null;
  isFirstCategoryBudget: boolean | null;
}

export const CAMPAIGN_DATA = createRecord<CampaignData>(() => ({
  festCamp: null,
  stamps: null,
  exclusiveCamp: null,
  exclusiveStamps: null,
  disputes: null,
  selectedMerchantOffer: null,
  selectedMerchantIndex: null,
  selectedMerchantId: null,
  offerType: '',
  overdue: null,
  isFirstBudget: null,
  isFirstCategoryBudget: null,
}));
