import type { AreaRoutes } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    ExternalLink: { calledFrom?: string } | undefined;
    WebRedirection: { link?: string } | undefined;
  }
}

export const webRoutes = {
  ExternalLink: () => import('./ExternalLink'),
  WebRedirection: () => import('./WebRedirection'),
} satisfies AreaRoutes;
