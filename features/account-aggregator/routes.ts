/*
 * Declares the pages for sharing bank accounts and for showing balances, with the parameters that
 * each page accepts and the module that contains it. The declarations extend the app's `Routes`
 * interface, so the compiler can check page names and parameters wherever the app navigates. The
 * pages form two groups, `AccountAggregator` and `TrackBalance`, and a page's module is imported
 * when its function is called.
 */
import { appOnly, type FeatureRoutes, noDeepLink, type RouteName } from '../../core/navigation/Routes';
import type { BtnType } from '../../shared/account-aggregator/btnTypes';
import type { Bank } from './aggregatorRequests';
import type { TrackedAccount } from './balances/trackedAccounts';
import type { LinkedAccount } from './finvu/SessionData';

/** `returnScreen` is the page that opens if there are no balances to show yet. */
type AfterConsent = { btnType?: BtnType; returnScreen?: OpenScreen } | undefined;
/**
 * `Extract` keeps just the names that exist in `RouteName`. If one of these pages is renamed, its
 * old name drops out of this type and code that still passes it no longer compiles.
 */
type OpenScreen = Extract<RouteName, 'HomeScreen' | 'Analysis'>;
type AtBank = { selectedBank: Bank } | undefined;

/**
 * Merges with the interface in the core module. A page must be listed here and in
 * `accountAggregatorRoutes`. Where the type includes `undefined`, the page can open without
 * parameters and has to cope with that.
 */
declare module '../../core/navigation/Routes' {
  interface Routes {
    AccountAggregator: undefined;
    AccountAggregatorLoader: undefined;
    AccountAggregatorOTP: undefined;
    AccountAggregatorBanks: undefined;
    AccountAggregatorLinkedAccounts: undefined;
    AccountAggregatorDiscoveredAccounts: AtBank;
    AccountAggregatorConsent: { userLinkedAccounts: readonly LinkedAccount[] } | undefined;
    AccountAggregatorLinking: undefined;
    AccountAggregatorAccountNotFound: AtBank;
    AccountAggregatorAlternateMobileNumber: undefined;
    AccountAggregatorErrorScreen: undefined;
    /**
     * `useExits` opens the group by this name with `btnType` and `returnScreen`, so the group
     * accepts the same parameters as `AccountsLoader`.
     */
    TrackBalance: AfterConsent;
    AccountsLoader: AfterConsent;
    /** True while the data of some accounts is still being fetched. */
    AccountList: { showPendingBar?: boolean } | undefined;
    AccountDetails: { account: TrackedAccount } | undefined;
    TrackBalanceIntro: undefined;
  }
}

export const accountAggregatorRoutes = {
  // Deep links can't open this page, because it connects to the account aggregator as soon as it opens.
  AccountAggregator: noDeepLink({
    transition: 'fade',
    screens: {
      // Navigation uses the key, which can differ from the file name: `AccountAggregatorLoader` is
      // in `AALoader`.
      AccountAggregatorLoader: () => import('./journey/AALoader'),
      AccountAggregatorOTP: () => import('./journey/AccountAggregatorOTP'),
      AccountAggregatorBanks: () => import('./banks/AccountAggregatorBanks'),
      AccountAggregatorLinkedAccounts: () => import('./journey/LinkedAccounts'),
      AccountAggregatorDiscoveredAccounts: () => import('./banks/DiscoveredAccounts'),
      AccountAggregatorConsent: () => import('./consent/AccountAggregatorConsent'),
      AccountAggregatorLinking: appOnly(() => import('./consent/AccountAggregatorLinking')),
      AccountAggregatorAccountNotFound: () => import('./banks/AccountAggregatorAccountNotFound'),
      AccountAggregatorAlternateMobileNumber: () => import('./banks/AccountAggregatorAlternateMobileNumber'),
      AccountAggregatorErrorScreen: () => import('./journey/AccountAggregatorErrorScreen'),
    },
  }),
  TrackBalance: {
    screens: {
      AccountsLoader: () => import('./balances/AccountsLoader'),
      AccountList: () => import('./balances/AccountList'),
      AccountDetails: noDeepLink(() => import('./balances/TrackedAccountDetails')),
      TrackBalanceIntro: () => import('./balances/TrackBalanceIntro'),
    },
  },
} satisfies FeatureRoutes;
