import { amountAt } from '../../../core/helpers/money';
import { sendOnce } from '../../../core/requests/sendOnce';
import { getOrderList } from '../../orders/getOrderList';
import type { Order } from '../../orders/Order';
import { invalidateOrders } from '../../orders/orderLists';
import { invalidatePoints } from '../../rewards/points/summaries';
import { createOrder } from './createOrder';
import type { CreatedOrder } from './createOrderFormatter';
import { isSameProduct } from './fetchSameOrders';
import { nameOf, subjectOf } from './openOrders';
import { backendService, createRequestBody, type OrderData, orderServiceOf } from './orderBody';
import { requestOrder } from './requestTimes';
import { sharesOf } from './sharesOf';

/**
 * Order that was created in the backend. If the response was lost, the order comes from the backend's order list and
 * has no `page` of the payment gateway. `isEarlier` is true if an earlier tap on Pay has created the order.
 */
type PlacedOrder = (CreatedOrder | Order) & { isEarlier?: boolean };

/**
 * Returns options for `sendOnce`: how to find the order if the response was lost, and the messages for the customer.
 */
async function lookFor(order: OrderData) {
  const service = orderServiceOf(order.service);
  const { byCard } = sharesOf(order);
  const readList = async () => (await getOrderList(backendService(service))).rows;
  const before = await readList().catch(() => undefined);
  const name = nameOf(service, amountAt('amount', order) ?? byCard);
  return {
    find:
      before &&
      (async () =>
        (await readList()).find(
          (listed) =>
            !before.some(({ orderNo }) => orderNo === listed.orderNo) &&
            isSameProduct(listed, order) &&
            listed.netAmount === byCard,
        )),
    onEnd() {
      invalidatePoints();
      invalidateOrders();
    },
    texts: { made: `${name} has been ordered. See My Purchases.`, notMade: `${name} was not ordered.` },
  };
}

/**
 * Creates an order, which immediately deducts its reward points. If the response to an order with points is lost, looks
 * for the order in the backend's order list. Returns undefined if it is still unknown whether the order exists.
 */
export async function placeOrder(order: OrderData): Promise<PlacedOrder | undefined> {
  const body = createRequestBody(order);
  const hasPoints = sharesOf(order).points > 0;
  const create = () => requestOrder(() => createOrder(body));
  const sent = await sendOnce<PlacedOrder | { error: unknown }>({
    id: `order ${subjectOf(order)} ${amountAt('amount', order)}`,
    // Without reward points, nothing is debited before the payment gateway's page opens. So if the request fails, the
    // app doesn't check whether the backend has created the order.
    send: () => (hasPoints ? create() : create().catch((error) => ({ error }))),
    ...(hasPoints && (await lookFor(order))),
  });
  if (sent.is === 'refused') throw sent.error;
  if (sent.is === 'unknown') return undefined;
  const { made, isEarlier } = sent;
  if ('error' in made) throw made.error;
  return { ...made, isEarlier };
}
