import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import type { AppNavigation } from '../../core/navigation/AppNavigation';
import { isStepToCard, paramsByMessage } from '../../core/navigation/linkParams';
import { isRouteName } from '../../core/navigation/navigate';
import { useRouterState } from '../launch/router/useRouterState';
import { openIfAllowed } from './withAccessCheck';

/** Opens a screen whose name comes from the backend, if messages may open this screen. */
export function openNamedScreen(
  navigation: Pick<AppNavigation, 'navigate'>,
  name: unknown,
  params?: object,
): void {
  const anywhere = navigation as { navigate(name: string, params?: object): void };
  const handed = isRouteName(name) && paramsByMessage(name, { ...params });
  if (!handed) sendErrorToFirebase(`A redirection names no screen that it may open: ${name}`);
  // The customer already has a card, so the message is outdated or the bank needs another step. The router opens the
  // right page.
  else if (isStepToCard(name) && useRouterState.getState().leadsHome) navigation.navigate('StatusScreen');
  else openIfAllowed(name, () => anywhere.navigate(name, params && handed));
}
