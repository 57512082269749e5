import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import type { AppNavigation } from '../../core/navigation/AppNavigation';
import { isStepToCard, paramsByMessage } from '../../core/navigation/linkParams';
import { isRouteName } from '../../core/navigation/navigate';
import { useRouterState } from '../launch/router/useRouterState';
import { openIfAllowed } from './withAccessCheck';

/**
 * Opens the page `name` for a push notification, a banner or a web page. Does nothing if they aren't allowed to open
 * this page.
 */
export function openNamedScreen(
  navigation: Pick<AppNavigation, 'navigate'>,
  name: unknown,
  params?: object,
): void {
  const anywhere = navigation as { navigate(name: string, params?: object): void };
  const handed = isRouteName(name) && paramsByMessage(name, { ...params });
  if (!handed) sendErrorToFirebase(`A redirection can’t open this page: ${name}`);
  // The page is a step of the card application, but the customer already has a card. `StatusScreen` opens the right
  // page instead.
  else if (isStepToCard(name) && useRouterState.getState().leadsHome) navigation.navigate('StatusScreen');
  else openIfAllowed(name, () => anywhere.navigate(name, params && handed));
}
