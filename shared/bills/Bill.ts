import { keysAsValues } from '../../core/helpers/keysAsValues';

/** Who is paid: an electricity company, a school, an operator. */
export interface Biller {
  billerId: string;
  billerName: string;
  itemIconUrl?: string;
}

/** How exactly a biller wants the amount that it names. */
export const billPaymentType = keysAsValues('EXACT', 'EXACT_AND_ABOVE', 'EXACT_AND_BELOW');
export type AmountExactness = keyof typeof billPaymentType;

/** By one of its plans, by the bill that is due (also where a biller says nothing), or by an amount of one's own. */
export const bbpsFlowType = keysAsValues('PREPAID', 'POSTPAID', 'RECHARGE');

/** What the customer has told a biller, by the names of its inputs. */
export type CustomerParams = Readonly<Record<string, string>>;

/** The input by which operators know a phone. */
export const MOBILE_NUMBER = 'Mobile Number';

/** What can be paid now. */
export interface FetchedBill {
  /** The biller's own references among it: the order hands all of it back. */
  billFetchInfo: Readonly<Record<string, unknown>> & { amount: string };
  /** None for an amount of one's own, which the two bounds hold. */
  amountExactness?: AmountExactness;
  minAmount?: number;
  maxAmount?: number;
  /** What the biller wants the customer to know. */
  message?: string;
  /** By their titles: "Due Date". */
  details: Readonly<Record<string, string>>;
}
