import type { AppNavigator } from '../../core/navigation/AppNavigator';
import { isForApplicants } from '../../core/navigation/linkParams';
import { useRouterState } from '../launch/router/useRouterState';
import type { RedirectNavigator } from './RedirectNavigator';

/**
 * Takes somebody without a card to no page that is for card holders alone, but to where their application stands. It is
 * looked at when a page opens: some redirections ask the company first.
 */
export const heedingApplicants = (navigation: RedirectNavigator): RedirectNavigator => ({
  navigate: ((name, ...params) => {
    const isOpen = useRouterState.getState().leadsHome !== false || isForApplicants(name);
    if (isOpen) navigation.navigate(name, ...params);
    else navigation.navigate('StatusScreen');
  }) satisfies AppNavigator['navigate'],
  goBack: () => navigation.goBack(),
  pop: navigation.pop && ((count) => navigation.pop?.(count)),
  get currentRouteName() {
    return navigation.currentRouteName;
  },
});
