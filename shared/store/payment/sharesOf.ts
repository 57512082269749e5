import { amountAt, sumRupees } from '../../../core/helpers/money';
import { pointsOffer, valueOfPoints } from '../points/pointsOffer';
import { backendService, type OrderData, orderServiceOf } from './orderBody';

/** In rupees, what points pay of an order and what is left for the card. */
export function sharesOf(order: OrderData) {
  const points = amountAt('payWithRewardPoints', order) ?? 0;
  // A customer who could choose points has read what they are worth.
  const offer = points > 0 ? pointsOffer(backendService(orderServiceOf(order.service))).getData() : undefined;
  const byPoints = offer ? valueOfPoints(points, offer) : 0;
  const byCard = sumRupees([amountAt('amount', order) ?? 0, -byPoints]);
  return { points, byPoints, byCard, conversionFactor: offer?.rewardConversionFactor };
}
