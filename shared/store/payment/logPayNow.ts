import { getDefinedKeysFromData } from '../../../core/helpers/lookups';
import { VynStoreEvent } from '../VynStoreEvent';
import type { OrderData } from './orderBody';
import { sharesOf } from './sharesOf';

/** The rest of an order says who gets what. */
const told = [
  'amount',
  'giftCard',
  'itemNo',
  'paymentConsent',
  'rewardPoints',
  'service',
  'emiVisible',
] as const;

/** An order is made. */
export function logPayNow(order: OrderData): void {
  const { points, byPoints, byCard, conversionFactor } = sharesOf(order);
  VynStoreEvent.logAction({
    action: 'PayNow',
    pageName: 'Checkout',
    rewardsUsed: points,
    rewardsAmount: byPoints,
    payeeAmount: byCard,
    conversionFactor,
    emiOpted: order.emiInfo !== undefined,
    ...getDefinedKeysFromData(order, told),
  });
}
