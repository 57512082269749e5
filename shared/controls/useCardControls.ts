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

/** What the customer is asked before it changes. */
export type Question =
  | { about: 'CONTROL'; network: CardNetwork; id: ChannelId; domain: Domain; state: ControlState }
  | { about: 'CARD_STATUS'; network: CardNetwork; isLocked: boolean }
  | { about: 'OVER_LIMIT'; isOn: boolean }
  /** Only told: the primary card holder has locked a channel, a domain or the whole card. */
  | { about: 'PARENTAL_LOCK'; id?: ChannelId; domain?: Domain };

export interface ConfirmSheet {
  question: Question;
  state: 'CONTENT' | 'LOADING' | 'SUCCESS' | 'ERROR';
}

/** A limit that can be changed: the one of every payment, or of one channel in one domain. */
export type EditableLimit = { channel?: undefined } | { channel: Channel; domain: Domain };

interface LimitSheet {
  limit: EditableLimit;
  /** As it is typed. */
  amount: string;
  error: string;
  /** The amount is good, but it wasn't saved. */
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
  /** The card that the customer looks at, for all screens that show one card of several. */
  cardControlsUiData: { selectedNetwork: CardNetwork | null };
  /** One sheet at a time asks, and stands over whichever screen is on top. */
  questionSheet: ConfirmSheet | null;
  limitSheet: LimitSheet | null;

  /** Takes the locks from the list of cards. */
  getAllCardStatus: () => void;
  setSelectedCardNetwork: (network: CardNetwork) => void;
  /** Reads what the selected card may do, unless it is known. */
  getTransactionLevelControls: () => Promise<void>;

  /** A channel of the selected card was pressed: asks, or says why it can't change. */
  onControlPress: (press: ControlPress) => void;
  ask: (question: Question) => void;
  closeQuestion: () => void;
  /** Carries out what the open sheet asks. */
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

/** To a customer who has closed the sheet meanwhile. */
function tellRefusal(refusal: string | undefined): void {
  if (refusal) toast.show(refusal, 'long');
}

/** The controls that the customer looks at, and asks to change. What a card may do is in `cardQueries`. */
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
  /** What is on its way goes on: nobody has to wait for it before they lock a card. */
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
