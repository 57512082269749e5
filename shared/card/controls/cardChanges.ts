import { EventChannel } from '../../../core/helpers/EventChannel';
import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';
import type { DomainControls } from './channels';
import type { LimitChanges } from './limits';

interface ControlChange {
  network: CardNetwork;
  /** The flags that changed, by domain. Left out where more may have changed than the app knows. */
  controls?: Record<string, DomainControls>;
}

interface CardChanges {
  /** The company's list of cards was read. */
  listed: undefined;
  /** A card was locked or unlocked. */
  status: CardNetwork;
  controls: ControlChange;
  limits: LimitChanges;
  overLimit: boolean;
}

/** What the company has accepted, whoever asked for it: each piece of the cards' data follows. */
export const cardChanges = new EventChannel<CardChanges>();
