interface Redirect {
  redirectType: string;
  redirectValue: string;
  redirectParam?: Record<string, unknown>;
}

interface MigrationMessage {
  title: string;
  subTitle: string;
  btnText: string;
  msgType: string;
}

interface BenefitsTab {
  type: string;
  tabImageActive: string;
  tabImageInActive: string;
  data: { title: string; subtitle: string; imageUrl: string }[];
}

/** Shortcut to a page or feature. Without an `iconUrl`, the app uses its own icon. */
export interface PaySectionItem extends Redirect {
  title: string;
  iconUrl?: string;
  shadowColorCode: string;
}

export interface PaySection {
  title: string;
  active: boolean;
  items: readonly PaySectionItem[];
  viewAll: Redirect & { ctaName: string; title: string; active: boolean };
  upi?: { safetyTips?: Redirect & { title: string } };
}

/** Settings that the backend can change without a new version of the app. */
export interface RemoteConfigValues {
  /** True if people who haven't received an offer may also apply for a card. */
  isDirectFlowOpen: boolean;
  /** Delay before the page `ApplicationStatus` fetches the status of the card application, in milliseconds. */
  qvApplicationFetchTime: number;
  trackCardPlastic: boolean;
  liteReasonScreenType: string;
  reservedScreen: { isFlowPaused: boolean; modalText: string[]; expiredText: string[] };
  quorvelLite: Record<string, unknown>;
  quorvelBenefits: { benefitsTab: BenefitsTab[] };
  quorvelActivityTabs: Record<string, unknown>;
  quorvelDeviceIdConfig: { isEnabled: boolean };
  quorvelFilters: Record<string, unknown>;
  migration: {
    showLater?: boolean;
    cohortCodeForDirectStatus?: string[];
    cohortMessageObj?: {
      cohortMessages: Record<string, MigrationMessage>;
      standardMessaging: MigrationMessage;
    };
  };
  /**
   * Settings for family cards. The texts to share contain "<addonname>", which is replaced by the family member's first
   * name.
   */
  myfamily: {
    link: string;
    addonLimit: number;
    shareText: string;
    shareTextMetal: string;
    shareTextRemindRegular: string;
  };
  cibilNotFoundStatus: string[];
  interestRateChangeData: {
    show: boolean;
    enabledBanks: string[];
    effectiveDate: string;
    text: string;
    publishDate: string;
  };
  showLiteNeedMoreInfoScreen: boolean;
  userReviewData: { review: string; name: string }[];
  emiDashboardText: { convertToEmiText: string; emiConvertBannerText: string };
  store: {
    /**
     * Link preview of a shared product: title, text and image. The texts can contain the placeholders "<name>" and
     * "<tagLine>".
     */
    shareConfig: { title: string; descriptionText: string; imageUrl?: string };
    /** Gift themes that replace the ones built into the app. */
    shareThemeData?: { title: string; text: string }[];
    personalNoteEnabled: boolean;
  };
  showHelpIconForDashboard: boolean;
  engageBannerOptIn: boolean;
  /** Campaign banners on iOS: 0 hides the banners, 1 shows them immediately, 2 shows them after a delay. */
  iOSBannerVisibility: number;
  vynCashTnC: string;
  showVynCashLottieBanner: boolean;
  vynCashProceedCtaText: { amount: string; reviewDetail: string };
  isWhatsappConsentMandatory: boolean;
  showOfferOnEmiConvertSuccess: boolean;
  vynTripFaqAdded: boolean;
  creditLimitIncreaseBannerText: string;
  topPicksOffersForYou: boolean;
  tripBudgetSliderLimit: { lowerLimit: number; upperLimit: number };
  repaymentDashboardData: Record<string, unknown>;
  showOldAppleLogin: boolean;
  aroundYouOldConfig: boolean;
  tokenControl: boolean;
  newTickingDealsBadge: boolean;
  showVorEdovBanner: boolean;
  offersSectionConfig: { HomeScreen?: { viewAll?: Redirect; items?: unknown[] } };
  paySectionConfig: { HomeScreen?: PaySection };
  overduePartialPaymentFlow: string;
  repInbound: boolean;
  showNetEffectivePriceInPhysicalGoods: boolean;

  /** True if product analytics records which pages customers open and which buttons they press. */
  trackEventsOnPostHog: boolean;
  /** UPI AutoPay settings. Empty as long as the card issuer doesn't support UPI AutoPay. */
  repaymentConfig: { autopayMethods?: string[]; upiAutoPayLimit?: number };
}

/** Returns the default configuration. The app uses these values until the remote configuration is loaded. */
export const remoteDefaults = (): RemoteConfigValues => ({
  isDirectFlowOpen: true,
  qvApplicationFetchTime: 5000,
  trackCardPlastic: true,
  liteReasonScreenType: 'LiteDirectReason',
  reservedScreen: {
    isFlowPaused: false,
    modalText: [
      'We have reserved a metal card for you, but we can’t process your application yet.',
      'We’ll tell you when you can continue your application. You don’t need to do anything now.',
    ],
    expiredText: ['We check every month if we can offer you a card. We’ll tell you when we can.'],
  },
  quorvelLite: {},
  quorvelBenefits: {
    benefitsTab: [
      {
        type: 'Rewards',
        tabImageActive: '',
        tabImageInActive: '',
        data: [
          { title: 'Earn points on every purchase', subtitle: 'Your points never expire', imageUrl: '' },
          {
            title: '5X points in your top 2 categories',
            subtitle: 'Your top 2 spending categories can change every month',
            imageUrl: '',
          },
        ],
      },
      {
        type: 'Safety',
        tabImageActive: '',
        tabImageInActive: '',
        data: [
          {
            title: 'Lock your card in the app',
            subtitle: 'You can unlock your card again at any time',
            imageUrl: '',
          },
          {
            title: 'Set your own spending limits',
            subtitle: 'Choose limits for stores, online payments and payments abroad',
            imageUrl: '',
          },
        ],
      },
    ],
  },
  quorvelActivityTabs: {},
  quorvelDeviceIdConfig: { isEnabled: true },
  quorvelFilters: {},
  migration: { showLater: true, cohortCodeForDirectStatus: [] },
  myfamily: {
    link: '',
    addonLimit: 3,
    shareText:
      'Hi <addonname>, I want to give you a Quorvel add-on card. Please install the Quorvel app to get it.',
    shareTextMetal:
      'Hi <addonname>, I want to give you a Quorvel metal add-on card. Please install the Quorvel app to get it.',
    shareTextRemindRegular:
      'Hi <addonname>, please complete the steps in the Quorvel app to get your add-on card.',
  },
  cibilNotFoundStatus: ['NSSS', 'NNSS'],
  interestRateChangeData: { show: false, enabledBanks: [], effectiveDate: '', text: '', publishDate: '' },
  showLiteNeedMoreInfoScreen: false,
  userReviewData: [],
  emiDashboardText: {
    convertToEmiText: 'Convert to EMI',
    emiConvertBannerText: 'Earn rewards for inviting friends',
  },
  store: {
    shareConfig: { title: '<name>', descriptionText: '<tagLine>' },
    personalNoteEnabled: true,
  },
  showHelpIconForDashboard: true,
  engageBannerOptIn: false,
  iOSBannerVisibility: 1,
  vynCashTnC: '',
  showVynCashLottieBanner: false,
  vynCashProceedCtaText: { amount: 'Proceed', reviewDetail: 'Proceed' },
  isWhatsappConsentMandatory: false,
  showOfferOnEmiConvertSuccess: true,
  vynTripFaqAdded: true,
  creditLimitIncreaseBannerText: 'You can get a higher credit limit',
  topPicksOffersForYou: false,
  tripBudgetSliderLimit: { lowerLimit: 10_000, upperLimit: 500_000 },
  repaymentDashboardData: {},
  showOldAppleLogin: false,
  aroundYouOldConfig: false,
  tokenControl: true,
  newTickingDealsBadge: false,
  showVorEdovBanner: false,
  offersSectionConfig: { HomeScreen: { viewAll: { redirectType: 'SCREEN', redirectValue: 'Offers' } } },
  paySectionConfig: {
    HomeScreen: {
      title: 'Pay',
      active: true,
      items: [],
      viewAll: { ctaName: '', title: 'Pay', active: false, redirectType: '', redirectValue: '' },
    },
  },
  overduePartialPaymentFlow: '',
  repInbound: false,
  showNetEffectivePriceInPhysicalGoods: true,

  trackEventsOnPostHog: false,
  repaymentConfig: {},
});
