import type { AppNavigation } from '../../core/navigation/AppNavigation';

/** Navigation object of a page. Outside of pages, use `NavigationService`, which has no `pop`. */
export type RedirectNavigation = Pick<AppNavigation, 'navigate' | 'goBack' | 'currentRouteName'> & {
  pop?(count?: number): void;
};
