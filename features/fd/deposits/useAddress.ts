import { useCallback, useReducer } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { EventLogger } from '../../../core/logging/EventLogger';
import { isRefusal } from '../../../core/requests/isRefusal';
import { sendOnce } from '../../../core/requests/sendOnce';
import { toast } from '../../../platform/toast';
import {
  type Reissuance,
  reissuance,
  reissuanceRequests,
} from '../../../shared/fd/metalCard/reissuanceRequests';

const initialState = {
  isBtnLoading: false,
  /** True if the backend has refused the last order. */
  isRefused: false,
  isLoading: true,
  /** True if the address can't be loaded. The customer can try again, but can't confirm the order. */
  hasFailed: false,
  deliveryAddress: '',
  data: {} as Reissuance,
};
type AddressState = typeof initialState;

interface Action {
  type: 'FETCHED_ADDRESS' | 'POSTED_REISSUANCE';
  payload: Partial<AddressState>;
}

const reducer = (state: AddressState, { payload }: Action): AddressState => ({ ...state, ...payload });

const { errorLog, statusEvent } = EventLogger;

/** Logs an error, except an expired session, which has its own dialog. */
function logFailure(error: unknown, funcName: string): void {
  if (!isSessionExpired(error))
    errorLog({ errMsg: 'Something went wrong!', funcName, fileName: 'getReissuance', error });
}

export const CONFIRMED = 'Your metal card is on its way';

/** Loads the delivery address of the metal card and orders the card. */
export function useAddress() {
  const [state, dispatch] = useReducer(reducer, initialState);
  const { refNum } = state.data;
  /** Returns true if the backend no longer offers the card, because it was ordered or the offer has lapsed. */
  const isGone = (offered: Reissuance | null | undefined) =>
    offered !== undefined && offered?.refNum !== refNum;
  const isOver = reissuance.use(({ data }) => refNum !== undefined && isGone(data));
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

  /**
   * Orders the metal card. `isSeen` returns true while the page is in front, because the page then shows the result
   * itself.
   */
  const postReissuance = async (isSeen: () => boolean) => {
    const posted = (payload: Partial<AddressState>) => dispatch({ type: 'POSTED_REISSUANCE', payload });
    if (!canConfirm) return;
    let isRefused = false;
    posted({ isBtnLoading: true, isRefused });
    const sent = await sendOnce({
      id: 'metal card',
      async send() {
        await reissuanceRequests.postReissuance(refNum).catch((error) => {
          isRefused = isRefusal(error);
          posted({ isRefused });
          throw error;
        });
        // Tells customers who have gone back that the metal card is coming, because they may believe that they keep
        // their current card.
        if (!isSeen()) toast.show(CONFIRMED, 'long');
        return true;
      },
      find: async () => (isGone(await reissuance.refetch()) && !isRefused) || undefined,
      onEnd(isMade) {
        if (!isMade) return;
        reissuance.setData(null);
        statusEvent({ statusKey: 'METAL_UPGRADE', statusValue: 'SUCCESS' });
      },
      texts: { made: CONFIRMED, notMade: 'We couldn’t order your metal card. Please try again.' },
    });
    posted({ isBtnLoading: false });
    if (sent.is !== 'refused' || isSessionExpired(sent.error)) return;
    statusEvent({ statusKey: 'METAL_UPGRADE', statusValue: 'FAILED' });
    // If the offer has lapsed, the page shows a message about that, so no error is logged.
    if (!isGone(reissuance.getData()) || !isSeen()) logFailure(sent.error, 'postReissuance');
  };

  return {
    state,
    isOrdered: isOver && !state.isRefused,
    hasLapsed: isOver && state.isRefused,
    canConfirm,
    getDeliveryAddress,
    postReissuance,
  };
}
