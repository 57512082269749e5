import { EventChannel } from '../../../core/helpers/EventChannel';
import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';

/** Flags of a domain, for example "allowEcom" and "ecomLocked". */
export type DomainControls = Record<string, boolean>;

/** Limits in rupees by channel, for example "ecomLimit" and "posLimit". */
export type ChannelLimits = Record<string, number | undefined>;

export interface TransactionLimits {
  domesticTransactionLimits?: ChannelLimits;
  internationalTransactionLimits?: ChannelLimits;
}

/** Changed limits, in the format of the request. */
export interface LimitChanges {
  amountLimit?: number;
  transactionLimits?: TransactionLimits;
}

interface ControlChange {
  network: CardNetwork;
  /** Changed flags by domain. Undefined if the backend may have changed other flags too. */
  controls?: Record<string, DomainControls>;
}

interface CardChanges {
  /** The list of cards was loaded. */
  listed: undefined;
  /** A card was locked or unlocked. */
  status: CardNetwork;
  /** A card or its physical version was activated, so the bank has changed its controls. */
  activated: CardNetwork;
  controls: ControlChange;
  limits: LimitChanges;
  overLimit: boolean;
}

/**
 * Events for changes that the backend has accepted. The queries for cards, controls and limits update their data on
 * these events.
 */
export const cardChanges = new EventChannel<CardChanges>();
