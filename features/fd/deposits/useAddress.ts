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
  /** The address can't be had right now: offer another try, and nothing to confirm. */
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

/** The dialog of an expired session says all there is to say. */
function logFailure(error: unknown, funcName: string): void {
  if (!isSessionExpired(error))
    errorLog({ errMsg: 'Something went wrong!', funcName, fileName: 'getReissuance', error });
}

export const CONFIRMED = 'Your metal card is on its way';

/** Where the metal card goes, and the customer's word that it may be made. */
export function useAddress() {
  const [state, dispatch] = useReducer(reducer, initialState);
  const { refNum } = state.data;
  /** The backend offers the card until it is ordered or the offer has lapsed. */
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

  /** `isSeen`: whether the page is in front, which says itself what became of it. */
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
        // A customer who has gone back meanwhile may believe that the present card stays.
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
    // The page itself says that the offer has lapsed.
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
