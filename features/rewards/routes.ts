import { text } from '../../core/navigation/linkParams';
import { type AreaRoutes, byLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    Rewards: OpenParams;
    Offers: OpenParams;
    BenefitsScreen: OpenParams;
    NewRewards: OpenParams;
    ReferralProgram: OpenParams;
    AroundYouCategorySelector: OpenParams;
    RedeemableTransactions: OpenParams;
    RewardBurnSearch: OpenParams;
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
      AroundYouCategorySelector: notBuiltYet,
    },
    bar: () => import('./RewardsTabBar'),
  },
  BenefitsScreen: notBuiltYet,
  ReferralProgram: notBuiltYet,
  RedeemableTransactions: () => import('./redeem/RedeemableTransactions'),
  RewardBurnSearch: byLink(notBuiltYet, { searchText: text }),
  RewardHighlights: notBuiltYet,
  ActivityHistory: byLink(() => import('./history/ActivityHistory'), { selectedIndex: text }),
  FeedbackSubmitted: notBuiltYet,
  LifeTimeBurn: notBuiltYet,
  ExclusivesScreen: notBuiltYet,
  MerchantOffers: () => import('./offerPages/MerchantOffers'),
  TopOfferDetails: () => import('./offerPages/TopOfferDetails'),
  DealActivation: () => import('./deals/DealActivation'),
  DealDetails: () => import('./deals/DealDetails'),
} satisfies AreaRoutes;
