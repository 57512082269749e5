import type { FeatureRoutes } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    /**
     * `section` is the title of the only section to show, such as "Buttons". All sections are shown if it is undefined.
     */
    Gallery: { section?: string } | undefined;
    GalleryPayments: undefined;
    GalleryTabs: undefined;
    GalleryFirstTab: undefined;
    GallerySecondTab: undefined;
  }
}

export const galleryRoutes = {
  Gallery: () => import('./Gallery'),
  GalleryPayments: () => import('./GalleryPayments'),
  /** Example of a page with tabs at the top. */
  GalleryTabs: {
    screens: {
      GalleryFirstTab: () => import('./tabs/GalleryTab'),
      GallerySecondTab: () => import('./tabs/GalleryTab'),
    },
    bar: () => import('./tabs/GalleryTabBar'),
  },
} satisfies FeatureRoutes;
