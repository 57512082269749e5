import { booleanAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import type { CustomHeaders } from '../../../core/requests/APIService';
import { creditOffer } from '../../../shared/decision/offer/CreditOffer';
import { FD_OFFER_DATA } from '../../../shared/decision/offer/FD_OFFER_DATA';
import { readDecision } from '../../../shared/decision/requestDecision';

/** Offer for which the backend can calculate the credit limit and interest of a deposit. */
export interface PricedOffer {
  offerId: string | null;
  /** Request headers in addition to those of the session. */
  headers?: CustomHeaders;
}

interface ConfirmedDeposit {
  fdAmount: number;
  creditLimit: number;
}

/** Offer for which the applicant can confirm a deposit. */
export interface OfferToConfirm extends PricedOffer {
  /**
   * Fetches the credit limit for a deposit of `fdAmount`. Returns undefined if the backend hasn't confirmed a deposit
   * of this amount.
   */
  limitFor: (fdAmount: number) => Promise<number | undefined>;
  /** Stores the confirmed deposit in the offer. */
  settle: (deposit: ConfirmedDeposit) => void;
}

/**
 * Returns the approved offer, with headers for all requests about the offer. The headers contain the offered product,
 * because the session may still contain another product.
 */
export const approvedOffer = (): OfferToConfirm => ({
  offerId: FD_OFFER_DATA.offerId,
  headers: {
    'product-code': FD_OFFER_DATA.product || undefined,
    'tenant-id': FD_OFFER_DATA.tenantId || undefined,
  },
  async limitFor(fdAmount) {
    const { body } = await readDecision();
    const isConfirmed = booleanAt('fdAmountConfirmed', body) && amountAt('fdAmount', body) === fdAmount;
    return isConfirmed ? amountAt('limit', body) : undefined;
  },
  settle: (deposit) => void Object.assign(FD_OFFER_DATA, deposit),
});

/** Returns the offer that `LiteOfferScreen` has loaded into `creditOffer`. */
export const cardHoldersOffer = (): OfferToConfirm => ({
  offerId: creditOffer.getData()?.offerId ?? null,
  async limitFor(fdAmount) {
    const offer = await creditOffer.refetch();
    return offer.fdAmountConfirmed && offer.fdAmount === fdAmount ? offer.approvedOffer : undefined;
  },
  settle: ({ fdAmount, creditLimit }) =>
    creditOffer.updateData((offer) => ({ ...offer, fdAmount, approvedOffer: creditLimit })),
});
