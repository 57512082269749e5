import { type AreaRoutes, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';
import type { Domain } from './limits';
import type { IssuerControl } from './onboarding/issuerControls';
import type { TokenLimit } from './tokenLimits/TokenLimit';

interface Return {
  /** Where Back leads; home by itself. */
  returnScreen?: string;
}

declare module '../../core/navigation/Routes' {
  interface Routes {
    /** Its parameters are those of `MyControls`, its first screen. */
    CardControlsNavigator: Return | { screen: 'MyControls'; params?: Return } | undefined;
    MyControls: Return | undefined;
    /** `network` wins; without either the customer's first card is shown. */
    TransactionControls: { network?: string; cardNetwork?: string } | undefined;
    AdvancedCardControls: undefined;
    QuorvelControls: { openCardControls?: boolean; calledFrom?: string; from?: string } | undefined;
    AdvancedControls: undefined;
    LockCard: undefined;
    TokenLimits: { limitType: Domain; modalUi: TokenLimit } | undefined;
    CardControlsOnboarding: { issuerData?: readonly IssuerControl[] } | undefined;
    VelocityDeclineTransaction: undefined;
    ApproveFailedTransaction: undefined;
    SetCardPin: OpenParams;
    SetCardPinSuccess: OpenParams;
    InternationalTransDeclined: OpenParams;
  }
}

export const controlsRoutes = {
  CardControlsNavigator: {
    screens: {
      MyControls: () => import('./myControls/MyControls'),
      TransactionControls: () => import('./myControls/TransactionControls'),
      AdvancedCardControls: () => import('./myControls/AdvancedCardControls'),
    },
  },
  QuorvelControls: () => import('./classic/QuorvelControls'),
  AdvancedControls: () => import('./classic/AdvancedControls'),
  LockCard: () => import('./classic/LockCard'),
  TokenLimits: () => import('./tokenLimits/TokenLimits'),
  CardControlsOnboarding: () => import('./onboarding/CardControlsOnboarding'),
  VelocityDeclineTransaction: () => import('./approval/velocity/VelocityDeclineTransaction'),
  ApproveFailedTransaction: () => import('./approval/velocity/ApproveFailedTransaction'),
  SetCardPin: notBuiltYet,
  SetCardPinSuccess: notBuiltYet,
  InternationalTransDeclined: notBuiltYet,
} satisfies AreaRoutes;
