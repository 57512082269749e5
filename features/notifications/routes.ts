import { alsoWithoutCard, type FeatureRoutes } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    /** `returnScreen`: where Back leads, the home tab unless it says otherwise. */
    NotificationsScreen: { returnScreen?: string } | undefined;
  }
}

export const notificationsRoutes = alsoWithoutCard({
  NotificationsScreen: () => import('./inbox/NotificationsScreen'),
} satisfies FeatureRoutes);
