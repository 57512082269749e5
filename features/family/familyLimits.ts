/** What a member may be given for a month, at least. */
export const familyLimits = { limits: { MINIMUM_LIMIT: 2000 } } as const;

const STEP = 500;

/** Amounts to choose from: parts of the customer's own limit, in round figures. */
export function getLimits(cardLimit: number): number[] {
  const parts = [1, 2, 3, 4].map((part) => Math.floor((cardLimit * part) / 4 / STEP) * STEP);
  return [...new Set(parts)].filter((amount) => amount >= familyLimits.limits.MINIMUM_LIMIT);
}

/** Whether a member can have that much. */
export const isLimitEnough = (limit: number | null): limit is number =>
  limit !== null && limit >= familyLimits.limits.MINIMUM_LIMIT;
