import {
  alsoWithoutCard,
  type FeatureRoutes,
  noDeepLink,
  onboardingStep,
  type RouteName,
} from '../../core/navigation/Routes';
import type { PennyChannels } from '../../shared/bank-verification/PennyApiService';
import type { SavedAccount } from '../../shared/bank-verification/savedAccounts';

/** `visit` differs for each visit, so that the page starts with a new state. */
type Channels = (Omit<PennyChannels, 'navigateToscreen'> & { visit?: number }) | undefined;

declare module '../../core/navigation/Routes' {
  interface Routes {
    PennyDropDetails: Channels;
    PennyDropIfsc: Channels;
    /** `isCardHolder` is true for customers who already have a card. Only they can leave this page. */
    PennyDropAppLock: { reason?: string; isCardHolder?: boolean } | undefined;
    ReversePennyStatus: undefined;
    Perfios: undefined;
    PosidexAppLock: undefined;
    /**
     * Page on which the customer adds a bank account. If `isNewAccount` is false, the customer can choose whether
     * refunds go to this account. By default, refunds always go to this account.
     */
    BankAccount: { isNewAccount?: boolean; redirectTo?: RefundCaller } | undefined;
    BankDetails: { accountDetails: readonly SavedAccount[] } | undefined;
    MultipleBanks: undefined;
  }
}

/** Pages that open `BankAccount`, because they need an account for a refund. */
type RefundCaller = Extract<RouteName, 'DeleteAccountInitiate' | 'OutstandingStatusBeforeMigration'>;

export const bankVerificationRoutes = {
  ...alsoWithoutCard({
    Perfios: () => import('./income/Perfios'),
  } satisfies FeatureRoutes),
  PennyDropDetails: onboardingStep(() => import('./drop/PennyDropDetails')),
  PennyDropIfsc: onboardingStep(() => import('./drop/PennyDropIfsc')),
  PennyDropAppLock: onboardingStep(() => import('./locked/PennyDropAppLock')),
  ReversePennyStatus: onboardingStep(() => import('./reverse/ReversePennyStatus')),
  PosidexAppLock: onboardingStep(() => import('./locked/PosidexAppLock')),
  BankAccount: noDeepLink(() => import('./saved/BankAccount')),
  BankDetails: noDeepLink(() => import('./saved/BankDetails')),
  MultipleBanks: () => import('./saved/MultipleBanks'),
} satisfies FeatureRoutes;
