import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { checkInNested } from '../../../core/helpers/lookups';
import { type ReferralProgramme, referralProgramme } from './referralProgramme';

export const Referral = {
  referralFeatures: { QuorvelReferralRewardsFeature: 'QuorvelReferralRewardsFeature' },

  /**
   * Returns the referral programme. If the cached programme contains a referral code, no request is sent, because the
   * code never changes.
   */
  async getReferralData(): Promise<ReferralProgramme> {
    const known = referralProgramme.getData();
    return known?.referralCode ? known : referralProgramme.fetch();
  },

  /**
   * Returns the rewards of one referral feature. Throws an error if the referral programme isn't loaded, or doesn't
   * contain the feature.
   */
  async getReferralFeaturesData(featureName: string): Promise<unknown> {
    const [exists, value] = checkInNested(`referralFeatures.${featureName}`, referralProgramme.getData());
    if (exists) return value;
    const message = `Doest not have data for ${featureName} in referralData`;
    throw createQuorvelError(message, services.Referral, errorNames.MissingValues);
  },
};
