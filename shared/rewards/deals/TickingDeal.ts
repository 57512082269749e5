import { booleanAt, numberAt, objectsAt, stringAt } from '../../../core/helpers/lookups';

/** Merchant's offer that is only available for a short time. The customer has to activate the deal before using it. */
export interface TickingDeal {
  offerUuid?: string;
  enterpriseId?: string;
  isActive?: boolean;
  /** Time until which the customer can use the activated deal. */
  expiry?: string | number;
  merchantName?: string;
  merchantLogoUrl?: string;
  offerShortTitle?: string;
  categoryCode?: string;
  /** Position of the deal in the list when the customer pressed it, starting at 1. Used for analytics. */
  slot?: number;
  /** Id that the backend creates when the customer activates the deal. Undefined before. */
  customerOfferId?: string;
  /** Untyped data of the button that opens the merchant's page. */
  actionButton?: Record<string, unknown>;
}

export const dealOf = (record: unknown): TickingDeal => ({
  offerUuid: stringAt('offerUuid', record),
  enterpriseId: stringAt('enterpriseId', record),
  isActive: booleanAt('isActive', record),
  expiry: stringAt('expiry', record) ?? numberAt('expiry', record),
  merchantName: stringAt('merchantName', record),
  merchantLogoUrl: stringAt('merchantLogoUrl', record),
  offerShortTitle: stringAt('offerShortTitle', record),
  categoryCode: stringAt('categoryCode', record),
});

/** Returns the deals in a response. Deals that the customer has activated come first. */
export const dealsIn = (answer: unknown): TickingDeal[] =>
  ['activatedOffers', 'offers'].flatMap((name) => (objectsAt(name, answer) ?? []).map(dealOf));

export interface DealReward {
  rewardPoints: number;
  merchantName: string;
}

/**
 * Parses the reward points that a deal has earned. Returns null if the response contains no points or no merchant name.
 */
export function rewardOf(answer: unknown): DealReward | null {
  const rewardPoints = numberAt('rewardPoints', answer);
  const merchantName = stringAt('merchantName', answer);
  return rewardPoints !== undefined && merchantName ? { rewardPoints, merchantName } : null;
}
