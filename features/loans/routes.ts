import { type AreaRoutes, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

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
  LoanTransferScreen: notBuiltYet,
  TransactionPendingScreen: notBuiltYet,
  TransferErrorScreen: notBuiltYet,
  LoanDetails: notBuiltYet,
  MyLoanDashboard: notBuiltYet,
  ForeclosureSuccess: notBuiltYet,
  LoanForecloseDetails: notBuiltYet,
  BankAccountVerification: notBuiltYet,
  UpiAccountVerification: notBuiltYet,
} satisfies AreaRoutes;
