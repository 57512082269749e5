import type { ReactElement } from 'react';
import { createSwipeToPayError } from '../../../../core/errors/errorFactory';
import { errorNames } from '../../../../core/errors/QuorvelError';
import { checkForKey } from '../../../../core/helpers/lookups';

export interface Instalments {
  tenure: number;
  instalmentAmount: number;
  charges?: readonly { chargeTypeId?: number; amountType?: string; amount?: number }[];
}

/** The offer to pay the purchase in instalments. */
export interface EmiOffer {
  planId?: string;
  /** "M" months, "D" days, "Y" years. */
  tenureUnit?: string;
  instlDetails?: readonly Instalments[];
  importantTerms?: readonly string[];
}

/** A purchase that waits for the customer's approval. */
export interface Transaction {
  acsTransactionId: string;
  cardNetwork: string;
  /** In `currency`. */
  amount: number;
  currency: string;
  currencySymbol: string;
  merchantName: string;
  trxnReqTime: string;
  authExpiryInSeconds: string;
  resendLimit: string;
  emiDetails: EmiOffer | null;
  networkLogo: ReactElement | null;
}

/** As the backend and a push message send it. */
export type PendingTransaction = Partial<Transaction> & Pick<Transaction, 'acsTransactionId'>;

export const noTransaction = (): Transaction => ({
  acsTransactionId: '',
  cardNetwork: '',
  amount: 0,
  currency: 'INR',
  currencySymbol: '₹',
  merchantName: '',
  trxnReqTime: '',
  authExpiryInSeconds: '',
  resendLimit: '',
  emiDetails: null,
  networkLogo: null,
});

const parsed = (value: unknown): unknown => (typeof value === 'string' ? JSON.parse(value) : value);

/** Takes the record or its JSON text, in which the offer is a JSON text again. Throws when it names no purchase. */
export function readTransaction(value: unknown): PendingTransaction {
  const record = parsed(value);
  const id = checkForKey('acsTransactionId', record, true);
  if (typeof id !== 'string' || !id)
    throw createSwipeToPayError('acsTransactionId not present in the transaction', errorNames.MissingValues);
  const { amount, emiDetails, ...rest } = record as PendingTransaction;
  return {
    ...rest,
    ...(Number.isFinite(Number(amount)) && { amount: Number(amount) }),
    emiDetails: (parsed(emiDetails || null) as EmiOffer | null) ?? null,
  };
}
