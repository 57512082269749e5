import { type AreaRoutes, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    HomeScreen: OpenParams;
    NotificationsScreen: OpenParams;
    ExternalLink: OpenParams;
    WebRedirection: OpenParams;
  }
}

export const homeRoutes = {
  HomeScreen: notBuiltYet,
  NotificationsScreen: notBuiltYet,
  ExternalLink: notBuiltYet,
  WebRedirection: notBuiltYet,
} satisfies AreaRoutes;
