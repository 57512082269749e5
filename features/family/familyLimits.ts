/** `MINIMUM_LIMIT` is the lowest monthly limit that a family member can get, in rupees. */
export const familyLimits = { limits: { MINIMUM_LIMIT: 2000 } } as const;

const STEP = 500;

/**
 * Returns the monthly limits to choose from: a quarter, half, three quarters and all of the customer's own limit,
 * rounded down to ₹500.
 */
export function getLimits(cardLimit: number): number[] {
  const parts = [1, 2, 3, 4].map((part) => Math.floor((cardLimit * part) / 4 / STEP) * STEP);
  return [...new Set(parts)].filter((amount) => amount >= familyLimits.limits.MINIMUM_LIMIT);
}

export const isLimitEnough = (limit: number | null): limit is number =>
  limit !== null && limit >= familyLimits.limits.MINIMUM_LIMIT;
