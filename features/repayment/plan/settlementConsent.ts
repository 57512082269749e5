import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { RepaymentOfferState } from '../../../shared/repayment/RepaymentOfferState';

export type SettlementType = 'WITH_CIBIL_IMPACT' | 'WITHOUT_CIBIL_IMPACT';

/** Tells the company that the customer agrees to settle. */
export function postSettlementConsent(settlementType: SettlementType): Promise<unknown> {
  const { offers, billDetails, offerCount } = RepaymentOfferState;
  return new APIService(API_URLS.repaymentIntent, {
    method: 'POST',
    body: {
      offerType: 'SETTLEMENT',
      offerDetails: { offers: { billDetails, SETTLEMENT: offers?.SETTLEMENT }, offerCount },
      repaymentIntent: 'consent',
      settlementType,
    },
  }).sendRequest();
}
