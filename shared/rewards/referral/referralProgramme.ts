/*
 * Loads the customer's referral programme from the dashboard endpoint and keeps it in one shared
 * query. The request picks the known fields out of the answer. `Referral`, `shareReferral` and
 * `useInvitation` then read the same cached programme.
 */
import { recordValidator } from '../../../core/errors/basicValidators';
import { services } from '../../../core/errors/QuorvelError';
import { booleanAt, objectAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';

/**
 * Features under other names are allowed but typed as `unknown`, so callers must check such a
 * value before using it.
 */
interface ReferralFeatures {
  QuorvelReferralRewardsFeature?: {
    quorvelReferralRewardsActive?: boolean;
    quorvelReferralRewardPoints?: number;
    vynScoreReferralRewardsActive?: boolean;
    vynScoreReferralRewardPoints?: number;
  };
  [feature: string]: unknown;
}

export interface ReferralProgramme {
  referralActive?: boolean;
  /**
   * `getReferralData` fetches the programme again as long as this is missing or empty.
   */
  referralCode?: string;
  referralFeatures?: ReferralFeatures;
  featureName?: string;
  /**
   * Text that `shareReferral` uses if its caller passes null as the message.
   */
  referralShareText?: string;
}

export const referralProgramme = createQuery<ReferralProgramme>({
  request: () =>
    new APIService(API_URLS.referralDashboard, {
      service: services.Referral,
      validator: recordValidator,
      // Fields that aren't listed here don't reach the cache.
      formatter: (answer) => ({
        referralActive: booleanAt('referralActive', answer),
        referralCode: stringAt('referralCode', answer),
        referralFeatures: objectAt('referralFeatures', answer),
        featureName: stringAt('featureName', answer),
        referralShareText: stringAt('referralShareText', answer),
      }),
    }).sendRequest(),
});

/**
 * Returns the referral programme if the customer can invite friends. Returns undefined if the programme is inactive or
 * couldn't be loaded.
 */
export const useInvitation = (): ReferralProgramme | undefined =>
  referralProgramme.useData(({ data, hasFailed }) => (data?.referralActive && !hasFailed ? data : undefined));
