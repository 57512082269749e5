import { required } from '../../../core/errors/basicValidators';
import { memoize } from '../../../core/helpers/memoize';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';

/** What the customer's reward points may pay of a purchase. */
export interface PointsOffer {
  totalAvailableRewardPoints: number;
  minUsablePoints: number;
  /** Of the price. */
  maxUsablePercentage: number;
  /** Rupees for one point. */
  rewardConversionFactor: number;
}

function offerValidator(answer: unknown): PointsOffer {
  const numberOf = (name: keyof PointsOffer) => required(amountAt(name, answer), name);
  return {
    totalAvailableRewardPoints: numberOf('totalAvailableRewardPoints'),
    minUsablePoints: numberOf('minUsablePoints'),
    maxUsablePercentage: numberOf('maxUsablePercentage'),
    // A point that is worth nothing pays nothing.
    rewardConversionFactor: required(
      amountAt('rewardConversionFactor', answer) || undefined,
      'rewardConversionFactor',
    ),
  };
}

/** The offer of one of the backend's services: "STORE" or "PHYSICAL_GOODS". */
export const pointsOffer = memoize((service: string) =>
  createQuery({
    request: () =>
      new APIService(API_URLS.useRewardPoints, {
        queryParams: { service },
        validator: offerValidator,
      }).sendRequest(),
  }),
);

/** The most points that a price can be paid with. */
export function getMaxUsablePoints(price: number, offer: PointsOffer): number {
  const { maxUsablePercentage, rewardConversionFactor, totalAvailableRewardPoints } = offer;
  const share = (maxUsablePercentage * price) / (rewardConversionFactor * 100);
  // Fractions that binary numbers don't know would take a whole point away.
  const most = Math.trunc(Math.min(share, totalAvailableRewardPoints) + 1e-6);
  return Math.max(0, most);
}

/** Whether that is enough for points to be accepted at all. */
export const canUsePoints = (price: number, offer: PointsOffer | undefined): offer is PointsOffer => {
  if (!offer) return false;
  const most = getMaxUsablePoints(price, offer);
  return most > 0 && most >= offer.minUsablePoints;
};

/** In rupees, to the paisa. */
export const valueOfPoints = (points: number, { rewardConversionFactor }: PointsOffer): number =>
  Math.round(points * rewardConversionFactor * 100) / 100;
