/*
 * Runs the router once and lets only the first exit through. Page changes and the session dialog
 * share the `isOver` flag in `leave`, so whichever comes first blocks the others. The returned
 * function sets that flag without opening anything.
 */
import { catchSessionExpiredOrError } from '../../../core/errors/catchSessionExpiredOrError';
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { crashReports } from '../../../platform/crashReports';
import { KycStuck, UnexpectedAnswer } from './answers';
import { onDF } from './onDF';
import { showSessionExpired, useRouterState } from './useRouterState';

/**
 * One pass through the router: it always ends on another screen or on the dialog for an expired session.
 * Answers how to end it early; what comes in later opens nothing.
 */
export function visitRouter(screen: AppNavigator): () => void {
  let isOver = false;
  const leave = (how: () => void) => {
    if (isOver) return;
    isOver = true;
    how();
  };
  const navigation: AppNavigator = {
    navigate: (name, ...params) => leave(() => screen.navigate(name, ...params)),
    replace: (name, ...params) => leave(() => screen.replace(name, ...params)),
    goBack: () => leave(() => screen.goBack()),
    get currentRouteName() {
      return screen.currentRouteName;
    },
  };

  async function visit() {
    try {
      await onDF(navigation);
      // Thrown inside the `try`, so that a pass without an exit also reaches the `catch` below and
      // ends on `ErrorScreen`.
      if (!isOver) throw new Error('The account led to no screen');
    } catch (error) {
      catchSessionExpiredOrError(error, {
        sessionExpiredCallback: () => leave(showSessionExpired),
        errorCallback: () => {
          crashReports.record(`Error in StatusScreen ${error}`);
          // Must run before `navigate` sets `isOver`. An error that arrives after the exit is
          // still recorded, but changes no state.
          if (!isOver && error instanceof KycStuck) useRouterState.setState({ showKycError: true });
          const errorCode = error instanceof UnexpectedAnswer ? error.errorCode : undefined;
          navigation.navigate('ErrorScreen', errorCode ? { errorCode } : undefined);
        },
      });
    }
  }
  visit();

  return () => {
    isOver = true;
  };
}
