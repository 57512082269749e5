import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import type { AppNavigation } from '../../core/navigation/AppNavigation';
import { isStepToCard, paramsByMessage } from '../../core/navigation/linkParams';
import { isRouteName } from '../../core/navigation/navigate';
import { useRouterState } from '../launch/router/useRouterState';
import { openIfAllowed } from './withAccessCheck';

/** Opens the screen that a message of the backend names; each screen copes with missing parameters. */
export function openNamedScreen(
  navigation: Pick<AppNavigation, 'navigate'>,
  name: unknown,
  params?: object,
): void {
  const anywhere = navigation as { navigate(name: string, params?: object): void };
  const handed = isRouteName(name) && paramsByMessage(name, { ...params });
  if (!handed) sendErrorToFirebase(`A redirection names no screen that it may open: ${name}`);
  // An old message, or the bank wants something after all: the router knows.
  else if (isStepToCard(name) && useRouterState.getState().leadsHome) navigation.navigate('StatusScreen');
  else openIfAllowed(name, () => anywhere.navigate(name, params && handed));
}
