import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { useRouterState } from './useRouterState';

/** An applicant has none yet, and a customer of UPI alone has another one. */
export const hasHome = (): boolean => useRouterState.getState().leadsHome !== false;

/** Leaves a page for the home. Where there is none, the page from which the customer came is still below. */
export function goHome(
  navigation: Pick<ScreenNavigation, 'navigate' | 'leave'>,
  home: 'HomeScreen' | 'DashBoardHome' = 'HomeScreen',
): void {
  if (hasHome()) navigation.navigate(home);
  else navigation.leave();
}
