import type { ComponentType } from 'react';

/**
 * The parameters of every route, by name. Each area adds its own routes:
 * `declare module './Routes' { interface Routes { … } }`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the areas fill it
export interface Routes {}

export type RouteName = keyof Routes;

/** `navigate('A')` where A takes no parameters or only optional ones, else `navigate('A', params)`. */
export type ParamsArgument<Name extends RouteName> = undefined extends Routes[Name]
  ? [params?: Routes[Name]]
  : [params: Routes[Name]];

export type ScreenLoader = () => Promise<{ default: ComponentType }>;

/** A navigator with screens of its own; they open by their bare names like all others. */
export interface FeatureStack<Screens = FeatureRoutes> {
  screens: Screens;
  /** How its screens enter and leave; the shared slide where nothing is named. */
  transition?: 'slide' | 'fade';
  /** A customer who comes to one of its pages from outside finds the first one below it. */
  hasHome?: true;
  /**
   * True if a swipe from the left edge goes back on iPhones. The swipe skips `onBackPress`, so every page above the
   * first one must leave by `goBack()` alone.
   */
  swipesBack?: true;
}

export interface TopTabsProps {
  /** The tab that shows. */
  selected: string;
  onSelect: (name: RouteName) => void;
}

export interface TopTabsBar {
  default: ComponentType<TopTabsProps>;
  /** Between which tabs a swipe leads now, in their order. Without it none does. */
  swipedTabs?: () => readonly RouteName[];
}

/**
 * The same with its screens as tabs under a bar, which the area draws with `ui/navigation/TopTabs`. The bar stands on
 * the status bar's ground, so the screens under it say `barStyle="light-content"`.
 */
export interface FeatureTabs<Screens = FeatureRoutes> {
  screens: Screens;
  bar: () => Promise<TopTabsBar>;
}

type Page = ScreenLoader | FeatureStack | FeatureTabs;

/** Finds a parameter in what a link says; where that makes no sense the page gets none. */
export type LinkReader<Value = unknown> = (given: unknown) => Value | undefined;

/**
 * What a link may hand a route, by parameter, or that none opens it. "appOnly", for a route or for one parameter: nor
 * does any message, be it the backend's own push, banner or web page. "toCard": a message only as long as the customer
 * has no card.
 */
export type DeepLinkRule<Params = Record<string, unknown>> =
  { readonly [Name in keyof Params]?: LinkReader<Params[Name]> | 'appOnly' } | 'never' | 'appOnly' | 'toCard';

/**
 * Links are written by anybody. One that names a route opens it without parameters, so a page must cope with none;
 * a route that can't do without them has to say which it takes from links, or that it isn't opened by them.
 */
export type RouteEntry<Params = Record<string, unknown> | undefined> =
  { page: Page; deepLink: DeepLinkRule<NonNullable<Params>> } | (undefined extends Params ? Page : never);

export type FeatureRoutes = { [Name in RouteName]?: RouteEntry<Routes[Name]> };

/** `searchText: text`: a link may hand these parameters to the page, each as its reader finds it. */
export const deepLink = <Opened extends Page, Params>(
  page: Opened,
  params: DeepLinkRule<NoInfer<Params>>,
): { page: Opened; deepLink: DeepLinkRule<Params> } => ({ page, deepLink: params });

/**
 * No link opens the page by its name, nor the pages in it if it is a stack. For what is a step of a sign-up, a PIN, an
 * address or a payment, or shows or goes on with what it is handed.
 */
export const noDeepLink = <Opened extends Page>(page: Opened): { page: Opened; deepLink: 'never' } => ({
  page,
  deepLink: 'never',
});

/** The same for every message. For what pays, confirms or sends as it opens: a customer's press has to come before. */
export const appOnly = <Opened extends Page>(page: Opened): { page: Opened; deepLink: 'appOnly' } => ({
  page,
  deepLink: 'appOnly',
});

/**
 * No link either, and no message once the customer has the card: a step on the way there has nothing behind it that a
 * card holder could go back to.
 */
export const onboardingStep = <Opened extends Page>(page: Opened): { page: Opened; deepLink: 'toCard' } => ({
  page,
  deepLink: 'toCard',
});

const entriesWithoutCard = new WeakSet<object>();

/**
 * Pages that also somebody without a card has use for. Any other page is for card holders, unless it is an `onboardingStep`:
 * messages and links take applicants to none of these. What leads home from such a page is `goHome`.
 */
export function alsoWithoutCard<Table extends FeatureRoutes>(routes: Table): Table {
  for (const entry of Object.values(routes)) entriesWithoutCard.add(entry);
  return routes;
}

export const isAlsoWithoutCard = (entry: RouteEntry): boolean => entriesWithoutCard.has(entry);

export const pageOf = (entry: RouteEntry): Page =>
  typeof entry === 'object' && 'page' in entry ? entry.page : entry;

/** What a navigator holds; a screen holds none. */
export function screensIn(entry: RouteEntry): readonly [string, RouteEntry][] {
  const page = pageOf(entry);
  return typeof page === 'object' ? Object.entries(page.screens) : [];
}
