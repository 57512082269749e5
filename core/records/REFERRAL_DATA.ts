/*
 * Declares the shape of the referral data and creates the shared record, in which each field
 * starts as null, so null can be told apart from false or an empty text.
 */
import { createRecord } from './createRecord';

interface ReferralFeatures {
  QuorvelReferralRewardsFeature?: {
    quorvelReferralRewardsActive?: boolean;
    quorvelReferralRewardPoints?: number;
    vynScoreReferralRewardsActive?: boolean;
    vynScoreReferralRewardPoints?: number;
  };
  /**
   * Features under other names are accepted too, but as `unknown`, so a reader must narrow them
   * first.
   */
  [feature: string]: unknown;
}

interface ReferralData {
  referralActive: boolean | null;
  referralCode: string | null;
  referralFeatures: ReferralFeatures | null;
  featureName: string | null;
  referralShareText: string | null;
}

/** The customer's own referral programme, from the referral dashboard. */
export const REFERRAL_DATA = createRecord<ReferralData>(() => ({
  referralActive: null,
  referralCode: null,
  referralFeatures: null,
  featureName: null,
  referralShareText: null,
}));
