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
    /** `calledFrom`: the account is for the refund of a transaction, not for a loan. */
    BankAccountVerification: { calledFrom: 'RefundTransaction' } | undefined;
    UpiAccountVerification: undefined;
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
  BankAccountVerification: () => import('./account/BankAccountVerification'),
  UpiAccountVerification: () => import('./account/UpiAccountVerification'),
} satisfies AreaRoutes;
