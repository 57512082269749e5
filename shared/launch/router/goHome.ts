import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { useRouterState } from './useRouterState';

/**
 * Returns true if the customer has the home page for card holders. Applicants and customers who only use UPI don't have
 * one.
 */
export const hasHome = (): boolean => useRouterState.getState().leadsHome !== false;

/** Opens the home page. If the customer has no home page, goes back to the previous page. */
export function goHome(
  navigation: Pick<ScreenNavigation, 'navigate' | 'leave'>,
  home: 'HomeScreen' | 'DashBoardHome' = 'HomeScreen',
): void {
  if (hasHome()) navigation.navigate(home);
  else navigation.leave();
}
