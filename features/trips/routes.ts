/*
 * Declares the travel planner's pages twice: as types, with the parameters that each page takes,
 * and as values, with the function that loads it. The types are merged into the app-wide `Routes`
 * interface, so `navigate` calls can be checked against them. `tripsRoutes` nests the pages of the
 * planner in one navigator and keeps the currency pages outside it. A new page needs an entry in
 * both places.
 */
import { id } from '../../core/navigation/linkParams';
import { deepLink, type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';
import type { Country, Currency } from './currencies/countries';

/**
 * What the success page of the early access sign-up receives. The country code can be missing, but
 * the name is required.
 */
interface EarlyAccess {
  destinationCountryData: { destinationCountryCode?: string; destinationCountryName: string };
  startDate: string;
  endDate: string;
}

/**
 * Module augmentation: TypeScript adds these members to the existing interface. The path must
 * resolve to the same module as the import above, otherwise the routes would not be merged.
 */
declare module '../../core/navigation/Routes' {
  interface Routes {
    /** Travel planner: a navigator with two tabs, and the pages that open from these tabs. */
    VynTripNavigator: undefined;
    VynTripsHome: undefined;
    Explore: undefined;
    MyTrips: undefined;
    VynTripsStory: undefined;
    TopDestinations: undefined;
    TopDestinationBudgetScreen: undefined;
    /** The steps of creating a trip have no parameters, because they share their data in `useTripCreationStore`. */
    SelectDestination: undefined;
    SelectTripDatesScreen: undefined;
    SelectTripBudgetScreen: undefined;
    TripDetailsConfirmationScreen: undefined;
    NewTripCreatedScreen: undefined;
    /**
     * The parameters may be absent, so the page must cope with being opened without a `tripId`.
     */
    TripDetails: { tripId: string } | undefined;
    WishlistScreen: undefined;
    EarlyAccessSignup: undefined;
    VynTripNotifyScreen: undefined;
    AccessSuccessScreen: EarlyAccess | undefined;
    TripsMilestone: undefined;
    ForexCalculator: undefined;
    /**
     * `onSelect` is called with the currency or country that the customer has chosen. Without `onSelect`, the choice
     * has no effect.
     */
    CurrencyList: { onSelect: (currency: Currency) => void } | undefined;
    /**
     * The callback is a function, which can't be written into a link. The list pages are therefore
     * wrapped in `noDeepLink` below.
     */
    CountryList: { onSelect: (country: Country) => void } | undefined;
  }
}

/**
 * `satisfies` checks the shape but keeps the exact type of the object, including the names of its
 * routes.
 */
export const tripsRoutes = {
  VynTripNavigator: {
    hasHome: true,
    screens: {
      VynTripsHome: {
        screens: {
          // Each page is imported inside a function, so its module is loaded when that function is
          // called and not together with the routes.
          Explore: () => import('./home/VynTripsHome'),
          MyTrips: () => import('./myTrips/MyTrips'),
        },
        // The tab bar belongs to the inner navigator with the two tabs, not to the pages around
        // it.
        bar: () => import('./home/TripTabBar'),
      },
      VynTripsStory: () => import('./home/VynTripsStory'),
      TopDestinations: () => import('./destinations/TopDestination'),
      TopDestinationBudgetScreen: () => import('./destinations/TopDestinationBudgetScreen'),
      SelectDestination: () => import('./creation/SelectDestination'),
      SelectTripDatesScreen: () => import('./creation/SelectTripDatesScreen'),
      SelectTripBudgetScreen: () => import('./creation/SelectTripBudgetScreen'),
      TripDetailsConfirmationScreen: () => import('./creation/TripDetailsConfirmationScreen'),
      NewTripCreatedScreen: () => import('./creation/NewTripCreatedScreen'),
      TripDetails: deepLink(() => import('./details/TripDetails'), { tripId: id }),
      WishlistScreen: () => import('./wishlist/WishlistScreen'),
      EarlyAccessSignup: () => import('./earlyAccess/EarlyAccessSignup'),
      VynTripNotifyScreen: () => import('./earlyAccess/VynTripNotifyScreen'),
      AccessSuccessScreen: noDeepLink(() => import('./earlyAccess/AccessSuccessScreen')),
      TripsMilestone: () => import('./home/TripsMilestone'),
    },
  },
  // These pages are siblings of the navigator, so they can be opened without going through the
  // travel planner's home.
  ForexCalculator: () => import('./currencies/ForexCalculator'),
  CurrencyList: noDeepLink(() => import('./currencies/CurrencyList')),
  CountryList: noDeepLink(() => import('./currencies/CountryList')),
} satisfies FeatureRoutes;
