import type { ReactElement } from 'react';
import { createSwipeToPayError } from '../../../../core/errors/errorFactory';
import { errorNames } from '../../../../core/errors/QuorvelError';
import { checkForKey, stringAt } from '../../../../core/helpers/lookups';

export interface Instalments {
  tenure: number;
  instalmentAmount: number;
  charges?: readonly { chargeTypeId?: number; amountType?: string; amount?: number }[];
}

/** Offer to pay the purchase in EMIs. */
export interface EmiOffer {
  planId?: string;
  /** Unit of the tenure: "M" for months, "D" for days, "Y" for years. */
  tenureUnit?: string;
  instlDetails: readonly Instalments[];
  importantTerms: readonly string[];
}

/** Purchase that the customer has to approve. */
export interface Transaction {
  acsTransactionId: string;
  cardNetwork: string;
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

/** Purchase from a response of the backend or from a push notification. Only the id is guaranteed. */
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

const TEXTS = [
  'cardNetwork',
  'currency',
  'currencySymbol',
  'merchantName',
  'trxnReqTime',
  'authExpiryInSeconds',
  'resendLimit',
] as const;

const parsed = (value: unknown): unknown => (typeof value === 'string' ? JSON.parse(value) : value);

const arrayAt = (key: string, record: unknown): unknown[] => {
  const list = checkForKey(key, record, true);
  return Array.isArray(list) ? list.filter((entry) => entry !== null) : [];
};

/** Returns the valid EMI plans of an offer, or null if no plan is valid. */
function readOffer(offer: unknown): EmiOffer | null {
  const instlDetails = arrayAt('instlDetails', offer).flatMap((plan) => {
    const [tenure, instalmentAmount] = ['tenure', 'instalmentAmount'].map((key) =>
      Number(checkForKey(key, plan, true)),
    );
    // This cast doesn't validate the charges, so their fields may be missing.
    const charges = arrayAt('charges', plan) as Instalments['charges'];
    return tenure > 0 && instalmentAmount > 0 ? [{ tenure, instalmentAmount, charges }] : [];
  });
  if (instlDetails.length === 0) return null;
  return {
    planId: checkForKey('planId', offer, true),
    tenureUnit: stringAt('tenureUnit', offer),
    instlDetails,
    importantTerms: arrayAt('importantTerms', offer).map(String),
  };
}

/**
 * Parses a purchase from an object or a JSON string. Throws if the purchase has no id. Other invalid fields are left
 * out, because they would crash the approval sheet and the whole app.
 */
export function readTransaction(value: unknown): PendingTransaction {
  const record = parsed(value);
  const acsTransactionId = stringAt('acsTransactionId', record);
  if (!acsTransactionId)
    throw createSwipeToPayError('acsTransactionId not present in the transaction', errorNames.MissingValues);
  const texts = TEXTS.flatMap((key) => {
    const text = checkForKey(key, record, true);
    return typeof text === 'string' || typeof text === 'number' ? [[key, String(text)]] : [];
  });
  const amount = Number(checkForKey('amount', record, true));
  return {
    acsTransactionId,
    ...Object.fromEntries(texts),
    ...(Number.isFinite(amount) && { amount }),
    emiDetails: readOffer(parsed(checkForKey('emiDetails', record, true) || null)),
  };
}
