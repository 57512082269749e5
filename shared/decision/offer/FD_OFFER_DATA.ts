import { createGlobalState } from '../../../core/records/createGlobalState';

interface FdOfferData {
  fdAmount: number | null;
  creditLimit: number | null;
  bankName: string | null;
  multiplier: number | null;
  interestRate: number | null;
  /** Length of the deposit in years. Pages use 1 year if the value is null. */
  tenureYears: number | null;
  /**
   * Chosen deposit amount to which `creditLimit` and `multiplier` belong. Null until the backend has calculated both
   * for a chosen amount.
   */
  pricedAmount: number | null;
  product: string | null;
  tenantId: number | string | null;
  offerId: string | null;
}

/** Approved offer of a card that is secured by a fixed deposit. The pages for choosing the deposit share this state. */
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
