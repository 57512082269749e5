import type { FeatureRoutes } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    /** `section` shows that one alone, such as "Buttons". */
    Gallery: { section?: string } | undefined;
    GalleryPayments: undefined;
    GalleryTabs: undefined;
    GalleryFirstTab: undefined;
    GallerySecondTab: undefined;
  }
}

export const galleryRoutes = {
  Gallery: () => import('./Gallery'),
  /** A page that sells something. */
  GalleryPayments: () => import('./GalleryPayments'),
  /** A feature with tabs on top. */
  GalleryTabs: {
    screens: {
      GalleryFirstTab: () => import('./tabs/GalleryTab'),
      GallerySecondTab: () => import('./tabs/GalleryTab'),
    },
    bar: () => import('./tabs/GalleryTabBar'),
  },
} satisfies FeatureRoutes;
