import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';
import type { Repayment } from './payment/JusPayHelper';
import type { ListedRepayment } from './payment/RePaymentDetails';

declare module '../../core/navigation/Routes' {
  interface Routes {
    /** `repaymentFlow`: only the minimum amount due can be paid. */
    ConfirmAmount: { repaymentFlow?: boolean } | undefined;
    RePaymentDetails: { element: { item: ListedRepayment } } | undefined;
    RePaymentStatus: { element: Repayment } | undefined;
    OverdueConfirmAmount: OpenParams;
    DownPaymentSuccessScreen: OpenParams;
    EmiRepaymentScreen: OpenParams;
    PaymentConfirmation: OpenParams;
    AutoPay: undefined;
    AutoPayInProgress: undefined;
    ConfirmAutoDebitDetails: undefined;
    AutoPayDetails: undefined;
    AutoPayFetching: undefined;
    /** "SETUP_DONE" straight after a setup. */
    AutoPayStatus: { dataStatus?: 'SETUP_DONE' } | undefined;
    AutoPayTransactions: undefined;
    RepaymentAvail: OpenParams;
    SettlementOptionSelect: OpenParams;
    PayInpartsSchedule: OpenParams;
    RepaymentSettle: OpenParams;
    RepaymentTempScreen: OpenParams;
    QuorvelAccountDetails: OpenParams;
    LRNScreen: OpenParams;
  }
}

export const repaymentRoutes = {
  ConfirmAmount: () => import('./bill/ConfirmAmount'),
  RePaymentDetails: noLink(() => import('./payment/RePaymentDetails')),
  RePaymentStatus: noLink(() => import('./payment/RePaymentStatus')),
  OverdueConfirmAmount: noLink(notBuiltYet),
  DownPaymentSuccessScreen: noLink(notBuiltYet),
  EmiRepaymentScreen: noLink(notBuiltYet),
  PaymentConfirmation: noLink(notBuiltYet),
  AutoPay: () => import('./autoPay/AutoPay'),
  AutoPayInProgress: () => import('./autoPay/AutoPayInProgress'),
  ConfirmAutoDebitDetails: noLink(() => import('./autoPay/ConfirmAutoDebitDetails')),
  AutoPayDetails: () => import('./autoPay/AutoPayDetails'),
  AutoPayFetching: () => import('./autoPay/AutoPayFetching'),
  AutoPayStatus: () => import('./autoPay/AutoPayStatus'),
  AutoPayTransactions: () => import('./autoPay/AutoPayTransactions'),
  RepaymentAvail: notBuiltYet,
  SettlementOptionSelect: noLink(notBuiltYet),
  PayInpartsSchedule: notBuiltYet,
  RepaymentSettle: notBuiltYet,
  RepaymentTempScreen: noLink(notBuiltYet),
  QuorvelAccountDetails: notBuiltYet,
  LRNScreen: notBuiltYet,
} satisfies AreaRoutes;
