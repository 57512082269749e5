import { type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';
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
  LoanTransferScreen: noDeepLink(() => import('./outcome/LoanTransferScreen')),
  TransactionPendingScreen: noDeepLink(() => import('./outcome/TransactionPendingScreen')),
  TransferErrorScreen: noDeepLink(() => import('./outcome/TransferErrorScreen')),
  MyLoanDashboard: () => import('./myLoans/MyLoanDashboard'),
  LoanDetails: noDeepLink(() => import('./details/LoanDetails')),
  LoanForecloseDetails: noDeepLink(() => import('./details/LoanForecloseDetails')),
  ForeclosureSuccess: noDeepLink(() => import('./details/ForeclosureSuccess')),
  BankAccountVerification: () => import('./account/BankAccountVerification'),
  UpiAccountVerification: () => import('./account/UpiAccountVerification'),
} satisfies FeatureRoutes;
