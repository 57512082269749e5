/*
 * Connects the prevention store to the app's lifecycle and to the caller's callback. Checks write
 * their result to the store, and a subscription reacts to the change by logging the warning page
 * or calling `onSuccessCheck`. Skipping takes the same path, so `handleSkip` only has to set the
 * state.
 */
import { useEffect } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { shell } from '../../../platform/shell';
import { useStableCallback } from '../../../ui/forms/useStableCallback';
import { PreventModalState, usePreventionStore } from './usePreventionStore';

const pageName = 'HarmfullAppDetectionAlert';

/**
 * Checks whether an installed app can record the screen, first on mount and then each time the customer returns to
 * Quorvel.
 */
export function usePreventionModalController({ onSuccessCheck }: { onSuccessCheck?: () => void }) {
  const proceed = useStableCallback(onSuccessCheck);

  useEffect(() => {
    const { checkForInstalledApps } = usePreventionStore.getState();
    // Only a change of state counts. The callback can run more than once, for example on INSTALLED
    // to SKIP and again on SKIP to NOT_INSTALLED after a later return, so it must tolerate
    // repeats.
    const stopWatching = usePreventionStore.subscribe(({ preventionModalState: state }, before) => {
      if (state === before.preventionModalState) return;
      if (state === PreventModalState.INSTALLED) EventLogger.pageEvent({ pageName });
      else proceed();
    });
    // Remembers the previous app state, so that active, inactive, active starts no new check.
    let last: string | undefined;
    const stopFollowing = shell.onAppState((state) => {
      if (state === 'active' && last === 'background') checkForInstalledApps();
      last = state;
    });
    checkForInstalledApps();
    return () => {
      stopWatching();
      stopFollowing();
    };
  }, [proceed]);

  return {
    installedApps: usePreventionStore((state) => state.installedApps),
    preventionModalState: usePreventionStore((state) => state.preventionModalState),
    handleSkip() {
      EventLogger.actionEvent({ pageName, action: 'SkipToLogin' });
      usePreventionStore.setState({ preventionModalState: PreventModalState.SKIP });
    },
    handleClose() {
      EventLogger.actionEvent({ pageName, action: 'AppClose' });
      shell.exitApp();
    },
  };
}
