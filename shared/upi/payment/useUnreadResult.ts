import { createSessionStore } from '../../../core/stores/createSessionStore';

interface UnreadResult {
  /** The result came after what the customer has begun last. */
  isUnread: boolean;
  /** How many there were: a list of payments from before the last one is old. */
  count: number;
  /** Opens the page of UPI that the customer was on the way to. */
  goOn: () => void;
}

/** How a payment ended, while its page is in front. What was begun before waits, or it would cover the result. */
export const useUnreadResult = createSessionStore<UnreadResult>(() => ({
  isUnread: false,
  count: 0,
  goOn: () => {},
}));

/** The customer is about to be told how a payment ended. */
export const noteResult = (): void =>
  useUnreadResult.setState(({ count }) => ({ isUnread: true, count: count + 1 }));

/** Opens a page now, or when the result has been read. */
export function openAfterResult(open: () => void): void {
  if (useUnreadResult.getState().isUnread) useUnreadResult.setState({ goOn: open });
  else open();
}

/** The customer has left it, or begins something new over it. */
export function markRead(): void {
  const { goOn } = useUnreadResult.getState();
  useUnreadResult.setState({ isUnread: false, goOn: () => {} });
  goOn();
}
