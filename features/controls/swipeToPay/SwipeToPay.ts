import { EventChannel } from '../../../core/helpers/EventChannel';

/** "open" shows the approval sheet for a transaction, or for the one that waits when none is named. */
interface SwipeToPayEvents {
  open: Record<string, unknown>;
  postClose: undefined;
}

const channel = new EventChannel<SwipeToPayEvents>();

/** Approval of purchases with a swipe. Every construction shares one event channel. */
export class SwipeToPay {
  readonly eventSubscriber = channel;
}
