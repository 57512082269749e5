import { createRecord } from './createRecord';

/** The offer of a card secured by a fixed deposit, while it is under way. */
interface FdOfferData {
  fdAmount: number | null;
  creditLimit: number | null;
  bankName: string | null;
  multiplier: number | null;
  interestRate: number | null;
  /** Years; its readers take 1 when null. */
  tenure: number | null;
  /** The same. */
  tenureYears: number | null;
  autoRenewal: boolean | null;
  /** The deposit that limit and multiplier are for; null while they are none of the company's prices. */
  pricedAmount: number | null;
  productCode: string | null;
  tenantId: number | string | null;
  bankCode: string | null;
  offerId: string | null;
  /** The offer was reached from the application's status. */
  isStatus: boolean | null;
  /** Only there once the offer has been routed: the product code again. */
  product?: string;
}

export const FD_OFFER_DATA = createRecord<FdOfferData>(() => ({
  fdAmount: null,
  creditLimit: null,
  bankName: null,
  multiplier: null,
  interestRate: null,
  tenure: null,
  tenureYears: null,
  autoRenewal: null,
  pricedAmount: null,
  productCode: null,
  tenantId: null,
  bankCode: null,
  offerId: null,
  isStatus: null,
}));
