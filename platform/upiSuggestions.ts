import { optionalNativeModule } from './optionalNativeModule';

export interface UpiSuggestions {
  /** UPI IDs that somebody with this number and address may have (Android). Without the module there are none. */
  getSuggestions(mobileNumber: string, email: string | null): Promise<string[]>;
}

export const upiSuggestions: UpiSuggestions = {
  getSuggestions: async (mobileNumber, email) =>
    (await optionalNativeModule<UpiSuggestions>('UpiSuggestions')?.getSuggestions(mobileNumber, email)) ?? [],
};
