import type { AppNavigator } from '../../core/navigation/AppNavigator';

/** A screen's own navigation object, or `NavigationService` for code outside screens, which has no `pop`. */
export type RedirectNavigator = Pick<AppNavigator, 'navigate' | 'goBack' | 'currentRouteName'> & {
  pop?(count?: number): void;
};
