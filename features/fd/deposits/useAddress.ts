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
  /** True if the backend has refused the last order of the metal card. */
  isRefused: false,
  isLoading: true,
  /** True if the delivery address can't be loaded. The customer must try again before they can order the card. */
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

/** Logs an error and shows a toast. Does nothing if the session has expired, because the app already shows a dialog. */
function logFailure(error: unknown, funcName: string): void {
  if (!isSessionExpired(error))
    errorLog({ errMsg: 'Something went wrong!', funcName, fileName: 'getReissuance', error });
}

export const CONFIRMED = 'Your metal card is on its way';
/** Texts for a refused order if the backend no longer offers the card. */
export const LAPSED = {
  title: 'This metal card can’t be ordered any more',
  text: 'If you have already ordered it, it’s on its way.',
};

/** Loads the delivery address of the metal card and orders the card. */
export function useAddress() {
  const [state, dispatch] = useReducer(reducer, initialState);
  const { refNum } = state.data;
  /**
   * Returns true if the backend no longer offers this metal card, because the customer has ordered it or the offer has
   * ended.
   */
  const isGone = (offered: Reissuance | null | undefined) =>
    offered !== undefined && offered?.refNum !== refNum;
  const isOver = reissuance.useData(({ data }) => refNum !== undefined && isGone(data));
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
   * Orders the metal card. `isSeen` returns true while this page is in front, so that the page itself can show the
   * result.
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
        // Shows a toast if the customer has left the page during the request, because they may think that the card
        // wasn't ordered.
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
    if (!isGone(reissuance.getData())) logFailure(sent.error, 'postReissuance');
    else if (!isSeen()) toast.show(`${LAPSED.title}. ${LAPSED.text}`, 'long');
  };

  return {
    state,
    isOrdered: isOver && !state.isRefused,
    /**
     * True if the backend has refused the order and no longer offers the card. The card may be ordered anyway, because
     * the phone can send an order twice, and the backend refuses the second one.
     */
    hasLapsed: isOver && state.isRefused,
    canConfirm,
    getDeliveryAddress,
    postReissuance,
  };
}
