import {
  type DeepLinkRule,
  type FeatureRoutes,
  isAlsoWithoutCard,
  pageOf,
  type RouteEntry,
  type RouteName,
  type ScreenLoader,
  screensIn,
} from '../core/navigation/Routes';
import { accountAggregatorRoutes } from '../features/account-aggregator/routes';
import { applicationRoutes } from '../features/application/routes';
import { bankVerificationRoutes } from '../features/bank-verification/routes';
import { billsRoutes } from '../features/bills/routes';
import { campaignsRoutes } from '../features/campaigns/routes';
import { cardRoutes } from '../features/card/routes';
import { cardIssuanceRoutes } from '../features/card-issuance/routes';
import { controlsRoutes } from '../features/controls/routes';
import { decisionRoutes } from '../features/decision/routes';
import { emiRoutes } from '../features/emi/routes';
import { familyRoutes } from '../features/family/routes';
import { fdRoutes } from '../features/fd/routes';
import { fdOfferRoutes } from '../features/fd-offer/routes';
import { homeRoutes } from '../features/home/routes';
import { insightsRoutes } from '../features/insights/routes';
import { kycHubRoutes } from '../features/kyc-hub/routes';
import { launchRoutes } from '../features/launch/routes';
import { loansRoutes } from '../features/loans/routes';
import { nearbyRoutes } from '../features/nearby/routes';
import { notificationsRoutes } from '../features/notifications/routes';
import { ordersRoutes } from '../features/orders/routes';
import { rentRoutes } from '../features/rent/routes';
import { repaymentRoutes } from '../features/repayment/routes';
import { rewardsRoutes } from '../features/rewards/routes';
import { storeRoutes } from '../features/store/routes';
import { subscriptionsRoutes } from '../features/subscriptions/routes';
import { supportRoutes } from '../features/support/routes';
import { transactionsRoutes } from '../features/transactions/routes';
import { tripsRoutes } from '../features/trips/routes';
import { upiRoutes } from '../features/upi/routes';
import { videoKycRoutes } from '../features/video-kyc/routes';
import { webRoutes } from '../features/web/routes';
import { uiRoutes } from '../ui/routes';

declare module '../core/navigation/Routes' {
  interface Routes {
    DashBoardHome: undefined;
  }
}

/** Main tabs, in the order of the tab bar. */
const tabNames = ['HomeScreen', 'PrimaryControls', 'Store', 'Analysis', 'Rewards'] as const;
type TabName = (typeof tabNames)[number];

// The gallery shows all components to developers. Only sandbox builds contain it.
const galleryRoutes: typeof import('../sandbox/gallery/routes').galleryRoutes =
  process.env.EXPO_PUBLIC_SANDBOX === '1' ? require('../sandbox/gallery/routes').galleryRoutes : {};

/** All routes that can be opened by name. Each folder in `features` defines its own routes in `routes.ts`. */
const areaRoutes = {
  ...uiRoutes,
  ...launchRoutes,
  ...homeRoutes,
  ...notificationsRoutes,
  ...webRoutes,
  ...cardRoutes,
  ...controlsRoutes,
  ...transactionsRoutes,
  ...repaymentRoutes,
  ...emiRoutes,
  ...upiRoutes,
  ...rewardsRoutes,
  ...campaignsRoutes,
  ...storeRoutes,
  ...ordersRoutes,
  ...billsRoutes,
  ...subscriptionsRoutes,
  ...applicationRoutes,
  ...decisionRoutes,
  ...kycHubRoutes,
  ...videoKycRoutes,
  ...bankVerificationRoutes,
  ...cardIssuanceRoutes,
  ...fdOfferRoutes,
  ...fdRoutes,
  ...familyRoutes,
  ...loansRoutes,
  ...rentRoutes,
  ...nearbyRoutes,
  ...accountAggregatorRoutes,
  ...insightsRoutes,
  ...tripsRoutes,
  ...supportRoutes,
  ...galleryRoutes,
} satisfies FeatureRoutes;

type NamesIn<Table> = {
  [Name in keyof Table]:
    | Name
    | (Table[Name] extends { screens: infer Screens } | { page: { screens: infer Screens } }
        ? NamesIn<Screens>
        : never);
}[keyof Table];
type None<Names extends never> = Names;
/** Causes a type error if a route has declared its parameters but is missing in `areaRoutes`. */
export type Unregistered = None<Exclude<RouteName, 'DashBoardHome' | NamesIn<typeof areaRoutes>>>;

export const tabRoutes: readonly [TabName, RouteEntry][] = tabNames.map((name) => [name, areaRoutes[name]]);

export const rootRoutes: readonly [string, RouteEntry][] = Object.entries(areaRoutes).filter(
  ([name]) => !(tabNames as readonly string[]).includes(name),
);

type Table = readonly [string, RouteEntry][];

/** Returns the path of each route: the names of the navigators around it, followed by its own name. */
function pathsOf(
  routes: Table,
  above: readonly string[] = [],
  paths: Record<string, readonly string[]> = {},
): Record<string, readonly string[]> {
  for (const [name, entry] of routes) {
    paths[name] = [...above, name];
    pathsOf(screensIn(entry), paths[name], paths);
  }
  return paths;
}

export const routePaths = {
  DashBoardHome: ['DashBoardHome'],
  ...pathsOf(tabRoutes, ['DashBoardHome']),
  ...pathsOf(rootRoutes),
};

const hasHome = (entry: RouteEntry): boolean => {
  const page = pageOf(entry);
  return typeof page === 'object' && 'hasHome' in page;
};
export const stacksWithHome = rootRoutes.filter(([, entry]) => hasHome(entry)).map(([name]) => name);

function loadersOf(routes: Table, loaders: Record<string, ScreenLoader> = {}): Record<string, ScreenLoader> {
  for (const [name, entry] of routes) {
    const page = pageOf(entry);
    if (typeof page === 'function') loaders[name] = page;
    loadersOf(screensIn(entry), loaders);
  }
  return loaders;
}

export const pageLoaders = loadersOf([...tabRoutes, ...rootRoutes]);

/**
 * Returns the deep link rule of each route. A navigator without a rule gets the rule of its first screen, because a
 * link to the navigator opens that screen.
 */
export function linkRulesOf(
  routes: Table,
  above?: Extract<DeepLinkRule, string>,
  rules: Record<string, DeepLinkRule> = {},
): Record<string, DeepLinkRule> {
  for (const [name, entry] of routes) {
    const said = typeof entry === 'object' && 'deepLink' in entry ? entry.deepLink : undefined;
    const own = said === 'appOnly' ? said : (above ?? said);
    const screens = screensIn(entry);
    linkRulesOf(screens, typeof own === 'string' ? own : undefined, rules);
    rules[name] = own ?? (screens.length > 0 ? rules[screens[0][0]] : {});
  }
  return rules;
}

export const linkRules = linkRulesOf([...tabRoutes, ...rootRoutes]);

/**
 * Returns the routes that customers without a card can open. If a navigator is marked with `alsoWithoutCard`, all its
 * screens are included.
 */
const routesWithoutCardIn = (routes: Table, isAbove = false): string[] =>
  routes.flatMap(([name, entry]) => {
    const isOpen = isAbove || isAlsoWithoutCard(entry);
    return [...(isOpen ? [name] : []), ...routesWithoutCardIn(screensIn(entry), isOpen)];
  });

export const routesWithoutCard = routesWithoutCardIn(rootRoutes);
