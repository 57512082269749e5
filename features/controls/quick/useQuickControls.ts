import { errorNames, QuorvelError } from '../../../core/errors/QuorvelError';
import { checkInNested } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { showToast } from '../../../core/logging/showToast';
import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';
import { createStore } from '../../../core/stores/createStore';
import type { CardDetails } from '../../card/details/CardDetails';
import { CardDetailsList } from '../../card/details/CardDetailsList';
import type { Channel } from '../channels';
import { domains } from '../limits';
import { useCardControls } from '../useCardControls';

interface QuickControls {
  /** The card that is looked at, and changed. */
  network: CardNetwork | null;
  /** 0 domestic, 1 international. */
  index: 0 | 1;
  /** The control whose change waits for the customer's yes, and its value now. */
  current: Channel['allows'] | null;
  valueForControl: boolean;
  setModal: boolean;
  setLoader: boolean;
  getNewAllControls: (card: CardDetails) => Promise<void>;
  setIndex: (index: 0 | 1) => void;
  controlPress: (control: Channel['allows'], value: boolean) => void;
  hideModal: () => void;
  handleControls: (onSessionExpired?: () => void) => Promise<void>;
}

/** The switch of a channel from the card tab. What the card may do is held by `useCardControls`. */
export const useQuickControls = createStore<QuickControls>((set, get) => ({
  network: null,
  index: 0,
  current: null,
  valueForControl: true,
  setModal: false,
  setLoader: false,

  getNewAllControls({ network }) {
    // What is asked about one card must not change another.
    if (get().network !== network) set({ network, setModal: false });
    const { readCards, readControls } = useCardControls.getState();
    readCards();
    return readControls(network);
  },

  setIndex: (index) => set({ index }),
  controlPress: (current, valueForControl) => set({ current, valueForControl, setModal: true }),
  /** A change that is on its way can't be called back, so its sheet stays until the outcome is known. */
  hideModal: () => set(({ setLoader }) => ({ setModal: setLoader })),

  async handleControls(onSessionExpired) {
    const { current, valueForControl, index, network, setLoader } = get();
    const card = new CardDetailsList().getAllCardsList().find((each) => each.network === network);
    if (!current || setLoader || !card?.controls.authToken) return;
    set({ setLoader: true });
    const close = () => set({ setModal: false, setLoader: false });
    try {
      await card.controls.setControlsV2({ [domains[index]]: { [current]: !valueForControl } });
      close();
    } catch (error) {
      sendErrorToFirebase(`Error in setControls in DashBoardMyQuorvel index ${error}`);
      close();
      if (error instanceof QuorvelError && error.name === errorNames.SessionExpired) onSessionExpired?.();
      else
        showToast(
          checkInNested('data.status', error, true) === 400 ? 'Something went wrong' : 'Service Unavailable',
        );
    }
  },
}));
