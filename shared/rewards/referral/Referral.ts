import { catchAndThrowReferral } from '../../../core/errors/catchAndThrow';
import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { checkInNested } from '../../../core/helpers/lookups';
import type { REFERRAL_DATA } from '../../../core/records/REFERRAL_DATA';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { onSessionEnd } from '../../../core/session/endSession';

type ReferralRecord = Partial<typeof REFERRAL_DATA>;

/** The customer's referral programme, asked for once in a session. */
export const Referral = {
  referralData: {} as ReferralRecord,
  referralFeatures: { QuorvelReferralRewardsFeature: 'QuorvelReferralRewardsFeature' },

  async getData(): Promise<ReferralRecord> {
    try {
      const request = new APIService<ReferralRecord>(API_URLS.referralDashboard, {
        service: services.Referral,
      });
      return await request.sendRequest();
    } catch (error) {
      throw catchAndThrowReferral(error, 'getData');
    }
  },

  async getReferralData(): Promise<ReferralRecord> {
    if (!Referral.isReferralDataExists()) Referral.referralData = await Referral.getData();
    return Referral.referralData;
  },

  isReferralDataExists: (): boolean => Boolean(Referral.referralData.referralCode),

  /** The rewards of one feature, from the record that was loaded. */
  async getReferralFeaturesData(featureName: string): Promise<unknown> {
    const [exists, value] = checkInNested(`referralFeatures.${featureName}`, Referral.referralData);
    if (exists) return value;
    const message = `Doest not have data for ${featureName} in referralData`;
    throw createQuorvelError(message, services.Referral, errorNames.MissingValues);
  },
};

onSessionEnd(() => {
  Referral.referralData = {};
});
