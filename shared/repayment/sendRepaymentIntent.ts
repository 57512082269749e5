import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';

interface RepaymentIntent {
  /** "intent" if the customer views the repayment offer, "consent" if the customer accepts it. */
  repaymentIntent: 'intent' | 'consent';
  offerType: string;
  /** Data of the repayment offer, unchanged from the backend. */
  offerDetails: object;
  /** Further fields, which depend on the kind of repayment offer. */
  [term: string]: unknown;
}

/** Reports to the backend that the customer views or accepts an offer for an overdue bill. */
export const sendRepaymentIntent = (body: RepaymentIntent): Promise<unknown> =>
  new APIService(API_URLS.repaymentIntent, { method: 'POST', body }).sendRequest();
