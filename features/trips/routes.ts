import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';
import type { Country, Currency } from './currencies/countries';

interface EarlyAccess {
  sourceCountryData: { sourceCountryCode: string; sourceCountryName: string };
  destinationCountryData: { destinationCountryCode?: string; destinationCountryName: string };
  startDate: string;
  endDate: string;
}

declare module '../../core/navigation/Routes' {
  interface Routes {
    /** The travel planner: its two tabs, and above them whatever they open. */
    VynTripNavigator: undefined;
    VynTripsHome: undefined;
    Explore: undefined;
    MyTrips: undefined;
    VynTripsStory: undefined;
    TopDestinations: OpenParams;
    TopDestinationBudgetScreen: OpenParams;
    SelectDestination: OpenParams;
    SelectTripDatesScreen: OpenParams;
    SelectTripBudgetScreen: OpenParams;
    TripDetailsConfirmationScreen: OpenParams;
    NewTripCreatedScreen: OpenParams;
    TripDetails: OpenParams;
    WishlistScreen: OpenParams;
    EarlyAccessSignup: undefined;
    VynTripNotifyScreen: undefined;
    AccessSuccessScreen: EarlyAccess | undefined;
    TripsMilestone: undefined;
    ForexCalculator: undefined;
    /** Without `onSelect` there is nobody whom the choice would reach. */
    CurrencyList: { onSelect: (currency: Currency) => void } | undefined;
    CountryList: { onSelect: (country: Country) => void } | undefined;
  }
}

export const tripsRoutes = {
  VynTripNavigator: {
    hasHome: true,
    screens: {
      VynTripsHome: {
        screens: {
          Explore: () => import('./home/VynTripsHome'),
          MyTrips: () => import('./myTrips/MyTrips'),
        },
        bar: () => import('./home/TripTabBar'),
      },
      VynTripsStory: () => import('./home/VynTripsStory'),
      TopDestinations: notBuiltYet,
      TopDestinationBudgetScreen: notBuiltYet,
      SelectDestination: notBuiltYet,
      SelectTripDatesScreen: notBuiltYet,
      SelectTripBudgetScreen: notBuiltYet,
      TripDetailsConfirmationScreen: notBuiltYet,
      NewTripCreatedScreen: notBuiltYet,
      TripDetails: notBuiltYet,
      WishlistScreen: notBuiltYet,
      EarlyAccessSignup: () => import('./earlyAccess/EarlyAccessSignup'),
      VynTripNotifyScreen: () => import('./earlyAccess/VynTripNotifyScreen'),
      AccessSuccessScreen: noLink(() => import('./earlyAccess/AccessSuccessScreen')),
      TripsMilestone: () => import('./home/TripsMilestone'),
    },
  },
  ForexCalculator: () => import('./currencies/ForexCalculator'),
  CurrencyList: noLink(() => import('./currencies/CurrencyList')),
  CountryList: noLink(() => import('./currencies/CountryList')),
} satisfies AreaRoutes;
