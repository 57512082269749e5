import { alsoWithoutCard, appOnly, type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';
import type { ListedRepayment } from '../../shared/cardBill/billSummary';
import type { PreConversionData } from '../../shared/emi/conversion/PreConversionData';
import type { ChosenTenure } from '../../shared/emi/conversion/useConversion';
import type { Repayment } from '../../shared/repayment/payment/JusPayHelper';

/** EMI plan that the customer has chosen and that needs a down payment. */
export interface ChosenPlan {
  preConversionData?: PreConversionData;
  emiCalculatedData?: ChosenTenure;
}

declare module '../../core/navigation/Routes' {
  interface Routes {
    /** If `repaymentFlow` is true, only the minimum amount due can be paid. */
    ConfirmAmount: { repaymentFlow?: boolean } | undefined;
    RePaymentDetails: { element: { item: ListedRepayment } } | undefined;
    RePaymentStatus: { element: Repayment } | undefined;
    OverdueConfirmAmount:
      | (ChosenPlan & {
          /** Type of the repayment offer that the customer is paying for, such as "SETTLEMENT". */
          flowType?: string;
          amount?: number;
          /** Amount that the repayment plan requires now. `payableRemainingAmount` is the total remaining amount. */
          expectedRemainingAmount?: number;
          payableRemainingAmount?: number;
          /**
           * Type of the down payment if the bill is converted into EMIs: "MAD" (minimum amount due) or "TPD" (total
           * overdue amount).
           */
          downPaymentType?: string;
        })
      | undefined;
    DownPaymentSuccessScreen:
      | (ChosenPlan & {
          element: Repayment;
          /** True if the customer has paid less than the repayment offer requires. */
          isPart: boolean;
        })
      | undefined;
    EmiRepaymentScreen:
      | {
          preConversionData?: PreConversionData;
          downPaymentData?: { downPaymentAmount: number; downPaymentType?: string };
        }
      | undefined;
    PaymentConfirmation:
      | {
          paymentInformation: {
            /** Status of the down payment. 4: not paid yet, 8: paid, 10: failed. */
            paymentStatus: number;
            /** EMI plan in the backend's format. */
            requestData: unknown;
            madAmount?: number;
            /** True if the app still has to fetch the amount of the down payment. */
            callBalanceEmiApi: boolean;
            downPaymentType?: string;
          };
        }
      | undefined;
    AutoPay: undefined;
    AutoPayInProgress: undefined;
    ConfirmAutoDebitDetails: undefined;
    AutoPayDetails: undefined;
    AutoPayFetching: undefined;
    /** "SETUP_DONE" if the customer has just set up AutoPay. */
    AutoPayStatus: { dataStatus?: 'SETUP_DONE' } | undefined;
    AutoPayTransactions: undefined;
    /**
     * Down payment that is required before the bill is converted into EMIs. Undefined if the amount isn't known yet.
     */
    RepaymentAvail: { downPaymentMode?: { downPaymentType?: string; downPaymentAmt?: number } } | undefined;
    SettlementOptionSelect: undefined;
    PayInpartsSchedule: undefined;
    RepaymentSettle: undefined;
    RepaymentTempScreen:
      | { Tad: number; monthlyAmount?: number; term?: number; Msg?: string; redirectType?: string }
      | undefined;
    QuorvelAccountDetails: undefined;
    LRNScreen: undefined;
  }
}

export const repaymentRoutes = {
  // This page also opens for customers without a card, because they may still owe money on a closed card.
  ...alsoWithoutCard({
    ConfirmAmount: () => import('./bill/ConfirmAmount'),
  } satisfies FeatureRoutes),
  RePaymentDetails: noDeepLink(() => import('./payment/RePaymentDetails')),
  RePaymentStatus: noDeepLink(() => import('./payment/RePaymentStatus')),
  OverdueConfirmAmount: noDeepLink(() => import('./offers/OverdueConfirmAmount')),
  DownPaymentSuccessScreen: appOnly(() => import('./offers/DownPaymentSuccessScreen')),
  EmiRepaymentScreen: noDeepLink(() => import('./offers/EmiRepaymentScreen')),
  PaymentConfirmation: noDeepLink(() => import('./offers/PaymentConfirmation')),
  AutoPay: () => import('./autoPay/AutoPay'),
  AutoPayInProgress: () => import('./autoPay/AutoPayInProgress'),
  ConfirmAutoDebitDetails: noDeepLink(() => import('./autoPay/ConfirmAutoDebitDetails')),
  AutoPayDetails: () => import('./autoPay/AutoPayDetails'),
  AutoPayFetching: () => import('./autoPay/AutoPayFetching'),
  AutoPayStatus: () => import('./autoPay/AutoPayStatus'),
  AutoPayTransactions: () => import('./autoPay/AutoPayTransactions'),
  RepaymentAvail: () => import('./offers/RepaymentAvail'),
  SettlementOptionSelect: noDeepLink(() => import('./plan/SettlementOptionSelect')),
  PayInpartsSchedule: () => import('./plan/PayInpartsSchedule'),
  RepaymentSettle: () => import('./plan/RepaymentSettle'),
  RepaymentTempScreen: noDeepLink(() => import('./plan/RepaymentTempScreen')),
  QuorvelAccountDetails: () => import('./account/QuorvelAccountDetails'),
  LRNScreen: () => import('./notices/LRNScreen'),
} satisfies FeatureRoutes;
