import { numberAt, stringAt } from '../../../core/helpers/lookups';
import type { EmiSource } from '../../../core/records/EMI_SOURCE';

/** Plan id from the backend: text such as "P1", or a number. */
export type PlanId = string | number;
export const planIdAt = (path: string, record: unknown): PlanId | undefined =>
  stringAt(path, record) ?? numberAt(path, record);

/** Purchase or bill to convert to EMIs, with its plan. The conversion page gets this data as navigation parameters. */
export interface PreConversionData {
  merchantName: string;
  category?: string | null;
  merchantLogo?: string | null;
  /** Undefined for a bill. */
  transactionId?: string;
  /** Amount to convert. */
  txnAmount: number;
  /** Amount that was displayed to the customer. */
  amount: number;
  planId?: PlanId;
  /** Id in the plan of a bill. Undefined for a purchase. */
  entityId?: PlanId;
  src: EmiSource;
  /**
   * First payment (down payment) that the customer must make before the conversion. 0 or undefined if none is needed.
   */
  downPaymentAmount?: number;
  /** "MAD": the first payment is the minimum amount due. "TPD": another down payment. */
  downPaymentType?: string;
  /** True if the bill is converted instead of a purchase. */
  isBalance?: boolean;
  /** Page to return to. "DashBoardEmi" is the page "My EMI". */
  backScreenName?: string;
}
