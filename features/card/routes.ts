import { type AreaRoutes, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    PrimaryControls: OpenParams;
    RupayActivation: OpenParams;
    DormantAccountClose: OpenParams;
    IncreaseLimit: OpenParams;
    PreviousLimitRequests: OpenParams;
  }
}

export const cardRoutes = {
  PrimaryControls: notBuiltYet,
  RupayActivation: notBuiltYet,
  DormantAccountClose: notBuiltYet,
  IncreaseLimit: notBuiltYet,
  PreviousLimitRequests: notBuiltYet,
} satisfies AreaRoutes;
