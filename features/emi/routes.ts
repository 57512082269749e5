import { type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';
import type { PreConversionData } from '../../shared/emi/conversion/PreConversionData';
import type { Foreclosure } from '../../shared/emi/details/foreclosure';
import type { Emi } from '../../shared/emi/Emi';

declare module '../../core/navigation/Routes' {
  interface Routes {
    ConvertToEmi:
      | {
          preConversionData?: PreConversionData;
          /** Type of the down payment. If undefined, the `downPaymentType` in `preConversionData` is used. */
          downpaymentType?: string;
        }
      | undefined;
    EmiConvertSuccess:
      | {
          isBalance?: boolean;
          calledFrom?: string;
          /** True if the back button opens the home tab. The name is misleading: "My EMI" doesn't open. */
          redirectToMyEmi?: boolean;
        }
      | undefined;
    EmiDetails: { singleEmiData: Emi } | undefined;
    EmiForecloseSuccess: { singleEmiData: Emi; emiForeclosureData: Foreclosure } | undefined;
    OEMSearchScreen: undefined;
    SixteenPercentScreen: undefined;
    /** Store as the backend returns it in the list of nearby stores. */
    EmiStoreDetails: { storeData: Record<string, unknown> } | undefined;
    /** Page "My EMI" with two tabs. `DashBoardEmi` and `EmiOffersDashboard` are the tabs. */
    DashboardEmi: undefined;
    DashBoardEmi: undefined;
    EmiOffersDashboard: undefined;
  }
}

export const emiRoutes = {
  ConvertToEmi: noDeepLink(() => import('./conversion/ConvertToEmi')),
  EmiConvertSuccess: noDeepLink(() => import('./conversion/EmiConvertSuccess')),
  EmiDetails: noDeepLink(() => import('./details/EmiDetails')),
  EmiForecloseSuccess: noDeepLink(() => import('./details/EmiForecloseSuccess')),
  OEMSearchScreen: () => import('./stores/OEMSearchScreen'),
  SixteenPercentScreen: () => import('./stores/SixteenPercentScreen'),
  EmiStoreDetails: noDeepLink(() => import('./stores/EmiStoreDetails')),
  DashboardEmi: {
    screens: {
      DashBoardEmi: () => import('./myEmi/DashBoardEmi'),
      EmiOffersDashboard: () => import('./calculator/EmiCalculator'),
    },
    bar: () => import('./myEmi/EmiTabBar'),
  },
} satisfies FeatureRoutes;
