import { errorNames, QuorvelError } from '../../core/errors/QuorvelError';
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
  /** A change failed, perhaps only on the way back: what the card does has to be read again. */
  doubt: undefined;
}

/**
 * What the backend has accepted. Several screens show the same controls: whoever changes one says so here, and
 * whoever keeps one listens, so that every screen says what the card does.
 */
export const cardChanges = new EventChannel<CardChanges>();

/** Sends a change. Without a good answer it may have been made all the same, so whoever keeps a state asks again. */
export async function sendChange<Answer>(send: () => Promise<Answer>): Promise<Answer> {
  try {
    return await send();
  } catch (error) {
    const isRefused = error instanceof QuorvelError && error.name === errorNames.SessionExpired;
    if (!isRefused) cardChanges.emitEvent('doubt');
    throw error;
  }
}

let changes = 0;
for (const name of ['status', 'controls', 'limits', 'overLimit', 'doubt'] as const)
  cardChanges.addListener(name, () => {
    changes += 1;
  });

/** Reads what the card does. When something changes meanwhile the answer may be from before it: it is asked again. */
export async function readNewest<Answer>(request: () => Promise<Answer>): Promise<Answer> {
  const before = changes;
  const answer = await request();
  return before === changes ? answer : readNewest(request);
}
