/*
 * Sends the customer's consent to a settlement, with the cached settlement offer, the bill details
 * and the offer count in one request.
 */
import { repaymentOffers } from '../../../shared/repayment/repaymentOffers';
import { sendRepaymentIntent } from '../../../shared/repayment/sendRepaymentIntent';

export type SettlementType = 'WITH_CIBIL_IMPACT' | 'WITHOUT_CIBIL_IMPACT';

export function postSettlementConsent(settlementType: SettlementType): Promise<unknown> {
  // If no offers are cached, the empty object keeps the destructuring from throwing, and these
  // fields are undefined.
  const { offers, billDetails, offersCount: offerCount } = repaymentOffers.getData() ?? {};
  return sendRepaymentIntent({
    offerType: 'SETTLEMENT',
    offerDetails: { offers: { billDetails, SETTLEMENT: offers?.SETTLEMENT }, offerCount },
    repaymentIntent: 'consent',
    settlementType,
  });
}
