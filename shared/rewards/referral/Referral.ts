import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { checkInNested } from '../../../core/helpers/lookups';
import { type ReferralProgramme, referralProgramme } from './referralProgramme';

export const Referral = {
  referralFeatures: { QuorvelReferralRewardsFeature: 'QuorvelReferralRewardsFeature' },

  /**
   * Returns the cached referral programme if it contains a referral code, because the code stays valid forever.
   * Otherwise fetches the programme.
   */
  async getReferralData(): Promise<ReferralProgramme> {
    const known = referralProgramme.getData();
    return known?.referralCode ? known : referralProgramme.fetch();
  },

  /** Returns the rewards of a referral feature. Throws if the programme isn't loaded or lacks the feature. */
  async getReferralFeaturesData(featureName: string): Promise<unknown> {
    const [exists, value] = checkInNested(`referralFeatures.${featureName}`, referralProgramme.getData());
    if (exists) return value;
    const message = `Doest not have data for ${featureName} in referralData`;
    throw createQuorvelError(message, services.Referral, errorNames.MissingValues);
  },
};
