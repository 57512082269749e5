import { type AreaRoutes, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    ConfirmAmount: OpenParams;
    RePaymentDetails: OpenParams;
    RePaymentStatus: OpenParams;
    OverdueConfirmAmount: OpenParams;
    DownPaymentSuccessScreen: OpenParams;
    EmiRepaymentScreen: OpenParams;
    PaymentConfirmation: OpenParams;
    AutoPay: OpenParams;
    AutoPayInProgress: OpenParams;
    ConfirmAutoDebitDetails: OpenParams;
    AutoPayDetails: OpenParams;
    AutoPayFetching: OpenParams;
    AutoPayStatus: OpenParams;
    AutoPayTransactions: OpenParams;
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
  ConfirmAmount: notBuiltYet,
  RePaymentDetails: notBuiltYet,
  RePaymentStatus: notBuiltYet,
  OverdueConfirmAmount: notBuiltYet,
  DownPaymentSuccessScreen: notBuiltYet,
  EmiRepaymentScreen: notBuiltYet,
  PaymentConfirmation: notBuiltYet,
  AutoPay: notBuiltYet,
  AutoPayInProgress: notBuiltYet,
  ConfirmAutoDebitDetails: notBuiltYet,
  AutoPayDetails: notBuiltYet,
  AutoPayFetching: notBuiltYet,
  AutoPayStatus: notBuiltYet,
  AutoPayTransactions: notBuiltYet,
  RepaymentAvail: notBuiltYet,
  SettlementOptionSelect: notBuiltYet,
  PayInpartsSchedule: notBuiltYet,
  RepaymentSettle: notBuiltYet,
  RepaymentTempScreen: notBuiltYet,
  QuorvelAccountDetails: notBuiltYet,
  LRNScreen: notBuiltYet,
} satisfies AreaRoutes;
