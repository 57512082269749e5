import { type AreaRoutes, forEverybody, noLink } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    ExternalLink: { calledFrom?: string } | undefined;
    WebRedirection: { link?: string } | undefined;
  }
}

export const webRoutes = forEverybody({
  ExternalLink: noLink(() => import('./ExternalLink')),
  WebRedirection: noLink(() => import('./WebRedirection')),
} satisfies AreaRoutes);
