import type { AppNavigation } from '../../core/navigation/AppNavigation';

/** A screen's own navigation object, or `NavigationService` for code outside screens, which has no `pop`. */
export type RedirectNavigation = Pick<AppNavigation, 'navigate' | 'goBack' | 'currentRouteName'> & {
  pop?(count?: number): void;
};
