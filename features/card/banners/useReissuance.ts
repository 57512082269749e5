import { useCallback, useReducer } from 'react';
import { checkForKey } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import { type Reissuance, reissuanceRequests } from './reissuanceRequests';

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
    try {
      const response = await reissuanceRequests.getReissuance();
      const result = response.status === 200 && checkForKey('result', await response.json(), true);
      const first: Reissuance | undefined = Array.isArray(result) ? result[0] : undefined;
      if (first && isUpgrade(first)) {
        dispatch({ type: 'FETCHED_REISSUANCE', payload: { data: first, isVisible: true } });
        return;
      }
      EventLogger.errorLog({
        ...log,
        errMsg: 'Something went wrong!',
        type: EventLogger.errorTypes.API,
        respStatus: response.status,
        fileName: 'getReissuance',
      });
    } catch (error) {
      EventLogger.errorLog({ ...log, type: EventLogger.errorTypes.CATCH, error, fileName: 'MetalUpgrade' });
    }
  }, []);

  return { state, dispatch, getData };
}
