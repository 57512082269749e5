import { type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';
import type { Foreclosure } from '../../shared/emi/details/foreclosure';
import type { LoanTerms } from './application/LoanTerms';
import type { LoanInstalment } from './myLoans/loans';

declare module '../../core/navigation/Routes' {
  interface Routes {
    StartLoanApplication: undefined;
    EligibleForPlScreen: undefined;
    NonEligiblePlScreen: undefined;
    /**
     * If `fromBanner` is true, the page doesn't load the loan offer. `eligible` must then say whether the customer can
     * get a loan.
     */
    PlccStory: { fromBanner?: boolean; eligible?: boolean } | undefined;
    /** `terms` is only set if the customer has just confirmed the loan. */
    LoanTransferScreen: { emiId: string; terms?: LoanTerms } | undefined;
    TransactionPendingScreen: { emiId: string } | undefined;
    TransferErrorScreen: undefined;
    MyLoanDashboard: undefined;
    LoanDetails: { singleEmiData: LoanInstalment } | undefined;
    LoanForecloseDetails: { emiData: LoanInstalment } | undefined;
    ForeclosureSuccess: { singleEmiData: LoanInstalment; foreclosure: Foreclosure } | undefined;
    /** `calledFrom` is only set if the bank account receives the refund of a transaction instead of a loan. */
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
