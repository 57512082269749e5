import type { AppNavigator } from '../../core/navigation/AppNavigator';

interface Wanted {
  navigation: AppNavigator;
}

/** Where an applicant's KYC goes on. */
export const kyc = {
  async getKycModes({ navigation }: Wanted): Promise<void> {
    navigation.navigate('KycLandingPage');
  },

  /** `res`: the answer to the card holder's creation, not read yet. */
  async handleKycForCardholderCreate({ navigation }: Wanted & { res: Response }): Promise<void> {
    await kyc.getKycModes({ navigation });
  },
};
