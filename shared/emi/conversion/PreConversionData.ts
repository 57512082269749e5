import { numberAt, stringAt } from '../../../core/helpers/lookups';
import type { EmiSource } from '../../../core/records/EMI_SOURCE';

export type PlanId = string | number;
export const planIdAt = (path: string, record: unknown): PlanId | undefined =>
  stringAt(path, record) ?? numberAt(path, record);

/**
 * Purchase or bill that the customer can convert to EMIs, with the plan for it. These are the parameters of the
 * conversion page.
 */
export interface PreConversionData {
  merchantName: string;
  category?: string | null;
  merchantLogo?: string | null;
  /** Id of the purchase. Undefined for a bill. */
  transactionId?: string;
  /** Amount to convert. */
  txnAmount: number;
  /** Amount that the list of eligible transactions shows. It can differ from `txnAmount`. */
  amount: number;
  planId?: PlanId;
  /** Id that the backend sends with the EMI plan for a bill. Undefined for a purchase. */
  entityId?: PlanId;
  src: EmiSource;
  /**
   * Amount that the customer must pay before the conversion (down payment). 0 or undefined if no down payment is
   * needed.
   */
  downPaymentAmount?: number;
  /** Type of the down payment. "MAD": minimum amount due. "TPD": total overdue amount. */
  downPaymentType?: string;
  /** True for a bill, false or undefined for a purchase. */
  isBalance?: boolean;
  /**
   * "DashBoardEmi" if the back button of the conversion page opens "My EMI". Otherwise, the back button opens the
   * previous page.
   */
  backScreenName?: string;
}
