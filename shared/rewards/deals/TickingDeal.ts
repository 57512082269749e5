import { booleanAt, numberAt, objectsAt, stringAt } from '../../../core/helpers/lookups';

/** A merchant's offer that runs for a short time once it was activated. */
export interface TickingDeal {
  offerUuid?: string;
  enterpriseId?: string;
  isActive?: boolean;
  /** When the activated deal ends. */
  expiry?: string | number;
  merchantName?: string;
  merchantLogoUrl?: string;
  offerShortTitle?: string;
  categoryCode?: string;
  /** The position of the card that was pressed, from 1. */
  slot?: number;
  /** The customer's own instance, once it is activated. */
  customerOfferId?: string;
  /** Leads to the merchant. */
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

/** Activated ones first. */
export const dealsIn = (answer: unknown): TickingDeal[] =>
  ['activatedOffers', 'offers'].flatMap((name) => (objectsAt(name, answer) ?? []).map(dealOf));

/** What a deal has brought. */
export interface DealReward {
  rewardPoints: number;
  merchantName: string;
}

/** Without points or a merchant there is nothing to tell of. */
export function rewardOf(answer: unknown): DealReward | null {
  const rewardPoints = numberAt('rewardPoints', answer);
  const merchantName = stringAt('merchantName', answer);
  return rewardPoints !== undefined && merchantName ? { rewardPoints, merchantName } : null;
}
