import { amountAt, sumRupees } from '../../../core/helpers/money';
import { pointsOffer, valueOfPoints } from '../points/pointsOffer';
import { backendService, type OrderData, orderServiceOf } from './orderBody';

/** Returns how many rupees of an order are paid with reward points and how many with the card. */
export function sharesOf(order: OrderData) {
  const points = amountAt('payWithRewardPoints', order) ?? 0;
  // The reward points offer is already in the cache, because the customer saw it when selecting the points.
  const offer = points > 0 ? pointsOffer(backendService(orderServiceOf(order.service))).getData() : undefined;
  const byPoints = offer ? valueOfPoints(points, offer) : 0;
  const byCard = sumRupees([amountAt('amount', order) ?? 0, -byPoints]);
  return { points, byPoints, byCard, conversionFactor: offer?.rewardConversionFactor };
}
