import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    ConvertToEmi: OpenParams;
    EmiCalculator: OpenParams;
    EmiConvertSuccess: OpenParams;
    EmiDetails: OpenParams;
    EmiForecloseSuccess: OpenParams;
    OEMSearchScreen: OpenParams;
    SixteenPercentScreen: OpenParams;
    EmiStoreDetails: OpenParams;
    DashBoardEmi: OpenParams;
    DashboardEmi: OpenParams;
    EmiOffersDashboard: OpenParams;
  }
}

export const emiRoutes = {
  ConvertToEmi: noLink(notBuiltYet),
  EmiCalculator: notBuiltYet,
  EmiConvertSuccess: noLink(notBuiltYet),
  EmiDetails: noLink(notBuiltYet),
  EmiForecloseSuccess: noLink(notBuiltYet),
  OEMSearchScreen: notBuiltYet,
  SixteenPercentScreen: notBuiltYet,
  EmiStoreDetails: noLink(notBuiltYet),
  DashBoardEmi: notBuiltYet,
  DashboardEmi: notBuiltYet,
  EmiOffersDashboard: notBuiltYet,
} satisfies AreaRoutes;
