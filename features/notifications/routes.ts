import { alsoWithoutCard, type FeatureRoutes } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    /** `returnScreen` is the route that Back opens. Default: the home tab. */
    NotificationsScreen: { returnScreen?: string } | undefined;
  }
}

export const notificationsRoutes = alsoWithoutCard({
  NotificationsScreen: () => import('./inbox/NotificationsScreen'),
} satisfies FeatureRoutes);
