import { required } from '../../core/errors/basicValidators';
import { catchAndThrowKyc } from '../../core/errors/catchAndThrow';
import { objectAt, stringAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { os } from '../../platform/os';
import type { SdkRequest } from '../paymentSdk/sdkMessages';
import { PennyApiService, type PennyChannels } from './PennyApiService';

/** Fetches the signed request that the app passes to the payment SDK. */
async function signedRequest(url: string, pg: string, name: string): Promise<SdkRequest> {
  try {
    return await new PennyApiService(url, {
      customHeaders: { platform: os.name, pg },
      // The app only checks that `RESPONSE` exists, because only the SDK reads the content.
      validator: (answer) => required(objectAt('RESPONSE', answer), 'RESPONSE') as unknown as SdkRequest,
    }).sendRequest();
  } catch (error) {
    throw catchAndThrowKyc(error, name);
  }
}

/**
 * Links for a payment of ₹1, which verifies the account. `url` opens a UPI app directly. `shortUrl` is a web page that
 * opens the UPI app.
 */
export interface PaymentLink {
  url?: string;
  shortUrl?: string;
}

/** Requests to verify a bank account by a payment of ₹1 (penny drop or reverse penny drop). */
export const Penny = {
  async getChannels(): Promise<PennyChannels> {
    const { channelsValidator: validator, channelsFormatter: formatter } = PennyApiService;
    try {
      return await new PennyApiService(API_URLS.pennyDropChannels, { validator, formatter }).sendRequest();
    } catch (error) {
      throw catchAndThrowKyc(error, 'getChannels');
    }
  },
  initiate: (pg = 'juspay') => signedRequest(API_URLS.initateJuspaySDK, pg, 'initiate'),
  getPaymentLink: (): Promise<PaymentLink> =>
    new PennyApiService(API_URLS.reversePennyData, {
      validator(answer) {
        const response = required(objectAt('RESPONSE', answer), 'RESPONSE');
        return { url: stringAt('url', response), shortUrl: stringAt('shortUrl', response) };
      },
    }).sendRequest(),
  getProcessPayload: (pg = 'juspay') => signedRequest(API_URLS.reversePennyData, pg, 'getProcessPayload'),
};
