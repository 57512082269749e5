import { getDefinedKeysFromData } from '../../../core/helpers/lookups';
import { VynStoreEvent } from '../VynStoreEvent';
import type { OrderData } from './orderBody';
import { sharesOf } from './sharesOf';

/** Order fields to log. Other fields are left out, because they contain personal data of the recipient. */
const told = [
  'amount',
  'giftCard',
  'itemNo',
  'paymentConsent',
  'rewardPoints',
  'service',
  'emiVisible',
] as const;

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
