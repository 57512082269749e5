import { alsoWithoutCard, appOnly, type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';

/**
 * Reason why the bank requires a deposit. "metalDeclined": the applicant doesn't meet the bank's criteria.
 * "metalNonServiceable": the bank requires a deposit because of the applicant's location.
 */
export type FdReason = 'metalDeclined' | 'metalNonServiceable';

/**
 * Route parameters of the pages that explain why the applicant needs a deposit. The values come from the approved
 * offer.
 */
export interface ReasonParams {
  /**
   * `reason` is an `FdReason`. `cohortType` is the letter of the applicant's cohort, such as "C". Both are undefined if
   * a push notification opens the page.
   */
  reason?: string;
  cohortType?: string;
  addressChangeAllowed?: unknown;
  /** Unparsed offer from the backend's response. */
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
    /** `type` is the product code of a secured card. */
    LiteWelcome: { type?: string } | undefined;
    SecureErrorPage: undefined;
    LiteOfferScreen: undefined;
    LiteOfferScreen2: undefined;
    FDAmountChange: undefined;
    SelectFDSliderScreen: undefined;
    /** `fdAmount` is the initial amount in rupees. Defaults to the minimum deposit. */
    FDSelection: { fdAmount?: number } | undefined;
    /** `failed` is true if the payment of the deposit has failed. */
    FDSummary: { failed?: boolean } | undefined;
    LiteFdSummary: undefined;
    /** `openCollapseKey` is the key of the section that is open at first. */
    LiteAboutDetails: { openCollapseKey?: string } | undefined;
    QVLDetailsScreen: undefined;
  }
}

/**
 * Deep links can only open the pages about the card. The other pages belong to the application process, and some of
 * them send requests as soon as they open.
 */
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
