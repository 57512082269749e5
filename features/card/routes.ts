import { deepLink, type FeatureRoutes } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    /** Card tab. Each parameter triggers its action once, when the tab gets the focus. */
    PrimaryControls: { autoCopyCardDetails?: boolean; cardDetailsShow?: boolean } | undefined;
    RupayActivation: undefined;
    DormantAccountClose: undefined;
    CreditScoreImpact: { overdueDays?: number } | undefined;
    /** "PN" if a push notification has opened the page. The offer is then loaded again on every visit. */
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
