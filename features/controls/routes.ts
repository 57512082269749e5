import { type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';
import type { CardNetwork } from '../../core/records/PRODUCT_CONSTANTS';
import type { IssuerControl } from '../../shared/controls/issuerControls';
import type { DeclinedTransaction } from './declined/notice';
import type { TokenLimit } from './tokenLimits/useTokenLimits';

interface Return {
  /** Page that the back button opens. The default is the home page. */
  returnScreen?: string;
}

declare module '../../core/navigation/Routes' {
  interface Routes {
    /** `CardControlsNavigator` passes these parameters to its first screen, `MyControls`. */
    CardControlsNavigator: Return | { screen: 'MyControls'; params?: Return } | undefined;
    MyControls: Return | undefined;
    /**
     * Both parameters can contain the network of the card to show, such as "VISA". `network` takes precedence. Without
     * both, the page shows the customer's first card.
     */
    TransactionControls: { network?: string; cardNetwork?: string } | undefined;
    AdvancedCardControls: undefined;
    QuorvelControls: { calledFrom?: string } | undefined;
    AdvancedControls: undefined;
    LockCard: undefined;
    TokenLimits: { modalUi: TokenLimit } | undefined;
    CardControlsOnboarding: { issuerData?: readonly IssuerControl[] } | undefined;
    VelocityDeclineTransaction: undefined;
    ApproveFailedTransaction: undefined;
    /**
     * `network` selects the card, by default the primary card. `resetFlowCardPin` is true if the card already has a
     * PIN.
     */
    SetCardPin: { resetFlowCardPin?: boolean; network?: CardNetwork } | undefined;
    SetCardPinSuccess: undefined;
    /** `transactionData` is the declined payment from the push notification. */
    InternationalTransDeclined: (Return & { transactionData?: DeclinedTransaction }) | undefined;
  }
}

export const controlsRoutes = {
  CardControlsNavigator: {
    swipesBack: true,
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
  CardControlsOnboarding: noDeepLink(() => import('./onboarding/CardControlsOnboarding')),
  VelocityDeclineTransaction: () => import('./approval/velocity/VelocityDeclineTransaction'),
  ApproveFailedTransaction: () => import('./approval/velocity/ApproveFailedTransaction'),
  SetCardPin: noDeepLink(() => import('./pin/SetCardPin')),
  SetCardPinSuccess: noDeepLink(() => import('./pin/SetCardPinSuccess')),
  InternationalTransDeclined: noDeepLink(() => import('./declined/InternationalTransDeclined')),
} satisfies FeatureRoutes;
