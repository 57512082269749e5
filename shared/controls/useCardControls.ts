import { EventLogger } from '../../core/logging/EventLogger';
import type { CardNetwork } from '../../core/records/PRODUCT_CONSTANTS';
import type { SettingOutcome } from '../../core/requests/changeSetting';
import { createSessionStore } from '../../core/stores/createSessionStore';
import { analytics } from '../../platform/analytics';
import { toast } from '../../platform/toast';
import { CardDetailsList } from '../card/details/CardDetailsList';
import { cardChanges } from '../card/details/cardChanges';
import type { CardStatus } from '../card/details/cardEnums';
import { cardControls, limits } from './cardQueries';
import { changeControls, changeLimits, changeLock, changeOverLimit } from './changeCard';
import { type Channel, type ChannelId, channelOf } from './channels';
import { type ControlState, refusalOf } from './controlState';
import { type CardLimits, checkLimit, type Domain, limitChangesOf } from './limits';

/** Sheet that asks the customer to confirm a change, and the data of this change. */
export type Question =
  | { about: 'CONTROL'; network: CardNetwork; id: ChannelId; domain: Domain; state: ControlState }
  | { about: 'CARD_STATUS'; network: CardNetwork; isLocked: boolean }
  | { about: 'OVER_LIMIT'; isOn: boolean }
  /**
   * Sheet that only explains a lock by the main card holder. If `id` is undefined, all domestic or international
   * payments are locked. If `domain` is undefined too, the whole card is locked.
   */
  | { about: 'PARENTAL_LOCK'; id?: ChannelId; domain?: Domain };

export interface ConfirmSheet {
  question: Question;
  state: 'CONTENT' | 'LOADING' | 'SUCCESS' | 'ERROR';
}

/**
 * Limit that the customer can change: the per transaction limit, or the domestic or international limit of a payment
 * channel.
 */
export type EditableLimit = { channel?: undefined } | { channel: Channel; domain: Domain };

interface LimitSheet {
  limit: EditableLimit;
  /** Amount as the customer types it. */
  amount: string;
  error: string;
  /** True if the amount is valid but couldn't be saved. */
  canRetry: boolean;
  isLoading: boolean;
}

interface ControlPress {
  id: ChannelId;
  type: Domain;
  state: ControlState;
}

interface CardControlsStore {
  locks: Partial<Record<CardNetwork, { status?: CardStatus }>>;
  /** Card that the customer has selected, by its network. All pages that show a single card use this selection. */
  cardControlsUiData: { selectedNetwork: CardNetwork | null };
  /** Sheet in which the customer confirms a change. Null if the sheet is closed. `ControlSheets` renders the sheet. */
  questionSheet: ConfirmSheet | null;
  limitSheet: LimitSheet | null;

  /** Updates `locks` from the cached list of cards. */
  getAllCardStatus: () => void;
  setSelectedCardNetwork: (network: CardNetwork) => void;
  /** Fetches the controls of the selected card, unless they are cached. */
  getTransactionLevelControls: () => Promise<void>;

  /**
   * Handles a press on a payment channel of the selected card. Opens the confirmation sheet, or explains why the
   * channel can't be changed.
   */
  onControlPress: (press: ControlPress) => void;
  ask: (question: Question) => void;
  closeQuestion: () => void;
  /** Makes the change that the customer confirms in the sheet. */
  confirm: () => Promise<void>;

  openLimit: (limit: EditableLimit) => void;
  closeLimit: () => void;
  changeSetLimitAmount: (typed: string) => void;
  onLimitModalSavePress: () => Promise<void>;
}

const pressEvents: Record<ChannelId, string> = {
  Ecom: 'Action_ControlOnline',
  ATM: 'Action_ControlATM',
  POS: 'Action_ControlPOS',
  BharatQR: 'Action_ControlQR',
  Contactless: 'Action_ControlContactLess',
};

async function carryOut(question: Question): Promise<SettingOutcome> {
  switch (question.about) {
    case 'CONTROL': {
      const { network, id, domain, state } = question;
      const card = await new CardDetailsList().getCard(network);
      const outcome = await changeControls(card, {
        [domain]: { [channelOf(id).allows]: state !== 'ACTIVE' },
      });
      if (outcome.isInForce) EventLogger.handleRating(false, 'RupayActivation');
      return outcome;
    }
    case 'CARD_STATUS':
      return changeLock(question.network, question.isLocked ? 'UNLOCK' : 'LOCK');
    case 'OVER_LIMIT':
      return changeOverLimit(!question.isOn);
    case 'PARENTAL_LOCK':
      return {};
  }
}

function amountOf(known: CardLimits | undefined, limit: EditableLimit): number | undefined {
  if (!limit.channel) return known?.amountLimit;
  return known?.[`${limit.domain}TransactionLimits`]?.[`${limit.channel.stem}Limit`];
}

const updatePathOf = (limit: EditableLimit) =>
  limit.channel
    ? `transactionLimits.${limit.domain}TransactionLimits.${limit.channel.stem}Limit`
    : 'amountLimit';

function tellRefusal(refusal: string | undefined): void {
  if (refusal) toast.show(refusal, 'long');
}

/**
 * Store for changing card controls: the selected card, and the state of the open sheet. The values of the controls are
 * in `cardQueries`.
 */
export const useCardControls = createSessionStore<CardControlsStore>((set, get) => ({
  locks: {},
  cardControlsUiData: { selectedNetwork: null },
  questionSheet: null,
  limitSheet: null,

  getAllCardStatus() {
    const cards = new CardDetailsList().getAllCardsList();
    const statuses = cards.map(({ network, cardStatus }) => [network, { status: cardStatus }]);
    set({ locks: Object.fromEntries(statuses) });
  },
  setSelectedCardNetwork: (selectedNetwork) => set({ cardControlsUiData: { selectedNetwork } }),
  async getTransactionLevelControls() {
    const { selectedNetwork } = get().cardControlsUiData;
    if (selectedNetwork) await cardControls[selectedNetwork].fetchIfNeeded();
  },

  onControlPress({ id, type, state }) {
    analytics.event(pressEvents[id], { status: state === 'ACTIVE', type });
    const network = get().cardControlsUiData.selectedNetwork;
    switch (state) {
      case 'ACTIVE':
      case 'INACTIVE':
        if (network) get().ask({ about: 'CONTROL', network, id, domain: type, state });
        return;
      case 'LOCKED_BY_PARENT':
        return get().ask({ about: 'PARENTAL_LOCK', id, domain: type });
      case 'CARD_LOCKED_PARENT':
        return get().ask({ about: 'PARENTAL_LOCK', domain: type });
      default:
        return toast.show(refusalOf(state, `${type} ${channelOf(id).use}`), 'long');
    }
  },
  ask: (question) => set({ questionSheet: { question, state: 'CONTENT' } }),
  /**
   * Closes the sheet. A pending change continues in the background, so that the customer can immediately make another
   * change, for example lock a card.
   */
  closeQuestion: () => set({ questionSheet: null }),

  async confirm() {
    const { questionSheet } = get();
    if (!questionSheet || questionSheet.state === 'LOADING' || questionSheet.state === 'SUCCESS') return;
    const { question } = questionSheet;
    const loading: ConfirmSheet = { question, state: 'LOADING' };
    set({ questionSheet: loading });
    const { isInForce, refusal } = await carryOut(question);
    if (get().questionSheet !== loading) return tellRefusal(refusal);
    const state = isInForce ? 'SUCCESS' : 'ERROR';
    set({ questionSheet: isInForce === undefined ? null : { question, state } });
  },

  openLimit(limit) {
    const amount = String(amountOf(limits.getData(), limit) || '');
    set({ limitSheet: { limit, amount, error: '', canRetry: false, isLoading: false } });
  },
  closeLimit: () => set({ limitSheet: null }),
  changeSetLimitAmount: (amount) =>
    set(({ limitSheet }) =>
      limitSheet ? { limitSheet: { ...limitSheet, amount, error: '', canRetry: false } } : {},
    ),

  async onLimitModalSavePress() {
    const { limitSheet } = get();
    if (!limitSheet || limitSheet.isLoading) return;
    const { limit, amount } = limitSheet;
    const fault = checkLimit(amount);
    if (fault) return set({ limitSheet: { ...limitSheet, error: fault } });
    const loading = { ...limitSheet, isLoading: true, error: '' };
    set({ limitSheet: loading });
    const { isInForce, refusal } = await changeLimits(
      limitChangesOf([{ updatePath: updatePathOf(limit), amount }]),
    );
    if (get().limitSheet !== loading) return tellRefusal(refusal);
    const error = 'Something went wrong. Please try again.';
    set({ limitSheet: isInForce === false ? { ...limitSheet, error, canRetry: true } : null });
  },
}));

const { getAllCardStatus } = useCardControls.getState();
cardChanges.addListener('status', getAllCardStatus);
cardChanges.addListener('activated', getAllCardStatus);
cardChanges.addListener('listed', getAllCardStatus);
