import type { AppNavigation } from '../../core/navigation/AppNavigation';

/** Navigation object of a screen, or `NavigationService` outside of screens, which has no `pop`. */
export type RedirectNavigation = Pick<AppNavigation, 'navigate' | 'goBack' | 'currentRouteName'> & {
  pop?(count?: number): void;
};
