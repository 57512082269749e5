import { booleanAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import type { CustomHeaders } from '../../../core/requests/APIService';
import { creditOffer } from '../../../shared/decision/offer/CreditOffer';
import { FD_OFFER_DATA } from '../../../shared/decision/offer/FD_OFFER_DATA';
import { readDecision } from '../../../shared/decision/requestDecision';

/** The offer for which a deposit is priced. */
export interface PricedOffer {
  offerId: string | null;
  /** Beside the session's. */
  headers?: CustomHeaders;
}

interface ConfirmedDeposit {
  fdAmount: number;
  creditLimit: number;
}

/** One whose deposit can be confirmed. */
export interface OfferToConfirm extends PricedOffer {
  /** Asks the backend for the limit that comes with that deposit; undefined where it isn't the confirmed one. */
  limitFor: (fdAmount: number) => Promise<number | undefined>;
  /** The offer names this deposit from now on. */
  settle: (deposit: ConfirmedDeposit) => void;
}

/** What the bank has approved; the session may still speak of another product. */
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

/** What it offers to the card holder to be. */
export const cardHoldersOffer = (): OfferToConfirm => ({
  offerId: creditOffer.getData()?.offerId ?? null,
  async limitFor(fdAmount) {
    const offer = await creditOffer.refetch();
    return offer.fdAmountConfirmed && offer.fdAmount === fdAmount ? offer.approvedOffer : undefined;
  },
  settle: ({ fdAmount, creditLimit }) =>
    creditOffer.updateData((offer) => ({ ...offer, fdAmount, approvedOffer: creditLimit })),
});
