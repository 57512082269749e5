import { deepLink, type FeatureRoutes } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    /** Both ask for something once, when the tab comes into view. */
    PrimaryControls: { autoCopyCardDetails?: boolean; cardDetailsShow?: boolean } | undefined;
    RupayActivation: undefined;
    DormantAccountClose: undefined;
    CreditScoreImpact: { overdueDays?: number } | undefined;
    /** "PN": a notification has led here, and the offer is looked for again. */
    IncreaseLimit: { calledFrom?: string } | undefined;
    PreviousLimitRequests: undefined;
  }
}

export const cardRoutes = {
  PrimaryControls: deepLink(() => import('./tab/PrimaryControls'), { autoCopyCardDetails: 'appOnly' }),
  RupayActivation: () => import('./rupay/RupayInfo'),
  DormantAccountClose: () => import('./notices/DormantAccountClose'),
  CreditScoreImpact: () => import('./notices/CreditScoreImpact'),
  IncreaseLimit: () => import('./limit/IncreaseLimit'),
  PreviousLimitRequests: () => import('./limit/PreviousLimitRequests'),
} satisfies FeatureRoutes;
