import { EventChannel } from '../../../core/helpers/EventChannel';
import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';

/** A domain's flags as the backend answers them: "allowEcom", "ecomLocked" and the like. */
export type DomainControls = Record<string, boolean>;

/** Rupees by channel: "ecomLimit", "posLimit" and the like. */
export type ChannelLimits = Record<string, number | undefined>;

export interface TransactionLimits {
  domesticTransactionLimits?: ChannelLimits;
  internationalTransactionLimits?: ChannelLimits;
}

/** As the backend takes them. */
export interface LimitChanges {
  amountLimit?: number;
  transactionLimits?: TransactionLimits;
}

interface ControlChange {
  network: CardNetwork;
  /** The flags that changed, by domain. Left out where more may have changed than the app knows. */
  controls?: Record<string, DomainControls>;
}

interface CardChanges {
  /** The backend's list of cards was read. */
  listed: undefined;
  /** A card was locked or unlocked. */
  status: CardNetwork;
  /** A card was activated, or its plastic: the bank opens other channels to it. */
  activated: CardNetwork;
  controls: ControlChange;
  limits: LimitChanges;
  overLimit: boolean;
}

/** What the backend has accepted, whoever asked for it: each piece of the cards' data follows. */
export const cardChanges = new EventChannel<CardChanges>();
