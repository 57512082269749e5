import { createRecord } from './createRecord';

type Details = Record<string, unknown>;

/** The campaign, the merchant offer and the budget step that the next screen opens with. */
interface CampaignData {
  festCamp: Details | null;
  stamps: unknown;
  exclusiveCamp: Details[] | null;
  exclusiveStamps: unknown;
  selectedExclusiveCamp: Details | null;
  /** The id of the chosen campaign. */
  uid: string | null;
  disputes: unknown;
  /** The list entry that holds the chosen campaign. */
  completeData: Details | null;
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
  selectedExclusiveCamp: null,
  uid: null,
  disputes: null,
  completeData: null,
  selectedMerchantOffer: null,
  selectedMerchantIndex: null,
  selectedMerchantId: null,
  offerType: '',
  overdue: null,
  isFirstBudget: null,
  isFirstCategoryBudget: null,
}));
