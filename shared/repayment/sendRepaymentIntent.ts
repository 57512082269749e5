import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';

interface RepaymentIntent {
  /** "intent": the customer views the offer. "consent": the customer accepts it. */
  repaymentIntent: 'intent' | 'consent';
  offerType: string;
  /** Offer as the backend has sent it. */
  offerDetails: object;
  /** Further terms, depending on the type of the offer. */
  [term: string]: unknown;
}

/** Tells the backend that the customer views or accepts an offer for an overdue bill. */
export const sendRepaymentIntent = (body: RepaymentIntent): Promise<unknown> =>
  new APIService(API_URLS.repaymentIntent, { method: 'POST', body }).sendRequest();
