import { EventChannel } from '../../core/helpers/EventChannel';
import type { CardNetwork } from '../../core/records/PRODUCT_CONSTANTS';
import type { DomainControls } from './channels';
import type { LimitChanges } from './limits';

export interface ControlChange {
  network: CardNetwork;
  /** The flags that changed, by domain. Left out where more may have changed than the app knows. */
  controls?: Record<string, DomainControls>;
}

interface CardChanges {
  /** A card was locked or unlocked. */
  status: CardNetwork;
  controls: ControlChange;
  limits: LimitChanges;
  overLimit: boolean;
}

/**
 * What the backend has accepted. Several screens show the same controls: whoever changes one says so here, and
 * whoever keeps one listens, so that every screen says what the card does.
 */
export const cardChanges = new EventChannel<CardChanges>();
