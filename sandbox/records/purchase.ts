/*
 * Builds sample card purchases and wraps them in the push message that asks for approval. An EMI
 * offer travels along only if the caller passes one as `emiDetails`.
 */
import type { PushMessage } from '../../platform/push';

export interface Purchase {
  acsTransactionId: string;
  cardNetwork: string;
  amount: number;
  currency: string;
  currencySymbol: string;
  merchantName: string;
  trxnReqTime: string;
  authExpiryInSeconds: string;
  resendLimit: string;
  /**
   * Null if there is no EMI offer. The push message then has no such key at all.
   */
  emiDetails: object | null;
}

export const purchase = (details: Partial<Purchase> = {}): Purchase => ({
  acsTransactionId: 'acs-1',
  cardNetwork: 'VISA',
  amount: 1234.5,
  currency: 'INR',
  currencySymbol: '₹',
  merchantName: 'Blue Lantern Books',
  trxnReqTime: '',
  authExpiryInSeconds: '180',
  resendLimit: '3',
  emiDetails: null,
  ...details,
});

/**
 * The instalments are fixed and don't follow a changed purchase amount. For the default 1234.5,
 * three instalments of 420.1 add up to 1260.3.
 */
export const emiOffer = () => ({
  planId: 'plan-9',
  tenureUnit: 'M',
  instlDetails: [
    {
      tenure: 3,
      instalmentAmount: 420.1,
      charges: [{ chargeTypeId: -1, amountType: '%', amount: 1.5 }],
    },
    { tenure: 6, instalmentAmount: 215.4, charges: [] },
    { tenure: 9, instalmentAmount: 147.25, charges: [] },
    { tenure: 12, instalmentAmount: 113.6, charges: [] },
  ],
  importantTerms: ['A processing fee of ₹ 99 applies', 'The first EMI will be on your next bill'],
});

/**
 * Returns the push message that asks the customer to approve a purchase. The EMI offer in this message is a JSON string
 * inside another JSON string, as in the backend's messages.
 */
export const approvalMessage = (details: Partial<Purchase> = {}): PushMessage => {
  // `emiDetails` is taken out because it needs its own `JSON.stringify` before the whole record is
  // stringified, so readers must parse twice.
  const { emiDetails, ...record } = purchase(details);
  return {
    data: {
      notificationType: 'swipe2pay',
      transactionId: record.acsTransactionId,
      transactionData: JSON.stringify({
        ...record,
        ...(emiDetails && { emiDetails: JSON.stringify(emiDetails) }),
      }),
    },
  };
};
