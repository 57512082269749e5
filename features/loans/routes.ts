import { type AreaRoutes, noLink } from '../../core/navigation/Routes';
import type { Foreclosure } from '../../shared/emi/details/foreclosure';
import type { LoanTerms } from './application/LoanTerms';
import type { LoanInstalment } from './myLoans/loans';

declare module '../../core/navigation/Routes' {
  interface Routes {
    StartLoanApplication: undefined;
    /** Where those are led who may borrow. */
    EligibleForPlScreen: undefined;
    NonEligiblePlScreen: undefined;
    /** `fromBanner`: a caller who opens it knows already whether the customer may borrow. */
    PlccStory: { fromBanner?: boolean; eligible?: boolean } | undefined;
    /** `terms`: of a loan that was confirmed just now. */
    LoanTransferScreen: { emiId: string; terms?: LoanTerms } | undefined;
    /** `emiId`: of the loan that it waits for. */
    TransactionPendingScreen: { emiId: string } | undefined;
    TransferErrorScreen: undefined;
    MyLoanDashboard: undefined;
    LoanDetails: { singleEmiData: LoanInstalment } | undefined;
    LoanForecloseDetails: { emiData: LoanInstalment } | undefined;
    ForeclosureSuccess: { singleEmiData: LoanInstalment; foreclosure: Foreclosure } | undefined;
    /** `calledFrom`: the account is for the refund of a transaction, not for a loan. */
    BankAccountVerification: { calledFrom: 'RefundTransaction' } | undefined;
    UpiAccountVerification: undefined;
  }
}

export const loansRoutes = {
  StartLoanApplication: () => import('./application/StartLoanApplication'),
  EligibleForPlScreen: () => import('./application/EligibleForPlScreen'),
  NonEligiblePlScreen: () => import('./story/NonEligiblePlScreen'),
  PlccStory: () => import('./story/PlccStory'),
  LoanTransferScreen: noLink(() => import('./outcome/LoanTransferScreen')),
  TransactionPendingScreen: noLink(() => import('./outcome/TransactionPendingScreen')),
  TransferErrorScreen: noLink(() => import('./outcome/TransferErrorScreen')),
  MyLoanDashboard: () => import('./myLoans/MyLoanDashboard'),
  LoanDetails: noLink(() => import('./details/LoanDetails')),
  LoanForecloseDetails: noLink(() => import('./details/LoanForecloseDetails')),
  ForeclosureSuccess: noLink(() => import('./details/ForeclosureSuccess')),
  BankAccountVerification: () => import('./account/BankAccountVerification'),
  UpiAccountVerification: () => import('./account/UpiAccountVerification'),
} satisfies AreaRoutes;
