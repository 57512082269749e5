import type { AreaRoutes, OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    HomeScreen: OpenParams;
    /** `returnScreen`: where Back leads, the home tab unless it says otherwise. */
    NotificationsScreen: { returnScreen?: string } | undefined;
    ExternalLink: { calledFrom?: string } | undefined;
    WebRedirection: { link?: string } | undefined;
  }
}

export const homeRoutes = {
  HomeScreen: () => import('./dashboard/DashboardHome'),
  NotificationsScreen: () => import('./inbox/NotificationsScreen'),
  ExternalLink: () => import('./web/ExternalLink'),
  WebRedirection: () => import('./web/WebRedirection'),
} satisfies AreaRoutes;
