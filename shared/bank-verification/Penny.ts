import { required } from '../../core/errors/basicValidators';
import { catchAndThrowKyc } from '../../core/errors/catchAndThrow';
import { objectAt, stringAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { os } from '../../platform/os';
import type { SdkRequest } from '../paymentSdk/sdkMessages';
import { PennyApiService, type PennyChannels } from './PennyApiService';

/** A request that the backend has signed for the payment SDK. */
async function signedRequest(url: string, pg: string, name: string): Promise<SdkRequest> {
  try {
    return await new PennyApiService(url, {
      customHeaders: { platform: os.name, pg },
      // The SDK reads it; the app hands it on as it came.
      validator: (answer) => required(objectAt('RESPONSE', answer), 'RESPONSE') as unknown as SdkRequest,
    }).sendRequest();
  } catch (error) {
    throw catchAndThrowKyc(error, name);
  }
}

/** A payment of one rupee: for the phone's UPI apps, and as a page that opens one. */
export interface PaymentLink {
  url?: string;
  shortUrl?: string;
}

/** The ways in which an applicant can prove a bank account, and what the payment SDK needs for one of them. */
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
