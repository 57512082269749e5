import type { AreaRoutes } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    /** `returnScreen`: where Back leads, the home tab unless it says otherwise. */
    NotificationsScreen: { returnScreen?: string } | undefined;
  }
}

export const notificationsRoutes = {
  NotificationsScreen: () => import('./inbox/NotificationsScreen'),
} satisfies AreaRoutes;
