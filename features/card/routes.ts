import { deepLink, type FeatureRoutes } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    /**
     * Card tab. `autoCopyCardDetails` copies the card number once, and `cardDetailsShow` shows the card details once,
     * as soon as the tab is focused.
     */
    PrimaryControls: { autoCopyCardDetails?: boolean; cardDetailsShow?: boolean } | undefined;
    RupayActivation: undefined;
    DormantAccountClose: undefined;
    CreditScoreImpact: { overdueDays?: number } | undefined;
    /**
     * `calledFrom` is "PN" if a push notification has opened the page. The page then loads the offer again each time it
     * gets the focus.
     */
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
