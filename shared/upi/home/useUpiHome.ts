import { useEffect } from 'react';
import { RupayActivation } from '../../card/rupay/RupayActivation';
import { upiSession } from '../bridge/sessionToken';
import { dashboardActions, processTypes, UPI_TILE } from '../bridge/upiEnums';
import type { ExploreButton } from '../explore/ExploreService';
import { useExploreDashboard } from '../explore/useExploreDashboard';
import { useUpiManagement } from '../useUpiManagement';
import { useDashboardStore } from './useDashboardStore';

/** The tile among the home's entrances says how UPI stands by the company's word. */
function followTile(buttons: readonly ExploreButton[]): void {
  const tile = buttons.find(({ id }) => id === UPI_TILE);
  if (!tile) return;
  const { changeState, fetchLatestUpiState, showNextStep, upiDashboardUiState } = useUpiManagement.getState();
  if (tile.redirectionAction.redirectValue !== processTypes.SCAN_AND_PAY) {
    changeState({ upiDashboardUiState: 'HIDDEN' });
    showNextStep();
    return;
  }
  if (upiDashboardUiState === 'HIDDEN') changeState({ upiDashboardUiState: 'LOADING' });
  fetchLatestUpiState();
}

/** The home shows again, or is pulled down: the entrances, or how UPI stands, are asked for again where that failed. */
export function retryUpiHome(): void {
  const { hasFailed, dashboardButtons, getDashboardButtons } = useExploreDashboard.getState();
  if (hasFailed) getDashboardButtons();
  if (upiSession.hasFailed()) followTile(dashboardButtons);
}

/** Keeps the UPI part of a home in step with its entrances, for as long as the home stands. */
export function useUpiHome(): void {
  useEffect(() => {
    useDashboardStore.getState().setDashboard();
    followTile(useExploreDashboard.getState().dashboardButtons);
    const { handlePaymentRequest, handleAutopayRequest } = useUpiManagement.getState();
    const { eventSubscriber } = RupayActivation;
    const stops = [
      useExploreDashboard.subscribe((state, before) => {
        if (state.dashboardButtons !== before.dashboardButtons) followTile(state.dashboardButtons);
      }),
      // A notification says that somebody asks for money.
      eventSubscriber.addListener(dashboardActions.COLLECT_REQUEST, handlePaymentRequest),
      eventSubscriber.addListener(dashboardActions.COLLECT_MANDATE, handleAutopayRequest),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
}
