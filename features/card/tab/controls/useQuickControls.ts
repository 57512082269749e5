/*
 * Keeps the channel flags of one card in a store, together with the question that is open about
 * one of them. A read fills `controls` and puts the token that a later change needs into the
 * shared `CardControlsState`. A change runs from `controlPress` through the sheet to
 * `handleControls`, which sends it and announces it through `cardChanges`. The listener at the end
 * merges announced changes into the flags, so `handleControls` doesn't write them itself.
 */
import { errorNames, QuorvelError } from '../../../../core/errors/QuorvelError';
import { checkInNested } from '../../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../../core/logging/sendErrorToFirebase';
import { showToast } from '../../../../core/logging/showToast';
import type { CardNetwork } from '../../../../core/records/PRODUCT_CONSTANTS';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { APIService } from '../../../../core/requests/APIService';
import { multiChangeState } from '../../../../core/stores/changeState';
import { createStore } from '../../../../core/stores/createStore';
import { CardControlsState } from '../../../controls/CardControlsState';
import { cardChanges } from '../../../controls/cardChanges';
import type { DomainControls } from '../../../controls/channels';
import type { CardDetails } from '../../details/CardDetails';
import type { ChannelControl } from './controlNames';

/**
 * The order has to match `index`, as `handleControls` takes the key for its request from here.
 */
const domains = ['domestic', 'international'] as const;

interface ReadControls {
  token: string;
  controls: Record<(typeof domains)[number], DomainControls>;
}

interface QuickControls {
  /** The card that `controls` are of. */
  network: CardNetwork | null;
  controls: ReadControls['controls'] | null;
  /**
   * Cleared when the next read begins. Flags of the same card that were read earlier stay in place
   * after a failure.
   */
  hasFailed: boolean;
  /** 0 domestic, 1 international. */
  index: 0 | 1;
  /** The control whose change waits for the customer's yes, and its value now. */
  current: ChannelControl | null;
  valueForControl: boolean;
  setModal: boolean;
  setLoader: boolean;
  getNewAllControls: (card: CardDetails) => Promise<void>;
  setIndex: (index: 0 | 1) => void;
  controlPress: (control: ChannelControl, value: boolean) => void;
  hideModal: () => void;
  handleControls: (onSessionExpired: () => void) => Promise<void>;
}

function controlsOf(answer: unknown): ReadControls {
  const token = checkInNested<string>('authControl[0].token', answer, true);
  const controls = checkInNested<ReadControls['controls']>('authControl[0].controls', answer, true);
  // An answer without the token or one of the regions is refused as a whole: a change needs the
  // token, and either region can be chosen.
  if (!token || !controls?.domestic || !controls.international)
    throw new Error('The controls are incomplete');
  return { token, controls };
}

/** A read that began before the last change tells what was before it. */
let changes = 0;

/** The card's channels, switched on and off from the card tab. */
export const useQuickControls = createStore<QuickControls>((set, get) => ({
  network: null,
  controls: null,
  hasFailed: false,
  index: 0,
  current: null,
  valueForControl: true,
  setModal: false,
  setLoader: false,

  async getNewAllControls(card) {
    const { network } = card;
    // Another card's controls must not be taken for this one's.
    if (get().network !== network) {
      // The token goes together with the flags. `handleControls` stops at a null token, so while
      // the new card loads no change can be sent with the token of the former one.
      CardControlsState.authToken[0] = null;
      set({ network, controls: null, setModal: false });
    }
    set({ hasFailed: false });
    // If `changes` is 3 here and 4 when the answer arrives, a change was announced during the read
    // and the flags may be out of date.
    const before = changes;
    try {
      // It answers what it finds under "controls": here with the token beside them.
      const read = (await card.getControls({
        validator: controlsOf,
        formatter: (valid) => ({ token: valid.token, controls: valid }),
      })) as ReadControls;
      // The customer has moved on to another card during the read, so this answer is dropped.
      if (get().network !== network) return;
      // Reads again instead of overwriting the newer value, and repeats this until no change falls
      // within a read.
      if (before !== changes) return get().getNewAllControls(card);
      // Set only after both checks, so the token and the flags come from the same answer.
      CardControlsState.authToken[0] = read.token;
      set({ controls: read.controls });
    } catch {
      // The late failure of a former card must not mark the present one as failed.
      if (get().network === network) set({ hasFailed: true });
    }
  },

  setIndex: (index) => set({ index }),
  controlPress: (current, valueForControl) => set({ current, valueForControl, setModal: true }),
  hideModal: () => set({ setModal: false, setLoader: false }),

  async handleControls(onSessionExpired) {
    // Taken once, before the request, so that what is sent and what is announced concern the same
    // control even if the store changes meanwhile.
    const { current, valueForControl, index, network } = get();
    const token = CardControlsState.authToken[0];
    if (!current || token === null) return;
    const domain = domains[index];
    // The opposite of the value at the time of the press: 'allowATM' on, with `index` 1, sends {
    // international: { allowATM: false } }.
    const value = !valueForControl;
    set({ setLoader: true });
    try {
      await new APIService(API_URLS.updateAuthControlsV2, {
        method: 'PUT',
        pathParams: `/${token}`,
        body: { controls: { [domain]: { [current]: value } } },
        timeout: 8000,
      }).sendRequest();
    } catch (error) {
      sendErrorToFirebase(`Error in setControls in DashBoardMyQuorvel index ${error}`);
      // Closes the sheet after a failure too. The flags were not touched, so the switch keeps its
      // old position.
      get().hideModal();
      // An expired session goes to the callback without a toast. Other errors show one, with a
      // separate text for status 400.
      if (error instanceof QuorvelError && error.name === errorNames.SessionExpired) onSessionExpired();
      else
        showToast(
          checkInNested('data.status', error, true) === 400 ? 'Something went wrong' : 'Service Unavailable',
        );
      return;
    }
    get().hideModal();
    // Reached only when the request has succeeded, since the `catch` returns.
    if (network) cardChanges.emitEvent('controls', { network, controls: { [domain]: { [current]: value } } });
  },
}));

// Whoever has changed them: the sheet that approves a purchase can stand over the tab.
cardChanges.addListener('controls', (change) => {
  // Counted before the checks below, so a change that arrives during the very first read, when
  // there are no flags to merge into, still makes that read start over.
  changes += 1;
  const { network, controls } = useQuickControls.getState();
  // A change to another card, or one that comes before any flags are known, has nothing to be
  // merged into.
  if (!change?.controls || !controls || change.network !== network) return;
  useQuickControls.setState({ controls: multiChangeState(controls, change.controls) });
});
