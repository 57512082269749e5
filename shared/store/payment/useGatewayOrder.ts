import { useRef, useState } from 'react';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { createStatusPoller } from '../../../core/requests/createStatusPoller';
import type { Pending } from '../../../core/requests/pendingItems';
import { toast } from '../../../platform/toast';
import { mayPay, type PayAgainQuestion } from '../../payOnce/mayPay';
import type { PageEnd } from './GatewayPage';

interface Options<Item extends Pending, State> {
  /** Type of the payment, for error reports. */
  kind: 'rent' | 'loan';
  /** Status poller of all pending payments of this `kind`. */
  pending: ReturnType<typeof createStatusPoller<Item, State>>;
  /**
   * Returns true if the customer has started another payment since the payment of `item`. The result of `item` then
   * opens no page.
   */
  isInTheWay: (item: Item) => boolean;
  /**
   * Returns the toast text for an unpaid order, such as "not paid". Returns undefined if the order was paid or is
   * pending.
   */
  unpaid: (state: State) => string | undefined;
  /**
   * Opens the page that shows the payment's result. `pageEnd` says how the payment gateway's page has ended. It is
   * undefined if the result arrives after that page was closed.
   */
  openOutcome: (id: string, pageEnd?: PageEnd) => void;
  onPageEnd?: (pageEnd: PageEnd) => void;
}

/**
 * Pays an order on the payment gateway's page, and opens the page with the result:
 *
 *     const { order, question, begin, end, ...gateway } = useGatewayOrder({ kind: 'rent', pending: pendingRents, … });
 *     if (!(await gateway.mayPay(isSame))) return;
 *     begin({ id: orderNo, since: serverTime(), landlordId, amount }, html);
 *
 *     if (order) return <GatewayPage page={{ html: order.html }} gateway="payu" onEnd={end} />;
 *     <PayAgainDialog question={question} />
 */
export function useGatewayOrder<Item extends Pending, State>({
  kind,
  pending,
  isInTheWay,
  unpaid,
  openOutcome,
  onPageEnd,
}: Options<Item, State>) {
  const navigation = useNavigation();
  const [question, show] = useState<PayAgainQuestion | null>(null);
  /** Order that the customer is paying on the payment gateway's page. */
  const [order, setOrder] = useState<{ id: string; html: string } | null>(null);
  /** Ids of all orders that this page has started. */
  const own = useRef<string[]>([]);

  // Starts to poll the orders that were pending when the app was closed. The return value isn't needed.
  pending.useData(() => false);
  const isOwn = (item: Item) =>
    order ? item.id === order.id : own.current.includes(item.id) && !isInTheWay(item);
  // The result of an order can arrive even after the customer has cancelled the payment here, because they may have
  // paid in another app.
  pending.useResult(isOwn, (state, { id }) => {
    // Closes the payment gateway's page, because the result of the payment is already known.
    if (order) return end('success');
    const words = unpaid(state);
    if (!words) return openOutcome(id);
    // The order wasn't paid, so the customer can pay again on this page. If `PayAgainDialog` was asking about this
    // order, the dialog closes now, and a toast explains why.
    if (question?.id === id) toast.show(`${question.name}: ${words}`, 'long');
  });

  function begin(item: Item, html: string): void {
    pending.add(item);
    own.current.push(item.id);
    setOrder({ id: item.id, html });
  }

  function end(how: PageEnd): void {
    if (!order) return;
    const { id } = order;
    setOrder(null);
    onPageEnd?.(how);
    if (typeof how === 'object') {
      toast.show('Something went wrong', 'long');
      sendErrorToFirebase(`Error in the payment page of a ${kind}: ${how.code ?? ''} ${how.description}`);
    }
    const leadsOn = how !== 'cancel' && how !== 'left';
    // The result page polls the order's status itself. If the result page doesn't open now, polling continues here, so
    // that a toast can show the result.
    if (!leadsOn || !navigation.isFocused()) pending.follow(id).catch(() => {});
    if (leadsOn) navigation.whenFocused(() => openOutcome(id, how));
  }

  return {
    order,
    question,
    begin,
    end,
    mayPay: (isSame: Parameters<typeof pending.mayPay>[0], fetchElsewhere?: Parameters<typeof mayPay>[3]) =>
      mayPay(pending, isSame, show, fetchElsewhere),
  };
}
