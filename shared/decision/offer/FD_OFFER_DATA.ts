import { createGlobalState } from '../../../core/records/createGlobalState';

interface FdOfferData {
  fdAmount: number | null;
  creditLimit: number | null;
  bankName: string | null;
  multiplier: number | null;
  interestRate: number | null;
  /** Its readers take 1 when null. */
  tenureYears: number | null;
  /** The deposit that limit and multiplier are for; null while they are none of the company's prices. */
  pricedAmount: number | null;
  product: string | null;
  tenantId: number | string | null;
  offerId: string | null;
}

/** The offer of a card secured by a fixed deposit that the bank has approved, while its deposit is chosen. */
export const FD_OFFER_DATA = createGlobalState<FdOfferData>(() => ({
  fdAmount: null,
  creditLimit: null,
  bankName: null,
  multiplier: null,
  interestRate: null,
  tenureYears: null,
  pricedAmount: null,
  product: null,
  tenantId: null,
  offerId: null,
}));
