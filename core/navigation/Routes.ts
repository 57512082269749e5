import type { ComponentType } from 'react';

/**
 * Parameters of every route, by route name. Each feature adds its own routes: `declare module './Routes' { interface
 * Routes { … } }`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the features add their routes
export interface Routes {}

export type RouteName = keyof Routes;

/** Makes the parameters optional if the route doesn't require any: `navigate('A')`, else `navigate('A', params)`. */
export type ParamsArgument<Name extends RouteName> = undefined extends Routes[Name]
  ? [params?: Routes[Name]]
  : [params: Routes[Name]];

export type ScreenLoader = () => Promise<{ default: ComponentType }>;

/** Stack navigator of a feature. Its screens can be opened directly by their own names. */
export interface FeatureStack<Screens = FeatureRoutes> {
  screens: Screens;
  /** Animation when a screen of the stack opens or closes. Default: "slide". */
  transition?: 'slide' | 'fade';
  /**
   * True if Back returns to the first page of the stack, even if a link has opened another page of the stack directly.
   */
  hasHome?: true;
  /**
   * True if customers can go back with a swipe from the left edge, on iPhones only. The swipe doesn't call
   * `onBackPress`, so only the first page of the stack may have its own `onBackPress`. Customers can't swipe back from
   * the first page, or while a `PageCover` covers the page.
   */
  swipesBack?: true;
}

export interface TopTabsProps {
  /** Route name of the selected tab. */
  selected: string;
  onSelect: (name: RouteName) => void;
}

export interface TopTabsBar {
  default: ComponentType<TopTabsProps>;
  /**
   * Returns the tabs that the customer can swipe between, in their order. Without this function, swiping doesn't change
   * the tab.
   */
  swipedTabs?: () => readonly RouteName[];
}

/**
 * Tab navigator of a feature. The feature renders its tab bar with `ui/navigation/TopTabs`. The coloured tab bar
 * extends behind the phone's status bar, so each screen in the tabs needs `barStyle="light-content"`.
 */
export interface FeatureTabs<Screens = FeatureRoutes> {
  screens: Screens;
  bar: () => Promise<TopTabsBar>;
}

type Page = ScreenLoader | FeatureStack | FeatureTabs;

/** Reads a parameter from a deep link. Returns undefined if the value is invalid. */
export type LinkReader<Value = unknown> = (given: unknown) => Value | undefined;

/**
 * Defines how deep links and messages of the backend (push notifications, banners, web pages) may open a route:
 * - An object: deep links and messages may open the route. Deep links may only pass parameters for which the object has
 * a `LinkReader`, a function that checks the value. Messages may pass all parameters except those marked as "appOnly".
 * - "never": deep links may not open the route, but messages may.
 * - "appOnly" instead of an object: neither deep links nor messages may open the route.
 * - "toCard": deep links may not open the route, and messages may open it only while the customer has no card.
 */
export type DeepLinkRule<Params = Record<string, unknown>> =
  { readonly [Name in keyof Params]?: LinkReader<Params[Name]> | 'appOnly' } | 'never' | 'appOnly' | 'toCard';

/**
 * Route table entry. By default, a deep link can open a route but can't pass parameters, because anybody can write a
 * link. A route with required parameters must therefore define a deep link rule.
 */
export type RouteEntry<Params = Record<string, unknown> | undefined> =
  { page: Page; deepLink: DeepLinkRule<NonNullable<Params>> } | (undefined extends Params ? Page : never);

export type FeatureRoutes = { [Name in RouteName]?: RouteEntry<Routes[Name]> };

/** Allows deep links to pass parameters to a page. Example: `deepLink(page, { searchText: text })`. */
export const deepLink = <Opened extends Page, Params>(
  page: Opened,
  params: DeepLinkRule<NoInfer<Params>>,
): { page: Opened; deepLink: DeepLinkRule<Params> } => ({ page, deepLink: params });

/**
 * Prevents deep links from opening a page, or any page of a stack. Use this for steps of a sign-up, for PIN, address
 * and payment pages, and for pages that show or use their parameters unchecked.
 */
export const noDeepLink = <Opened extends Page>(page: Opened): { page: Opened; deepLink: 'never' } => ({
  page,
  deepLink: 'never',
});

/**
 * Prevents deep links and messages of the backend, such as push notifications, from opening a page. Use this for pages
 * that pay, confirm or send something as soon as they open.
 */
export const appOnly = <Opened extends Page>(page: Opened): { page: Opened; deepLink: 'appOnly' } => ({
  page,
  deepLink: 'appOnly',
});

/**
 * Prevents deep links from opening a page. Push notifications and other messages of the backend can open the page only
 * while the customer has no card. Use this for steps of the card application, because a card holder couldn't go back
 * from them.
 */
export const onboardingStep = <Opened extends Page>(page: Opened): { page: Opened; deepLink: 'toCard' } => ({
  page,
  deepLink: 'toCard',
});

const entriesWithoutCard = new WeakSet<object>();

/**
 * Marks pages that customers without a card can use too. For these customers, deep links and messages of the backend,
 * such as push notifications, open only the marked pages and each `onboardingStep`. On marked pages, use `goHome` to
 * open the home page.
 */
export function alsoWithoutCard<Table extends FeatureRoutes>(routes: Table): Table {
  for (const entry of Object.values(routes)) entriesWithoutCard.add(entry);
  return routes;
}

export const isAlsoWithoutCard = (entry: RouteEntry): boolean => entriesWithoutCard.has(entry);

export const pageOf = (entry: RouteEntry): Page =>
  typeof entry === 'object' && 'page' in entry ? entry.page : entry;

/** Returns the screens of a navigator, or an empty array for a single screen. */
export function screensIn(entry: RouteEntry): readonly [string, RouteEntry][] {
  const page = pageOf(entry);
  return typeof page === 'object' ? Object.entries(page.screens) : [];
}
