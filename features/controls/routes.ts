import { type AreaRoutes, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    CardControlsNavigator: OpenParams;
    QuorvelControls: OpenParams;
    AdvancedControls: OpenParams;
    LockCard: OpenParams;
    TokenLimits: OpenParams;
    VelocityDeclineTransaction: undefined;
    ApproveFailedTransaction: undefined;
    SetCardPin: OpenParams;
    SetCardPinSuccess: OpenParams;
    InternationalTransDeclined: OpenParams;
  }
}

export const controlsRoutes = {
  CardControlsNavigator: notBuiltYet,
  QuorvelControls: notBuiltYet,
  AdvancedControls: notBuiltYet,
  LockCard: notBuiltYet,
  TokenLimits: notBuiltYet,
  VelocityDeclineTransaction: () => import('./approval/velocity/VelocityDeclineTransaction'),
  ApproveFailedTransaction: () => import('./approval/velocity/ApproveFailedTransaction'),
  SetCardPin: notBuiltYet,
  SetCardPinSuccess: notBuiltYet,
  InternationalTransDeclined: notBuiltYet,
} satisfies AreaRoutes;
