import { numberAt, stringAt } from '../../../core/helpers/lookups';
import type { EmiSource } from '../../../core/records/EMI_SOURCE';

/** As the backend gives them: "P1" or 7. */
export type PlanId = string | number;
export const planIdAt = (path: string, record: unknown): PlanId | undefined =>
  stringAt(path, record) ?? numberAt(path, record);

/** What becomes EMIs, and by which plan. The conversion page is opened with it. */
export interface PreConversionData {
  merchantName: string;
  category?: string | null;
  merchantLogo?: string | null;
  /** A bill has none. */
  transactionId?: string;
  /** What is converted. */
  txnAmount: number;
  /** What the customer has seen. */
  amount: number;
  planId?: PlanId;
  /** Of a bill's plan. */
  entityId?: PlanId;
  src: EmiSource;
  /** To be paid before the conversion; none for 0. */
  downPaymentAmount?: number;
  /** "MAD", the minimum amount due, or "TPD". */
  downPaymentType?: string;
  /** The bill is converted, not a purchase. */
  isBalance?: boolean;
  /** "DashBoardEmi" leads back to My EMI. */
  backScreenName?: string;
}
