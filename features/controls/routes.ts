import { type AreaRoutes, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    CardControlsNavigator: OpenParams;
    QuorvelControls: OpenParams;
    AdvancedControls: OpenParams;
    LockCard: OpenParams;
    TokenLimits: OpenParams;
    VelocityDeclineTransaction: OpenParams;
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
  VelocityDeclineTransaction: notBuiltYet,
  SetCardPin: notBuiltYet,
  SetCardPinSuccess: notBuiltYet,
  InternationalTransDeclined: notBuiltYet,
} satisfies AreaRoutes;
