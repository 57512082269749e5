import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { checkInNested } from '../../../core/helpers/lookups';
import { type ReferralProgramme, referralProgramme } from './referralProgramme';

/** Functions that read the customer's referral data. */
export const Referral = {
  referralFeatures: { QuorvelReferralRewardsFeature: 'QuorvelReferralRewardsFeature' },

  /**
   * Returns the referral programme. Fetches it again until there is a code; after that, the cached code is valid
   * forever.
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
