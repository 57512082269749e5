import type { ComponentType } from 'react';

/**
 * The parameters of every route, by name. Each area adds its own routes:
 * `declare module '../../core/navigation/Routes' { interface Routes { … } }`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the areas fill it
export interface Routes {}

export type RouteName = keyof Routes;

/** Parameters of a route whose screen isn't built yet: whatever its callers hand over. */
export type OpenParams = Record<string, unknown> | undefined;

/** `navigate('A')` where A takes no parameters or only optional ones, else `navigate('A', params)`. */
export type ParamsArgument<Name extends RouteName> = undefined extends Routes[Name]
  ? [params?: Routes[Name]]
  : [params: Routes[Name]];

export type ScreenLoader = () => Promise<{ default: ComponentType }>;

/** Stands in an area's routes for a screen that isn't built yet; the app shows one plain page for all. */
export const notBuiltYet = 'not built yet';

/** A navigator with screens of its own; they open by their bare names like all others. */
export interface FeatureStack<Screens = AreaRoutes> {
  screens: Screens;
  /** How its screens enter and leave; the shared slide where nothing is named. */
  transition?: 'slide' | 'fade';
}

export type RouteEntry = ScreenLoader | typeof notBuiltYet | FeatureStack;
export type AreaRoutes = { [Name in RouteName]?: RouteEntry };
