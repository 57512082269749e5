import { createSessionStore } from '../../../core/stores/createSessionStore';

interface UnreadResult {
  /** True while a payment result is displayed that the customer hasn't closed yet. */
  isUnread: boolean;
  /** Number of payment results so far. The payment history reloads if the number has changed. */
  count: number;
  /** Called when the customer closes the payment result. Opens the UPI page that `openAfterResult` has delayed. */
  goOn: () => void;
}

/** Store that delays UPI pages while a payment result is displayed, so that they don't cover the result. */
export const useUnreadResult = createSessionStore<UnreadResult>(() => ({
  isUnread: false,
  count: 0,
  goOn: () => {},
}));

/** Marks a payment result as unread. Call this function before the payment status page opens. */
export const noteResult = (): void =>
  useUnreadResult.setState(({ count }) => ({ isUnread: true, count: count + 1 }));

/** Opens a page immediately, or after the customer has closed the payment result. */
export function openAfterResult(open: () => void): void {
  if (useUnreadResult.getState().isUnread) useUnreadResult.setState({ goOn: open });
  else open();
}

/** Marks the payment result as read, and opens the UPI page that `openAfterResult` has delayed. */
export function markRead(): void {
  const { goOn } = useUnreadResult.getState();
  useUnreadResult.setState({ isUnread: false, goOn: () => {} });
  goOn();
}
