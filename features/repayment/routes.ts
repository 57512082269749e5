import { alsoWithoutCard, appOnly, type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';
import type { PreConversionData } from '../../shared/emi/conversion/PreConversionData';
import type { ChosenTenure } from '../../shared/emi/conversion/useConversion';
import type { Repayment } from '../../shared/repayment/payment/JusPayHelper';
import type { ListedRepayment } from '../../shared/repayment/statements/ListedRepayment';

/** The EMI plan that a first payment is for. */
export interface ChosenPlan {
  preConversionData?: PreConversionData;
  emiCalculatedData?: ChosenTenure;
}

declare module '../../core/navigation/Routes' {
  interface Routes {
    /** `repaymentFlow`: only the minimum amount due can be paid. */
    ConfirmAmount: { repaymentFlow?: boolean } | undefined;
    RePaymentDetails: { element: { item: ListedRepayment } } | undefined;
    RePaymentStatus: { element: Repayment } | undefined;
    OverdueConfirmAmount:
      | (ChosenPlan & {
          /** The kind of offer that it is paid for. */
          flowType?: string;
          amount?: number;
          /** What the plan asks for, and what is left of it. */
          expectedRemainingAmount?: number;
          payableRemainingAmount?: number;
          /** Of a bill that becomes EMIs: "MAD", the minimum amount due, or "TPD". */
          downPaymentType?: string;
        })
      | undefined;
    DownPaymentSuccessScreen:
      | (ChosenPlan & {
          element: Repayment;
          /** Less than the offer asks for. */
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
            /** 4 open, 8 paid, 10 failed. */
            paymentStatus: number;
            /** The plan, as the backend has noted it. */
            requestData: unknown;
            madAmount?: number;
            /** The amount is to be asked for. */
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
    /** "SETUP_DONE" straight after a setup. */
    AutoPayStatus: { dataStatus?: 'SETUP_DONE' } | undefined;
    AutoPayTransactions: undefined;
    /** What must be paid before the bill becomes EMIs, as far as it is known. */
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
  // A customer who has closed the card can still owe money.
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
