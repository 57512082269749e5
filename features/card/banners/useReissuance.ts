import { useCallback, useReducer } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { EventLogger } from '../../../core/logging/EventLogger';
import { type Reissuance, reissuanceRequests } from '../../../shared/fd/metalCard/reissuanceRequests';

interface ReissuanceState {
  isVisible: boolean;
  data: Reissuance;
}

type Action = { type: 'FETCHED_REISSUANCE'; payload: Partial<ReissuanceState> } | { type: 'HIDE_BANNER' };

function reducer(state: ReissuanceState, action: Action): ReissuanceState {
  if (action.type === 'FETCHED_REISSUANCE') return { ...state, ...action.payload };
  return { ...state, isVisible: false };
}

const isUpgrade = ({ type, deficitAmount = 0, isMetalUpgrade }: Reissuance) =>
  type === 'FD_METAL_UPGRADE' || (deficitAmount > 0 && isMetalUpgrade === true);

/** Whether the customer's card is about to become a metal one. */
export function useReissuance() {
  const [state, dispatch] = useReducer(reducer, { isVisible: false, data: {} });

  const getData = useCallback(async () => {
    const log = { showMessage: false, funcName: 'getReissuance' };
    const { errorLog, errorTypes } = EventLogger;
    try {
      const data = await reissuanceRequests.getReissuance();
      if (data && isUpgrade(data))
        dispatch({ type: 'FETCHED_REISSUANCE', payload: { data, isVisible: true } });
      else errorLog({ ...log, type: errorTypes.API, respStatus: 200, fileName: 'getReissuance' });
    } catch (error) {
      if (!isSessionExpired(error))
        errorLog({ ...log, type: errorTypes.CATCH, error, fileName: 'MetalUpgrade' });
    }
  }, []);

  return { state, dispatch, getData };
}
