import type { AreaRoutes, OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    HomeScreen: OpenParams;
  }
}

export const homeRoutes = {
  HomeScreen: () => import('./dashboard/DashboardHome'),
} satisfies AreaRoutes;
