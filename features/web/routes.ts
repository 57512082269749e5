/*
 * Adds two screens and their optional parameters to the app's typed routes, and loads the code of
 * each through a dynamic import.
 */
import { alsoWithoutCard, type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    ExternalLink: { calledFrom?: string } | undefined;
    WebRedirection: { link?: string } | undefined;
  }
}

export const webRoutes = alsoWithoutCard({
  ExternalLink: noDeepLink(() => import('./ExternalLink')),
  WebRedirection: noDeepLink(() => import('./WebRedirection')),
} satisfies FeatureRoutes);
