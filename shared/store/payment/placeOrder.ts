import { idAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { sendOnce } from '../../../core/requests/sendOnce';
import { getOrderList } from '../../orders/getOrderList';
import type { Order } from '../../orders/Order';
import { invalidateOrders } from '../../orders/orderLists';
import { invalidatePoints } from '../../rewards/points/summaries';
import { createOrder } from './createOrder';
import type { CreatedOrder } from './createOrderFormatter';
import { nameOf, subjectOf } from './openOrders';
import { backendService, createRequestBody, type OrderData, orderServiceOf } from './orderBody';
import { sharesOf } from './sharesOf';

/** Without a page where only the backend's list tells of it. `isEarlier`: an earlier press has made it, this one none. */
type PlacedOrder = (CreatedOrder | Order) & { isEarlier?: boolean };

/** How the backend's list has a new order, and what the customer reads who has waited for that in vain. */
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
          ({ orderNo, itemNo, netAmount, recipientName }) =>
            !before.some((each) => each.orderNo === orderNo) &&
            itemNo === idAt('itemNo', order) &&
            netAmount === byCard &&
            recipientName === stringAt('customerRecipient.name', order),
        )),
    onEnd() {
      invalidatePoints();
      invalidateOrders();
    },
    texts: { made: `${name} has been ordered. See My Purchases.`, notMade: `${name} was not ordered.` },
  };
}

/**
 * Money moves on the gateway's page, but points do as soon as the order is there. So one with points is looked for when
 * its answer is lost, and until then the same isn't ordered again. Undefined: nobody knows yet.
 */
export async function placeOrder(order: OrderData): Promise<PlacedOrder | undefined> {
  const body = createRequestBody(order);
  const hasPoints = sharesOf(order).points > 0;
  const sent = await sendOnce<PlacedOrder | { error: unknown }>({
    id: `order ${subjectOf(order)} ${amountAt('amount', order)}`,
    // Without points nothing has moved yet, whatever went wrong.
    send: () => (hasPoints ? createOrder(body) : createOrder(body).catch((error) => ({ error }))),
    ...(hasPoints && (await lookFor(order))),
  });
  if (sent.is === 'refused') throw sent.error;
  if (sent.is === 'unknown') return undefined;
  const { made, isEarlier } = sent;
  if ('error' in made) throw made.error;
  return { ...made, isEarlier };
}
