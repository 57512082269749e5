import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    TopDestinations: OpenParams;
    VynTripsHome: OpenParams;
    VynTripsStory: OpenParams;
    ForexCalculator: OpenParams;
    CountryList: OpenParams;
    CurrencyList: OpenParams;
    AccessSuccessScreen: OpenParams;
    EarlyAccessSignup: OpenParams;
    VynTripNotifyScreen: OpenParams;
    MyTrips: OpenParams;
    TripsMilestone: OpenParams;
    VynTripNavigator: OpenParams;
    SelectDestination: OpenParams;
    SelectTripDatesScreen: OpenParams;
    SelectTripBudgetScreen: OpenParams;
    TripDetailsConfirmationScreen: OpenParams;
    NewTripCreatedScreen: OpenParams;
    TopDestinationBudgetScreen: OpenParams;
    TripDetails: OpenParams;
    WishlistScreen: OpenParams;
  }
}

export const tripsRoutes = {
  TopDestinations: notBuiltYet,
  VynTripsHome: notBuiltYet,
  VynTripsStory: notBuiltYet,
  ForexCalculator: notBuiltYet,
  CountryList: noLink(notBuiltYet),
  CurrencyList: noLink(notBuiltYet),
  AccessSuccessScreen: noLink(notBuiltYet),
  EarlyAccessSignup: notBuiltYet,
  VynTripNotifyScreen: notBuiltYet,
  MyTrips: notBuiltYet,
  TripsMilestone: notBuiltYet,
  VynTripNavigator: notBuiltYet,
  SelectDestination: notBuiltYet,
  SelectTripDatesScreen: notBuiltYet,
  SelectTripBudgetScreen: notBuiltYet,
  TripDetailsConfirmationScreen: notBuiltYet,
  NewTripCreatedScreen: notBuiltYet,
  TopDestinationBudgetScreen: notBuiltYet,
  TripDetails: notBuiltYet,
  WishlistScreen: notBuiltYet,
} satisfies AreaRoutes;
