import { text } from '../../core/navigation/linkParams';
import { type AreaRoutes, byLink, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    Rewards: OpenParams;
    Offers: OpenParams;
    BenefitsScreen: OpenParams;
    NewRewards: OpenParams;
    ReferralProgram: OpenParams;
    AroundYouCategorySelector: OpenParams;
    RedeemableTransactions: OpenParams;
    /** What to search for at once. */
    RewardBurnSearch: { searchText?: string } | undefined;
    RewardHighlights: OpenParams;
    /** The tab that it opens with, a value of `ActivityHistoryTabsEnums`. */
    ActivityHistory: { selectedIndex?: string } | undefined;
    FeedbackSubmitted: OpenParams;
    LifeTimeBurn: OpenParams;
    ExclusivesScreen: OpenParams;
    MerchantOffers: OpenParams;
    TopOfferDetails: OpenParams;
    DealActivation: OpenParams;
    DealDetails: OpenParams;
  }
}

export const rewardsRoutes = {
  Rewards: {
    screens: {
      Offers: () => import('./offersTab/OffersScreen'),
      NewRewards: () => import('./dashboard/NewRewards'),
      AroundYouCategorySelector: () => import('./AroundYouCategorySelector'),
    },
    bar: () => import('./RewardsTabBar'),
  },
  BenefitsScreen: () => import('./BenefitsScreen'),
  ReferralProgram: () => import('./referral/ReferralProgram'),
  RedeemableTransactions: () => import('./redeem/RedeemableTransactions'),
  RewardBurnSearch: byLink(() => import('./burned/RewardBurnSearch'), { searchText: text }),
  RewardHighlights: () => import('./burned/RewardHighlights'),
  ActivityHistory: byLink(() => import('./history/ActivityHistory'), { selectedIndex: text }),
  FeedbackSubmitted: () => import('./FeedbackSubmitted'),
  LifeTimeBurn: () => import('./burned/LifeTimeBurn'),
  ExclusivesScreen: () => import('./exclusives/ExclusivesScreen'),
  MerchantOffers: () => import('./offerPages/MerchantOffers'),
  TopOfferDetails: () => import('./offerPages/TopOfferDetails'),
  DealActivation: () => import('./deals/DealActivation'),
  DealDetails: () => import('./deals/DealDetails'),
} satisfies AreaRoutes;
