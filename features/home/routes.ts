import { type AreaRoutes, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    HomeScreen: OpenParams;
    NotificationsScreen: OpenParams;
    ExternalLink: { calledFrom?: string } | undefined;
    WebRedirection: { link?: string } | undefined;
  }
}

export const homeRoutes = {
  HomeScreen: () => import('./DashboardHome'),
  NotificationsScreen: notBuiltYet,
  ExternalLink: () => import('./web/ExternalLink'),
  WebRedirection: () => import('./web/WebRedirection'),
} satisfies AreaRoutes;
