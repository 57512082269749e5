import { EventChannel } from '../../../core/helpers/EventChannel';
import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';

/** Control flags for either domestic or international payments, for example "allowEcom" and "ecomLocked". */
export type DomainControls = Record<string, boolean>;

/** Limits in rupees for each payment channel, for example "ecomLimit" and "posLimit". */
export type ChannelLimits = Record<string, number | undefined>;

export interface TransactionLimits {
  domesticTransactionLimits?: ChannelLimits;
  internationalTransactionLimits?: ChannelLimits;
}

/** Limits that the customer changes, in the format of the request. */
export interface LimitChanges {
  amountLimit?: number;
  transactionLimits?: TransactionLimits;
}

interface ControlChange {
  network: CardNetwork;
  /**
   * Control flags that have changed, for example `{ domestic: { allowEcom: true } }`. Undefined if it is unknown which
   * flags the backend has changed.
   */
  controls?: Record<string, DomainControls>;
}

interface CardChanges {
  /** Event after the list of cards has been loaded. */
  listed: undefined;
  /** A card has been locked or unlocked. The event contains its network. */
  status: CardNetwork;
  /**
   * A virtual or physical card has been activated, which also changes its controls. The event contains the card's
   * network.
   */
  activated: CardNetwork;
  controls: ControlChange;
  limits: LimitChanges;
  overLimit: boolean;
}

/**
 * Events for changes of cards, controls and limits that the backend has confirmed. The queries update their cached data
 * when they receive an event.
 */
export const cardChanges = new EventChannel<CardChanges>();
