import type { AppNavigator } from '../../core/navigation/AppNavigator';
import type { Answer } from '../../core/requests/apiFetchInstance';

interface Wanted {
  navigation: AppNavigator;
}

/** Where an applicant's KYC goes on. */
export const kyc = {
  async getKycModes({ navigation }: Wanted): Promise<void> {
    navigation.navigate('KycLandingPage');
  },

  /** `res`: the answer to the card holder's creation. */
  async handleKycForCardholderCreate({ navigation }: Wanted & { res: Answer }): Promise<void> {
    await kyc.getKycModes({ navigation });
  },
};
