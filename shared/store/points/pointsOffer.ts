import { required } from '../../../core/errors/basicValidators';
import { memoize } from '../../../core/helpers/memoize';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';

/** How many reward points the customer has, and how many can pay for a purchase. */
export interface PointsOffer {
  totalAvailableRewardPoints: number;
  minUsablePoints: number;
  /** Maximum share of the price that points can pay, in percent. */
  maxUsablePercentage: number;
  /** Value of one point, in rupees. */
  rewardConversionFactor: number;
}

function offerValidator(answer: unknown): PointsOffer {
  const numberOf = (name: keyof PointsOffer) => required(amountAt(name, answer), name);
  return {
    totalAvailableRewardPoints: numberOf('totalAvailableRewardPoints'),
    minUsablePoints: numberOf('minUsablePoints'),
    maxUsablePercentage: numberOf('maxUsablePercentage'),
    // Rejects the value 0, because points without a value can't pay for anything.
    rewardConversionFactor: required(
      amountAt('rewardConversionFactor', answer) || undefined,
      'rewardConversionFactor',
    ),
  };
}

/** Query for the reward points that can pay for "STORE" or "PHYSICAL_GOODS" orders. */
export const pointsOffer = memoize((service: string) =>
  createQuery({
    request: () =>
      new APIService(API_URLS.useRewardPoints, {
        queryParams: { service },
        validator: offerValidator,
      }).sendRequest(),
  }),
);

export function getMaxUsablePoints(price: number, offer: PointsOffer): number {
  const { maxUsablePercentage, rewardConversionFactor, totalAvailableRewardPoints } = offer;
  const share = (maxUsablePercentage * price) / (rewardConversionFactor * 100);
  // Adds a small tolerance, because a floating-point error could otherwise remove a whole point.
  const most = Math.trunc(Math.min(share, totalAvailableRewardPoints) + 1e-6);
  return Math.max(0, most);
}

/** Returns true if the customer can use at least `minUsablePoints` for this price. */
export const canUsePoints = (price: number, offer: PointsOffer | undefined): offer is PointsOffer => {
  if (!offer) return false;
  const most = getMaxUsablePoints(price, offer);
  return most > 0 && most >= offer.minUsablePoints;
};

/** Returns the value of points in rupees, rounded to the paisa. */
export const valueOfPoints = (points: number, { rewardConversionFactor }: PointsOffer): number =>
  Math.round(points * rewardConversionFactor * 100) / 100;
