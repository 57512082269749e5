import type { AreaRoutes } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    /** `section` shows that one alone, such as "Buttons". */
    Gallery: { section?: string } | undefined;
  }
}

export const galleryRoutes = {
  Gallery: () => import('./Gallery'),
} satisfies AreaRoutes;
