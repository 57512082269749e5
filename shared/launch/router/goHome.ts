import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { useRouterState } from './useRouterState';

/** Returns false for customers without the home page of a card: applicants, and customers who only use UPI. */
export const hasHome = (): boolean => useRouterState.getState().leadsHome !== false;

/** Opens the home page. Without a home page, returns to the page from which the customer came. */
export function goHome(
  navigation: Pick<ScreenNavigation, 'navigate' | 'leave'>,
  home: 'HomeScreen' | 'DashBoardHome' = 'HomeScreen',
): void {
  if (hasHome()) navigation.navigate(home);
  else navigation.leave();
}
