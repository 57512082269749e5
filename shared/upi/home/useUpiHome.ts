import { useEffect } from 'react';
import { cardChanges } from '../../card/details/cardChanges';
import { RupayActivation } from '../../card/rupay/RupayActivation';
import { upiSession } from '../bridge/sessionToken';
import { dashboardActions, processTypes, UPI_TILE } from '../bridge/upiEnums';
import type { ExploreButton } from '../explore/ExploreService';
import { useExploreDashboard } from '../explore/useExploreDashboard';
import { useUpiManagement } from '../useUpiManagement';
import { useDashboardStore } from './useDashboardStore';

/** Asks the phone how UPI stands, where what shows it has nothing yet. */
export function askForUpi(): void {
  const { changeState, fetchLatestUpiState, upiDashboardUiState } = useUpiManagement.getState();
  if (upiDashboardUiState === 'HIDDEN') changeState({ upiDashboardUiState: 'LOADING' });
  fetchLatestUpiState();
}

/** The tile among the home's entrances says how UPI stands by the backend's word. */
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

/** The home shows again, or is pulled down: the entrances, or how UPI stands, are asked for again where that failed. */
export function retryUpiHome(): void {
  const { hasFailed, dashboardButtons, getDashboardButtons } = useExploreDashboard.getState();
  if (hasFailed) getDashboardButtons();
  // Another page may have read the phone's word since, which the home still lacks.
  if (upiSession.hasFailed() || useUpiManagement.getState().upiButtonAction === null)
    followTile(dashboardButtons);
}

/** Keeps the UPI part of a home in step with its entrances, for as long as the home stands. */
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
      // With it UPI goes on in another way.
      cardChanges.addListener('activated', (network) => network === 'RUPAY' && fetchLatestUpiState()),
      // A notification says that somebody asks for money.
      eventSubscriber.addListener(dashboardActions.COLLECT_REQUEST, handlePaymentRequest),
      eventSubscriber.addListener(dashboardActions.COLLECT_MANDATE, handleAutopayRequest),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
}
