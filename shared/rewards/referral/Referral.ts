import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { checkInNested } from '../../../core/helpers/lookups';
import { type ReferralProgramme, referralProgramme } from './referralProgramme';

/** The customer's code, for what is shared with it. */
export const Referral = {
  referralFeatures: { QuorvelReferralRewardsFeature: 'QuorvelReferralRewardsFeature' },

  /** A code doesn't change. While there is none, it is asked for again. */
  async getReferralData(): Promise<ReferralProgramme> {
    const known = referralProgramme.getData();
    return known?.referralCode ? known : referralProgramme.fetch();
  },

  /** The rewards of one feature, from the record that was loaded. */
  async getReferralFeaturesData(featureName: string): Promise<unknown> {
    const [exists, value] = checkInNested(`referralFeatures.${featureName}`, referralProgramme.getData());
    if (exists) return value;
    const message = `Doest not have data for ${featureName} in referralData`;
    throw createQuorvelError(message, services.Referral, errorNames.MissingValues);
  },
};
