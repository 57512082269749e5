/*
 * Registers the pages of the rewards feature in two halves that must agree: the type of each
 * route's parameters, and the function that loads its page. The parameter types are merged into
 * the app-wide `Routes` interface, so a new page needs an entry in both places. Each page is
 * loaded by a dynamic import, which runs when its function is called and not when this module is
 * evaluated.
 */
import { text } from '../../core/navigation/linkParams';
import { deepLink, type FeatureRoutes } from '../../core/navigation/Routes';

/**
 * Declaration merging adds these keys to the existing interface. `undefined` means that the route
 * takes no parameters.
 */
declare module '../../core/navigation/Routes' {
  interface Routes {
    Rewards: undefined;
    Offers: undefined;
    BenefitsScreen: undefined;
    NewRewards: undefined;
    ReferralProgram: undefined;
    AroundYouCategorySelector: undefined;
    RedeemableTransactions: undefined;
    /** If `searchText` is defined, the search starts as soon as the page opens. */
    RewardBurnSearch: { searchText?: string } | undefined;
    RewardHighlights: undefined;
    /** `selectedIndex` is the tab that opens first. Its value is a key of `ActivityHistoryTabsEnums`. */
    ActivityHistory: { selectedIndex?: string } | undefined;
    FeedbackSubmitted: undefined;
    LifeTimeBurn: undefined;
    ExclusivesScreen: undefined;
    MerchantOffers: undefined;
    TopOfferDetails: undefined;
    DealActivation: undefined;
    DealDetails: undefined;
  }
}

/**
 * `satisfies` checks the shape but keeps the exact keys in the inferred type, which an annotation
 * with `FeatureRoutes` would replace.
 */
export const rewardsRoutes = {
  Rewards: {
    screens: {
      // These three are nested under `Rewards` and share its `bar`, though their parameters are
      // declared at the top level like those of other routes.
      Offers: () => import('./offersTab/OffersScreen'),
      NewRewards: () => import('./dashboard/NewRewards'),
      AroundYouCategorySelector: () => import('./AroundYouCategorySelector'),
    },
    bar: () => import('./RewardsTabBar'),
  },
  BenefitsScreen: () => import('./BenefitsScreen'),
  ReferralProgram: () => import('./referral/ReferralProgram'),
  RedeemableTransactions: () => import('./redeem/RedeemableTransactions'),
  RewardBurnSearch: deepLink(() => import('./burned/RewardBurnSearch'), { searchText: text }),
  RewardHighlights: () => import('./burned/RewardHighlights'),
  ActivityHistory: deepLink(() => import('./history/ActivityHistory'), { selectedIndex: text }),
  FeedbackSubmitted: () => import('./FeedbackSubmitted'),
  LifeTimeBurn: () => import('./burned/LifeTimeBurn'),
  ExclusivesScreen: () => import('./exclusives/ExclusivesScreen'),
  MerchantOffers: () => import('./offerPages/MerchantOffers'),
  TopOfferDetails: () => import('./offerPages/TopOfferDetails'),
  DealActivation: () => import('./deals/DealActivation'),
  DealDetails: () => import('./deals/DealDetails'),
} satisfies FeatureRoutes;
