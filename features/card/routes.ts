import { type AreaRoutes, byLink } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    /** Both ask for something once, when the tab comes into view. */
    PrimaryControls: { autoCopyCardDetails?: boolean; cardDetailsShow?: boolean } | undefined;
    RupayActivation: undefined;
    DormantAccountClose: undefined;
    CreditScoreImpact: { overdueDays?: number } | undefined;
    /** A notification asks to look for the offer again: { PN: 'PN' }. */
    IncreaseLimit: { PN?: string } | undefined;
    PreviousLimitRequests: undefined;
  }
}

export const cardRoutes = {
  PrimaryControls: byLink(() => import('./tab/PrimaryControls'), { autoCopyCardDetails: 'appOnly' }),
  RupayActivation: () => import('./rupay/RupayInfo'),
  DormantAccountClose: () => import('./notices/DormantAccountClose'),
  CreditScoreImpact: () => import('./notices/CreditScoreImpact'),
  IncreaseLimit: () => import('./limit/IncreaseLimit'),
  PreviousLimitRequests: () => import('./limit/PreviousLimitRequests'),
} satisfies AreaRoutes;
