/*
 * Keeps the state of a metal card order, from the delivery address to the confirmed request.
 * `getDeliveryAddress` has to run first: it stores the reissuance whose `refNum` is posted later,
 * and `canConfirm` stays false until an address is there. Both methods report failed requests
 * through the state and the logs instead of throwing.
 */
import { useCallback, useReducer } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { formatAddress } from './formatAddress';
import { type Reissuance, reissuanceRequests } from './reissuanceRequests';

const initialState = {
  isBtnLoading: false,
  isLoading: true,
  /** The address can't be had right now: offer another try, and nothing to confirm. */
  hasFailed: false,
  deliveryAddress: '',
  data: {} as Reissuance,
  screenState: 'INITIAL' as 'INITIAL' | 'SUCCESS',
  showSessionExpiredModal: false,
};
type AddressState = typeof initialState;

interface Action {
  type: 'FETCHED_ADDRESS' | 'POSTED_REISSUANCE';
  payload: Partial<AddressState>;
}

/**
 * The action type has no influence: the payload is merged into the state, and fields it doesn't
 * name keep their values.
 */
const reducer = (state: AddressState, { payload }: Action): AddressState => ({ ...state, ...payload });

const { errorTypes, errorLog, statusEvent } = EventLogger;

/** Where the metal card goes, and the customer's word that it may be made. */
export function useAddress() {
  const [state, dispatch] = useReducer(reducer, initialState);
  const { refNum } = state.data;
  const canConfirm = state.deliveryAddress !== '' && !state.isBtnLoading;

  // The empty dependency list keeps this function the same across renders, so an effect can depend
  // on it without running again each time.
  const getDeliveryAddress = useCallback(async (data: Reissuance) => {
    const fetched = (payload: Partial<AddressState>) => dispatch({ type: 'FETCHED_ADDRESS', payload });
    const log = {
      errMsg: 'Something went wrong!',
      funcName: 'getDeliveryAddress',
      fileName: 'getReissuance',
    };
    fetched({ isLoading: true, hasFailed: false, data });
    try {
      const response = await reissuanceRequests.getDeliveryAddress();
      if (response.status === 200) {
        const deliveryAddress = formatAddress(await response.json());
        // Status 200 isn't enough: an answer without any known address part is formatted as an
        // empty string and counts as failed.
        fetched({ deliveryAddress, isLoading: false, hasFailed: deliveryAddress === '' });
        return;
      }
      // An expired session (401) opens the modal and isn't logged as an error; other statuses are
      // logged.
      fetched({ isLoading: false, hasFailed: true, showSessionExpiredModal: response.status === 401 });
      if (response.status !== 401) errorLog({ ...log, type: errorTypes.API, respStatus: response.status });
    } catch (error) {
      fetched({ isLoading: false, hasFailed: true });
      errorLog({ ...log, type: errorTypes.CATCH, error });
    }
  }, []);

  // Created anew on each render, because it needs the current `refNum` and `canConfirm`.
  const postReissuance = async (onSuccess?: () => void) => {
    const posted = (payload: Partial<AddressState>) => dispatch({ type: 'POSTED_REISSUANCE', payload });
    const log = { errMsg: 'Something went wrong!', funcName: 'postReissuance', fileName: 'getReissuance' };
    // Covers a missing address as well as an order that is already being sent, so a further press
    // after the button shows loading posts nothing.
    if (!canConfirm) return;
    posted({ isBtnLoading: true });
    try {
      const { status } = await reissuanceRequests.postReissuance(refNum);
      if (status === 200) {
        posted({ isBtnLoading: false, screenState: 'SUCCESS' });
        statusEvent({ statusKey: 'METAL_UPGRADE', statusValue: 'SUCCESS' });
        onSuccess?.();
        return;
      }
      posted({ isBtnLoading: false, showSessionExpiredModal: status === 401 });
      if (status === 401) return;
      statusEvent({ statusKey: 'METAL_UPGRADE', statusValue: 'FAILED' });
      errorLog({ ...log, type: errorTypes.API, respStatus: status });
    } catch (error) {
      posted({ isBtnLoading: false });
      errorLog({ ...log, error });
    }
  };

  return { state, canConfirm, getDeliveryAddress, postReissuance };
}
