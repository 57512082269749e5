import { booleanAt, numberAt, objectsAt, stringAt } from '../../../core/helpers/lookups';

/** Offer of a merchant that expires a short time after the customer has activated it. */
export interface TickingDeal {
  offerUuid?: string;
  enterpriseId?: string;
  isActive?: boolean;
  /** Time when the activated offer expires. */
  expiry?: string | number;
  merchantName?: string;
  merchantLogoUrl?: string;
  offerShortTitle?: string;
  categoryCode?: string;
  /** Position of the pressed card in the list of offers, starting at 1. Used for analytics. */
  slot?: number;
  /** Id that the backend creates when the customer activates the offer. Undefined before. */
  customerOfferId?: string;
  /** Untyped redirection that opens the merchant's page. */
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

/** Returns the offers in a response. Offers that the customer has activated come first. */
export const dealsIn = (answer: unknown): TickingDeal[] =>
  ['activatedOffers', 'offers'].flatMap((name) => (objectsAt(name, answer) ?? []).map(dealOf));

/** Reward points that the customer has earned with an offer. */
export interface DealReward {
  rewardPoints: number;
  merchantName: string;
}

/** Parses the earned reward points. Returns null if the response contains no points or no merchant name. */
export function rewardOf(answer: unknown): DealReward | null {
  const rewardPoints = numberAt('rewardPoints', answer);
  const merchantName = stringAt('merchantName', answer);
  return rewardPoints !== undefined && merchantName ? { rewardPoints, merchantName } : null;
}
