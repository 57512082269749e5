import {
  alsoWithoutCard,
  type FeatureRoutes,
  noDeepLink,
  onboardingStep,
  type RouteName,
} from '../../core/navigation/Routes';
import type { PennyChannels } from '../../shared/bank-verification/PennyApiService';
import type { SavedAccount } from '../../shared/bank-verification/savedAccounts';

/** Each visit starts afresh. */
type Channels = (Omit<PennyChannels, 'navigateToscreen'> & { visit?: number }) | undefined;

declare module '../../core/navigation/Routes' {
  interface Routes {
    PennyDropDetails: Channels;
    PennyDropIfsc: Channels;
    /** `isCardHolder`: somebody who has a life in the app beside this. */
    PennyDropAppLock: { reason?: string; isCardHolder?: boolean } | undefined;
    ReversePennyStatus: undefined;
    Perfios: undefined;
    PosidexAppLock: undefined;
    /** `isNewAccount`: it gets money paid back whatever the customer ticks. */
    BankAccount: { isNewAccount?: boolean; redirectTo?: RefundCaller } | undefined;
    BankDetails: { accountDetails: readonly SavedAccount[] } | undefined;
    MultipleBanks: undefined;
  }
}

/** Who needs an account to pay money back to. */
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
