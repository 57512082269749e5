/*
 * Adds the parameterless HomeScreen to the route types and imports its page on demand.
 */
import type { FeatureRoutes } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    HomeScreen: undefined;
  }
}

export const homeRoutes = {
  HomeScreen: () => import('./dashboard/DashboardHome'),
} satisfies FeatureRoutes;
