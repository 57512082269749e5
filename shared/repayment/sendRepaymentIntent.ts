import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';

interface RepaymentIntent {
  /** The customer looks at the offer, or agrees to it. */
  repaymentIntent: 'intent' | 'consent';
  offerType: string;
  /** The offer as the backend has made it. */
  offerDetails: object;
  /** The terms that go with that kind of offer. */
  [term: string]: unknown;
}

/** Tells the backend how the customer takes an offer for a late bill. */
export const sendRepaymentIntent = (body: RepaymentIntent): Promise<unknown> =>
  new APIService(API_URLS.repaymentIntent, { method: 'POST', body }).sendRequest();
