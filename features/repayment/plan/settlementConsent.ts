import { RepaymentOfferState } from '../../../shared/repayment/RepaymentOfferState';
import { sendRepaymentIntent } from '../../../shared/repayment/sendRepaymentIntent';

export type SettlementType = 'WITH_CIBIL_IMPACT' | 'WITHOUT_CIBIL_IMPACT';

/** Tells the company that the customer agrees to settle. */
export function postSettlementConsent(settlementType: SettlementType): Promise<unknown> {
  const { offers, billDetails, offerCount } = RepaymentOfferState;
  return sendRepaymentIntent({
    offerType: 'SETTLEMENT',
    offerDetails: { offers: { billDetails, SETTLEMENT: offers?.SETTLEMENT }, offerCount },
    repaymentIntent: 'consent',
    settlementType,
  });
}
