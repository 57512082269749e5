import { keysAsValues } from '../../core/helpers/keysAsValues';

/** Company that receives the payment, for example an electricity company, a school or a mobile operator. */
export interface Biller {
  billerId: string;
  billerName: string;
  itemIconUrl?: string;
}

/** Amounts that a biller accepts: only the amount of the bill, that amount or more, or that amount or less. */
export const billPaymentType = keysAsValues('EXACT', 'EXACT_AND_ABOVE', 'EXACT_AND_BELOW');
export type AmountExactness = keyof typeof billPaymentType;

/**
 * Ways to pay a biller. PREPAID: the customer chooses a plan. POSTPAID (default): the customer pays the amount of the
 * bill. RECHARGE: the customer enters an amount.
 */
export const bbpsFlowType = keysAsValues('PREPAID', 'POSTPAID', 'RECHARGE');

/**
 * The customer's details for a biller, by the name of the input field, for example { "Mobile Number": "9876543210" }.
 */
export type CustomerParams = Readonly<Record<string, string>>;

/** Name of the input field for phone numbers. */
export const MOBILE_NUMBER = 'Mobile Number';

/** Bill or recharge that the customer can pay now. */
export interface FetchedBill {
  /**
   * Data of the bill from the backend. The app sends all of it back with the order, because it contains the biller's
   * references.
   */
  billFetchInfo: Readonly<Record<string, unknown>> & { amount: string };
  /**
   * Amounts that the biller accepts for this bill. Undefined if the customer can enter any amount between `minAmount`
   * and `maxAmount`.
   */
  amountExactness?: AmountExactness;
  minAmount?: number;
  maxAmount?: number;
  /** Note from the biller to the customer. */
  message?: string;
  /** Details of the bill, by their titles, for example "Due Date". */
  details: Readonly<Record<string, string>>;
}
