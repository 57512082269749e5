import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';
import type { Foreclosure } from '../../shared/emi/details/foreclosure';
import type { LoanInstalment } from './myLoans/loans';

declare module '../../core/navigation/Routes' {
  interface Routes {
    /** `comingFrom`: with an account that was verified just now. */
    StartLoanApplication: { comingFrom?: 'pennyDrop' } | undefined;
    /** Where those are led who may borrow. */
    EligibleForPlScreen: undefined;
    NonEligiblePlScreen: undefined;
    /** `fromBanner`: whoever opens it knows already whether the customer may borrow. */
    PlccStory: { fromBanner?: boolean; eligible?: boolean } | undefined;
    LoanTransferScreen: OpenParams;
    TransactionPendingScreen: undefined;
    TransferErrorScreen: undefined;
    MyLoanDashboard: { calledFrom?: 'ForeclosureSuccess' } | undefined;
    LoanDetails: { singleEmiData: LoanInstalment } | undefined;
    LoanForecloseDetails: { emiData: LoanInstalment } | undefined;
    ForeclosureSuccess: { singleEmiData: LoanInstalment; foreclosure: Foreclosure } | undefined;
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
  TransactionPendingScreen: noLink(notBuiltYet),
  TransferErrorScreen: noLink(notBuiltYet),
  MyLoanDashboard: () => import('./myLoans/MyLoanDashboard'),
  LoanDetails: noLink(() => import('./details/LoanDetails')),
  LoanForecloseDetails: noLink(() => import('./details/LoanForecloseDetails')),
  ForeclosureSuccess: noLink(() => import('./details/ForeclosureSuccess')),
  BankAccountVerification: () => import('./account/BankAccountVerification'),
  UpiAccountVerification: () => import('./account/UpiAccountVerification'),
} satisfies AreaRoutes;
