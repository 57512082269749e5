import { useEffect } from 'react';
import { cardChanges } from '../../card/details/cardChanges';
import { RupayActivation } from '../../card/rupay/RupayActivation';
import { upiSession } from '../bridge/sessionToken';
import { dashboardActions, processTypes, UPI_TILE } from '../bridge/upiEnums';
import type { ExploreButton } from '../explore/ExploreService';
import { useExploreDashboard } from '../explore/useExploreDashboard';
import { useUpiManagement } from '../useUpiManagement';
import { useDashboardStore } from './useDashboardStore';

/** Fetches the UPI state of this phone. If the UPI section is hidden, shows the section with a loading state. */
export function askForUpi(): void {
  const { changeState, fetchLatestUpiState, upiDashboardUiState } = useUpiManagement.getState();
  if (upiDashboardUiState === 'HIDDEN') changeState({ upiDashboardUiState: 'LOADING' });
  fetchLatestUpiState();
}

/**
 * Updates the UPI section of the home page after the UPI tile has changed, because a new tile means that the customer's
 * UPI status has changed in the backend.
 */
function followTile(buttons: readonly ExploreButton[]): void {
  const tile = buttons.find(({ id }) => id === UPI_TILE);
  if (!tile) return;
  if (tile.redirectionAction.redirectValue === processTypes.SCAN_AND_PAY) {
    askForUpi();
    return;
  }
  const { changeState, showNextStep } = useUpiManagement.getState();
  changeState({ upiDashboardUiState: 'HIDDEN' });
  showNextStep();
}

/**
 * Refetches the feature buttons or the UPI state if they couldn't be loaded. Called when the home page regains focus or
 * is refreshed.
 */
export function retryUpiHome(): void {
  const { hasFailed, dashboardButtons, getDashboardButtons } = useExploreDashboard.getState();
  if (hasFailed) getDashboardButtons();
  // `upiButtonAction` is null if the next UPI step couldn't be loaded. `upiSession.hasFailed()` isn't enough, because
  // it only reports the latest request, which another page may have sent.
  if (upiSession.hasFailed() || useUpiManagement.getState().upiButtonAction === null)
    followTile(dashboardButtons);
}

/**
 * Keeps the UPI section of a home page up to date while the page is mounted. Also handles push notifications about
 * collect requests and mandates.
 */
export function useUpiHome(): void {
  useEffect(() => {
    useDashboardStore.getState().setDashboard();
    followTile(useExploreDashboard.getState().dashboardButtons);
    const { fetchLatestUpiState, handlePaymentRequest, handleAutopayRequest } = useUpiManagement.getState();
    const { eventSubscriber } = RupayActivation;
    const stops = [
      useExploreDashboard.subscribe((state, before) => {
        if (state.dashboardButtons !== before.dashboardButtons) followTile(state.dashboardButtons);
      }),
      // Refetches the UPI state, because an activated RuPay card changes the next step of the UPI setup.
      cardChanges.addListener('activated', (network) => network === 'RUPAY' && fetchLatestUpiState()),
      // Push notifications about collect requests and mandates emit these events.
      eventSubscriber.addListener(dashboardActions.COLLECT_REQUEST, handlePaymentRequest),
      eventSubscriber.addListener(dashboardActions.COLLECT_MANDATE, handleAutopayRequest),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
}
