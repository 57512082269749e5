import { showErrorToast } from '../../../core/errors/showErrorToast';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import type { CardDetails } from '../../card/details/CardDetails';
import { CardDetailsList, listedCards } from '../../card/details/CardDetailsList';
import { controlsOfCard } from '../CardControls';
import { cardControls, refetch } from '../cardQueries';
import { changeControls } from '../changeCard';
import type { Channel } from '../channels';
import { domains } from '../limits';

interface QuickControls {
  /** Network of the card whose controls are shown and changed. */
  network: CardNetwork | null;
  /** 0 for domestic use, 1 for international use. */
  index: 0 | 1;
  /** Control that the customer is about to change. `valueForControl` is its current value. */
  current: Channel['allows'] | null;
  valueForControl: boolean;
  setModal: boolean;
  setLoader: boolean;
  /**
   * Settings that are being saved while the sheet is open. Undefined if nothing is being saved, or if the customer has
   * closed the sheet.
   */
  awaited?: object;
  getNewAllControls: (card: CardDetails) => Promise<void>;
  setIndex: (index: 0 | 1) => void;
  controlPress: (control: Channel['allows'], value: boolean) => void;
  hideModal: () => void;
  handleControls: () => Promise<void>;
}

/**
 * Store for the card tab: the selected control and the state of its confirmation sheet. The values of the controls are
 * in `cardQueries`.
 */
export const useQuickControls = createSessionStore<QuickControls>((set, get) => ({
  network: null,
  index: 0,
  current: null,
  valueForControl: true,
  setModal: false,
  setLoader: false,

  getNewAllControls({ network }) {
    // Closes the confirmation sheet when the card changes. Otherwise the customer would confirm a change of the wrong
    // card.
    if (get().network !== network) {
      get().hideModal();
      set({ network });
    }
    return refetch(listedCards, cardControls[network]);
  },

  setIndex: (index) => set({ index }),
  controlPress: (current, valueForControl) => set({ current, valueForControl, setModal: true }),
  /**
   * Closes the sheet. A pending change continues in the background, and the next change doesn't have to wait for it.
   */
  hideModal: () => set({ setModal: false, setLoader: false, awaited: undefined }),

  async handleControls() {
    const { current, valueForControl, index, network, setLoader } = get();
    const card = new CardDetailsList().findCard(network);
    if (!current || setLoader || !card || !controlsOfCard(card).authToken) return;
    const flags = { [domains[index]]: { [current]: !valueForControl } };
    set({ setLoader: true, awaited: flags });
    const { isInForce, error } = await changeControls(card, flags, () =>
      controlsOfCard(card).setControlsV2(flags),
    );
    if (get().awaited === flags) get().hideModal();
    if (isInForce !== false) return;
    sendErrorToFirebase(`Error in setControls in DashBoardMyQuorvel index ${error}`);
    showErrorToast(error, { 400: 'Something went wrong' }, 'Service Unavailable');
  },
}));
