import { flagAt, recordAt, textAt } from '../../../core/helpers/lookups';
import { REFERRAL_DATA } from '../../../core/records/REFERRAL_DATA';
import { createReading } from '../../../core/requests/createReading';
import { Referral } from './Referral';

async function readProgramme(): Promise<typeof REFERRAL_DATA> {
  try {
    const answer = await Referral.getData();
    return {
      referralActive: flagAt('referralActive', answer) ?? null,
      referralCode: textAt('referralCode', answer) ?? null,
      referralFeatures: recordAt('referralFeatures', answer) ?? null,
      featureName: textAt('featureName', answer) ?? null,
      referralShareText: textAt('referralShareText', answer) ?? null,
    };
  } catch (error) {
    // Nobody is invited to what may have ended.
    REFERRAL_DATA.referralActive = null;
    throw error;
  }
}

/** The programme by which the customer may invite others. */
export const referralProgramme = createReading({
  request: readProgramme,
  keep: (programme) => void Object.assign(REFERRAL_DATA, programme),
});
