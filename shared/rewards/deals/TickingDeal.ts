import { booleanAt, numberAt, objectsAt, stringAt } from '../../../core/helpers/lookups';

/** Merchant offer that expires a short time after its activation. */
export interface TickingDeal {
  offerUuid?: string;
  enterpriseId?: string;
  isActive?: boolean;
  /** Time when the activated deal expires. */
  expiry?: string | number;
  merchantName?: string;
  merchantLogoUrl?: string;
  offerShortTitle?: string;
  categoryCode?: string;
  /** Position of the pressed card in the list, starting at 1. */
  slot?: number;
  /** Id of the customer's activated deal. Undefined before the activation. */
  customerOfferId?: string;
  /** Redirection that opens the merchant's page. */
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

/** Returns the deals in a response, activated deals first. */
export const dealsIn = (answer: unknown): TickingDeal[] =>
  ['activatedOffers', 'offers'].flatMap((name) => (objectsAt(name, answer) ?? []).map(dealOf));

/** Reward of a completed deal. */
export interface DealReward {
  rewardPoints: number;
  merchantName: string;
}

/** Returns the reward in a response, or null if the points or the merchant are missing. */
export function rewardOf(answer: unknown): DealReward | null {
  const rewardPoints = numberAt('rewardPoints', answer);
  const merchantName = stringAt('merchantName', answer);
  return rewardPoints !== undefined && merchantName ? { rewardPoints, merchantName } : null;
}
