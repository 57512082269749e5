import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

import type { PreConversionData } from './conversion/PreConversionData';

declare module '../../core/navigation/Routes' {
  interface Routes {
    ConvertToEmi:
      | {
          preConversionData?: PreConversionData;
          /** Counts before the one in the record. */
          downpaymentType?: string;
        }
      | undefined;
    EmiCalculator: OpenParams;
    EmiConvertSuccess:
      | { isBalance?: boolean; calledFrom?: string /** Back leads home. */; redirectToMyEmi?: boolean }
      | undefined;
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
  ConvertToEmi: noLink(() => import('./conversion/ConvertToEmi')),
  EmiCalculator: notBuiltYet,
  EmiConvertSuccess: noLink(() => import('./conversion/EmiConvertSuccess')),
  EmiDetails: noLink(notBuiltYet),
  EmiForecloseSuccess: noLink(notBuiltYet),
  OEMSearchScreen: notBuiltYet,
  SixteenPercentScreen: notBuiltYet,
  EmiStoreDetails: noLink(notBuiltYet),
  DashBoardEmi: notBuiltYet,
  DashboardEmi: notBuiltYet,
  EmiOffersDashboard: notBuiltYet,
} satisfies AreaRoutes;
