import { alsoWithoutCard, type FeatureRoutes } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    /** `returnScreen` is the page that the back button opens. If undefined, the back button opens the home tab. */
    NotificationsScreen: { returnScreen?: string } | undefined;
  }
}

export const notificationsRoutes = alsoWithoutCard({
  NotificationsScreen: () => import('./inbox/NotificationsScreen'),
} satisfies FeatureRoutes);
