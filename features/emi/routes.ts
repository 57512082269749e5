import { type AreaRoutes, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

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
  ConvertToEmi: notBuiltYet,
  EmiCalculator: notBuiltYet,
  EmiConvertSuccess: notBuiltYet,
  EmiDetails: notBuiltYet,
  EmiForecloseSuccess: notBuiltYet,
  OEMSearchScreen: notBuiltYet,
  SixteenPercentScreen: notBuiltYet,
  EmiStoreDetails: notBuiltYet,
  DashBoardEmi: notBuiltYet,
  DashboardEmi: notBuiltYet,
  EmiOffersDashboard: notBuiltYet,
} satisfies AreaRoutes;
