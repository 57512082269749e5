import { FD_OFFER_DATA } from '../../../core/records/FD_OFFER_DATA';
import type { CustomHeaders } from '../../../core/requests/APIService';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

/** The offer for which a deposit is priced and confirmed. */
export interface PricedOffer {
  offerId: string | null;
  /** Beside the session's. */
  headers?: CustomHeaders;
}

/** What the bank has approved; the session may still speak of another product. */
export const approvedOffer = (): PricedOffer => ({
  offerId: FD_OFFER_DATA.offerId,
  headers: {
    'product-code': FD_OFFER_DATA.product || undefined,
    'tenant-id': FD_OFFER_DATA.tenantId || undefined,
  },
});

/** What it offers to the card holder to be. */
export const cardHoldersOffer = (): PricedOffer => ({ offerId: GLOBAL_DATA.offerId[0] });
