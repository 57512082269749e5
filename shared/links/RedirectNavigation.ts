import type { AppNavigation } from '../../core/navigation/AppNavigation';

/**
 * Navigation object that redirections use: the navigation object of a page, or `NavigationService`, which has no `pop`.
 */
export type RedirectNavigation = Pick<AppNavigation, 'navigate' | 'goBack' | 'currentRouteName'> & {
  pop?(count?: number): void;
};
