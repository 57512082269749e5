import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { useRouterState } from './useRouterState';

/** Leaves a page for the home. An applicant has none: the step from which they came is still below the page. */
export function goHome(
  navigation: Pick<ScreenNavigation, 'navigate' | 'leave'>,
  home: 'HomeScreen' | 'DashBoardHome' = 'HomeScreen',
): void {
  if (useRouterState.getState().leadsHome === false) navigation.leave();
  else navigation.navigate(home);
}
