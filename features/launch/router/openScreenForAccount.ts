/*
 * Allows one visit to the account at most one page change. The screen's navigation is wrapped so
 * that the first call sets `isOver` and later calls do nothing; the returned function sets the
 * same flag. Errors lead to `ErrorScreen`, except an expired session, which opens no page from
 * here.
 */
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { fetchWithRetry } from '../../../core/requests/fetchWithRetry';
import { authSession } from '../../../core/session/authSession';
import { showSessionExpired, useSessionExpiry } from '../../../core/session/sessionExpiry';
import { analytics } from '../../../platform/analytics';
import { errorPageFor, KycStuck } from '../../../shared/launch/router/answers';
import { useRouterState } from '../../../shared/launch/router/useRouterState';
import { goOnFromAccount } from './goOnFromAccount';

/**
 * Fetches the customer's account and opens the page for the account's state. If the session has expired, only the
 * dialog for an expired session opens. Call the returned function to keep later responses from opening a page.
 */
export function openScreenForAccount(screen: AppNavigation): () => void {
  let isOver = false;
  const leave = (how: () => void) => {
    if (isOver) return;
    isOver = true;
    how();
  };
  const navigation: AppNavigation = {
    navigate: (name, ...params) => leave(() => screen.navigate(name, ...params)),
    replace: (name, ...params) => leave(() => screen.replace(name, ...params)),
    goBack: () => leave(() => screen.goBack()),
    // A getter, so that each read gives the screen's route at that moment, not the one at the time
    // of wrapping.
    get currentRouteName() {
      return screen.currentRouteName;
    },
  };

  async function visit() {
    try {
      // If this callback runs again after the visit is over, it gives true at once and doesn't ask
      // for the account again.
      await fetchWithRetry(async () => isOver || (await goOnFromAccount(navigation)));
      if (!isOver && !useSessionExpiry.getState().isExpired)
        throw new Error('No page was opened for this account');
    } catch (error) {
      if (isSessionExpired(error)) return;
      sendErrorToFirebase(`Error in StatusScreen ${error}`);
      // Has to come before `navigate`, which sets `isOver` and would make this check fail.
      if (!isOver && error instanceof KycStuck) useRouterState.setState({ showKycError: true });
      navigation.navigate('ErrorScreen', errorPageFor(error));
    }
  }
  analytics.event('Page_StatusScreen');
  useRouterState.setState({ leadsHome: false });
  if (authSession.sessionId) visit();
  else showSessionExpired();

  return () => {
    isOver = true;
  };
}
