import { recordValidator } from '../../../core/errors/basicValidators';
import { services } from '../../../core/errors/QuorvelError';
import { flagAt, recordAt, textAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';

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
  referralCode?: string;
  referralFeatures?: ReferralFeatures;
  featureName?: string;
  referralShareText?: string;
}

/** The programme by which the customer may invite others. */
export const referralProgramme = createReading<ReferralProgramme>({
  request: () =>
    new APIService(API_URLS.referralDashboard, {
      service: services.Referral,
      validator: recordValidator,
      formatter: (answer) => ({
        referralActive: flagAt('referralActive', answer),
        referralCode: textAt('referralCode', answer),
        referralFeatures: recordAt('referralFeatures', answer),
        featureName: textAt('featureName', answer),
        referralShareText: textAt('referralShareText', answer),
      }),
    }).sendRequest(),
});

/** The programme while the customer may invite others. Nobody is invited to what may have ended. */
export const useInvitation = (): ReferralProgramme | undefined =>
  referralProgramme.use(({ data, hasFailed }) => (data?.referralActive && !hasFailed ? data : undefined));
