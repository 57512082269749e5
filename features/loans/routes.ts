import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    StartLoanApplication: OpenParams;
    EligibleForPlScreen: OpenParams;
    NonEligiblePlScreen: OpenParams;
    PlccStory: OpenParams;
    LoanTransferScreen: OpenParams;
    TransactionPendingScreen: OpenParams;
    TransferErrorScreen: OpenParams;
    LoanDetails: OpenParams;
    MyLoanDashboard: OpenParams;
    ForeclosureSuccess: OpenParams;
    LoanForecloseDetails: OpenParams;
    BankAccountVerification: OpenParams;
    UpiAccountVerification: OpenParams;
  }
}

export const loansRoutes = {
  StartLoanApplication: notBuiltYet,
  EligibleForPlScreen: notBuiltYet,
  NonEligiblePlScreen: notBuiltYet,
  PlccStory: notBuiltYet,
  LoanTransferScreen: noLink(notBuiltYet),
  TransactionPendingScreen: notBuiltYet,
  TransferErrorScreen: notBuiltYet,
  LoanDetails: noLink(notBuiltYet),
  MyLoanDashboard: notBuiltYet,
  ForeclosureSuccess: noLink(notBuiltYet),
  LoanForecloseDetails: noLink(notBuiltYet),
  BankAccountVerification: notBuiltYet,
  UpiAccountVerification: notBuiltYet,
} satisfies AreaRoutes;
