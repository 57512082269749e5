import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';
import type { StoreAccess } from '../../../core/stores/storeHelpers';
import type { CardStatus } from '../../card/details/cardEnums';
import type { ControlRecord, OverLimit } from '../CardControls';
import type { Channel, ChannelId } from '../channels';
import type { ControlState } from '../controlState';
import type { CardLimits, Domain } from '../limits';

/** What the customer is asked before it changes. */
export type Question =
  | { about: 'CONTROL'; network: CardNetwork; id: ChannelId; domain: Domain; state: ControlState }
  | { about: 'CARD_STATUS'; network: CardNetwork; isLocked: boolean }
  | { about: 'OVER_LIMIT'; isOn: boolean }
  /** Only told: the primary card holder has locked a channel, a domain or the whole card. */
  | { about: 'PARENTAL_LOCK'; id?: ChannelId; domain?: Domain };

export interface QuestionSheet {
  question: Question;
  state: 'CONTENT' | 'LOADING' | 'SUCCESS' | 'ERROR';
}

/** A limit that can be changed: the one of every payment, or of one channel in one domain. */
export type EditableLimit = { channel?: undefined } | { channel: Channel; domain: Domain };

export interface LimitSheet {
  limit: EditableLimit;
  /** As it is typed. */
  amount: string;
  error: string;
  /** The amount is good, but it wasn't saved. */
  canRetry: boolean;
  isLoading: boolean;
}

/** What is read from the backend apart from the rest, and can fail apart from it. */
export type Reading = 'cards' | 'limits' | 'overLimit' | CardNetwork;

export interface CardControlsData {
  /** Null until they were read. */
  accountControls: { limits: CardLimits | null; overLimit: OverLimit | null };
  /** The cards' locks. */
  cardControls: Partial<Record<CardNetwork, { status?: CardStatus }>>;
  /** What each card may do. */
  cardTransactionControls: Partial<Record<CardNetwork, ControlRecord>>;
  /** The card that the customer looks at, for all screens that show one card of several. */
  cardControlsUiData: { selectedNetwork: CardNetwork | null };
  failed: Partial<Record<Reading, boolean>>;
  /** One sheet at a time asks, and stands over whichever screen is on top. */
  questionSheet: QuestionSheet | null;
  limitSheet: LimitSheet | null;
}

export interface ControlPress {
  id: ChannelId;
  type: Domain;
  state: ControlState;
}

export interface CardControlsActions {
  setSelectedCardNetwork(network: CardNetwork): void;
  /** Takes the locks from the list of cards. */
  getAllCardStatus(): void;
  /** Reads that list again: another phone or the bank may have locked a card. */
  readCards(): Promise<void>;
  /** Reads everything again that the store holds, and what every visit needs. */
  refresh(): Promise<void>;
  getVelocities(): Promise<void>;
  getOverLimit(): Promise<void>;
  /** Reads what a card may do. */
  readControls(network: CardNetwork): Promise<void>;
  /** The same, unless the store knows it. */
  getCardLevelControls(network: CardNetwork): Promise<void>;
  /** And that for the selected card. */
  getTransactionLevelControls(): Promise<void>;
  getTransactionLevelControlsForLimits(): Promise<void>;

  /** A channel of the selected card was pressed: asks, or says why it can't change. */
  onControlPress(press: ControlPress): void;
  ask(question: Question): void;
  closeQuestion(): void;
  /** Carries out what the open sheet asks. */
  confirm(): Promise<void>;

  openLimit(limit: EditableLimit): void;
  closeLimit(): void;
  changeSetLimitAmount(typed: string): void;
  onLimitModalSavePress(): Promise<void>;
}

export type CardControlsStore = CardControlsData & CardControlsActions;
export type Store = StoreAccess<CardControlsStore>;
