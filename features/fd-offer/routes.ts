import { alsoWithoutCard, appOnly, type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';

/** Why the bank wants a deposit: by its criteria, or for where the applicant lives. */
export type FdReason = 'metalDeclined' | 'metalNonServiceable';

/** As an approved offer hands it on. */
export interface ReasonParams {
  /** None of the two where a message names the page. */
  reason?: string;
  cohortType?: string;
  addressChangeAllowed?: unknown;
  /** The offer as the backend answered it. */
  data?: Record<string, unknown>;
}

declare module '../../core/navigation/Routes' {
  interface Routes {
    LiteDirectOffer: undefined;
    LiteDirectReason: ReasonParams | undefined;
    SecuredOffer: ReasonParams | undefined;
    LiteNeedMoreInfo: ReasonParams | undefined;
    ModifyFD: undefined;
    AddNominee: undefined;
    ConfirmFD: undefined;
    /** A product code of the secured card. */
    LiteWelcome: { type?: string } | undefined;
    SecureErrorPage: undefined;
    LiteOfferScreen: undefined;
    LiteOfferScreen2: undefined;
    FDAmountChange: undefined;
    SelectFDSliderScreen: undefined;
    /** Rupees; the smallest deposit where nothing is said. */
    FDSelection: { fdAmount?: number } | undefined;
    /** `failed`: a payment of it was. */
    FDSummary: { failed?: boolean } | undefined;
    LiteFdSummary: undefined;
    /** The title of the section that is open. */
    LiteAboutDetails: { openCollapseKey?: string } | undefined;
    QVLDetailsScreen: undefined;
  }
}

/** Steps of an application, some of which act as they open. */
export const fdOfferRoutes = alsoWithoutCard({
  LiteDirectOffer: noDeepLink(() => import('./acceptance/LiteDirectOffer')),
  LiteDirectReason: noDeepLink(() => import('./reason/LiteDirectReason')),
  SecuredOffer: noDeepLink(() => import('./longForm/SecuredOffer')),
  LiteNeedMoreInfo: noDeepLink(() => import('./reason/LiteNeedMoreInfo')),
  ModifyFD: noDeepLink(() => import('./amount/ModifyFD')),
  AddNominee: noDeepLink(() => import('./terms/AddNominee')),
  ConfirmFD: noDeepLink(() => import('./terms/ConfirmFD')),
  LiteWelcome: noDeepLink(() => import('./welcome/LiteWelcome')),
  SecureErrorPage: noDeepLink(() => import('../../ui/errorPages/ErrorScreen')),
  LiteOfferScreen: noDeepLink(() => import('./acceptance/LiteOfferScreen')),
  LiteOfferScreen2: noDeepLink(() => import('./acceptance/LiteOfferScreen2')),
  FDAmountChange: noDeepLink(() => import('./amount/FDAmountChange')),
  SelectFDSliderScreen: noDeepLink(() => import('./amount/SelectFDSliderScreen')),
  FDSelection: noDeepLink(() => import('./amount/FDSelection')),
  FDSummary: noDeepLink(() => import('./summary/FdSummary')),
  LiteFdSummary: appOnly(() => import('./summary/LiteFdSummary')),
  LiteAboutDetails: () => import('./about/LiteAboutDetails'),
  QVLDetailsScreen: () => import('./about/QVLDetailsScreen'),
} satisfies FeatureRoutes);
