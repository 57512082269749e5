import { textAt } from '../../core/helpers/lookups';
import type { AppNavigator } from '../../core/navigation/AppNavigator';
import type { Answer } from '../../core/requests/apiFetchInstance';
import { getOfferRewindNav } from './getOfferRewindNav';

interface Wanted {
  navigation: AppNavigator;
}

/** Where an applicant's KYC goes on. */
export const kyc = {
  async getKycModes({ navigation }: Wanted): Promise<void> {
    navigation.navigate('KycLandingPage');
  },

  /** `res`: the answer to the card holder's creation. */
  async handleKycForCardholderCreate({ navigation, res }: Wanted & { res: Answer }): Promise<void> {
    if (textAt('kycStatus', res.data) === 'REWIND')
      navigation.navigate('OfferRewind', getOfferRewindNav(textAt('rewindRejectReason', res.data)));
    else await kyc.getKycModes({ navigation });
  },

  /** `res`: the answer to the card's creation. */
  async handleKycForCardCreation({ navigation, res }: Wanted & { res: Answer }): Promise<void> {
    if (textAt('kycStatus', res.data) === 'STEP_UP') await kyc.getKycModes({ navigation });
    else navigation.navigate('OnboardingProcessing', { reason: 'posidex' });
  },
};
