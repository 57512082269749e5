import { optionalNativeModule } from './optionalNativeModule';

export interface UpiSuggestions {
  /**
   * Returns UPI IDs that probably belong to this mobile number and email address, on Android only. Without the native
   * module, returns none.
   */
  getSuggestions(mobileNumber: string, email: string | null): Promise<string[]>;
}

export const upiSuggestions: UpiSuggestions = {
  getSuggestions: async (mobileNumber, email) =>
    (await optionalNativeModule<UpiSuggestions>('UpiSuggestions')?.getSuggestions(mobileNumber, email)) ?? [],
};
