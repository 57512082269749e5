import { useCallback, useReducer } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { EventLogger } from '../../../core/logging/EventLogger';
import { changeSetting } from '../../../core/requests/changeSetting';
import { type Reissuance, reissuanceRequests } from '../../../shared/fd/metalCard/reissuanceRequests';

const initialState = {
  isBtnLoading: false,
  isLoading: true,
  /** The address can't be had right now: offer another try, and nothing to confirm. */
  hasFailed: false,
  deliveryAddress: '',
  data: {} as Reissuance,
  screenState: 'INITIAL' as 'INITIAL' | 'SUCCESS',
};
type AddressState = typeof initialState;

interface Action {
  type: 'FETCHED_ADDRESS' | 'POSTED_REISSUANCE';
  payload: Partial<AddressState>;
}

const reducer = (state: AddressState, { payload }: Action): AddressState => ({ ...state, ...payload });

const { errorLog, statusEvent } = EventLogger;

/** The dialog of an expired session says all there is to say. */
function logFailure(error: unknown, funcName: string): void {
  if (!isSessionExpired(error))
    errorLog({ errMsg: 'Something went wrong!', funcName, fileName: 'getReissuance', error });
}

/** Where the metal card goes, and the customer's word that it may be made. */
export function useAddress() {
  const [state, dispatch] = useReducer(reducer, initialState);
  const { refNum } = state.data;
  const canConfirm = Boolean(refNum) && state.deliveryAddress !== '' && !state.isBtnLoading;

  const getDeliveryAddress = useCallback(async (data: Reissuance) => {
    const fetched = (payload: Partial<AddressState>) => dispatch({ type: 'FETCHED_ADDRESS', payload });
    fetched({ isLoading: true, hasFailed: false, data });
    try {
      const deliveryAddress = await reissuanceRequests.getDeliveryAddress();
      fetched({ deliveryAddress, isLoading: false, hasFailed: deliveryAddress === '' });
    } catch (error) {
      fetched({ isLoading: false, hasFailed: true });
      logFailure(error, 'getDeliveryAddress');
    }
  }, []);

  const postReissuance = async (onSuccess?: () => void) => {
    const posted = (payload: Partial<AddressState>) => dispatch({ type: 'POSTED_REISSUANCE', payload });
    if (!canConfirm) return;
    posted({ isBtnLoading: true });
    const { isInForce, error } = await changeSetting({
      id: 'metal card',
      send: () => reissuanceRequests.postReissuance(refNum),
      // Until it is confirmed the company offers it.
      isInForce: async () => (await reissuanceRequests.getReissuance())?.refNum !== refNum,
      texts: {
        made: 'Your metal card is on its way',
        notMade: 'Your metal card wasn’t ordered. Please try again.',
      },
    });
    posted({ isBtnLoading: false, ...(isInForce && { screenState: 'SUCCESS' }) });
    if (isInForce) {
      statusEvent({ statusKey: 'METAL_UPGRADE', statusValue: 'SUCCESS' });
      onSuccess?.();
    } else if (isInForce === false) {
      statusEvent({ statusKey: 'METAL_UPGRADE', statusValue: 'FAILED' });
      logFailure(error, 'postReissuance');
    }
  };

  return { state, canConfirm, getDeliveryAddress, postReissuance };
}
