type Flag = boolean | null | undefined;

/**
 * Names of the customer types in analytics. Each key has the first letters of the flags `scoreUser`, `existing` and
 * `eligible`: "TTF" means true, true, false.
 */
const labels: Record<string, string> = {
  TTT: 'card_user',
  TTF: 'intermediate',
  TFF: 'score_without_offer',
  TFT: 'score_with_offer',
  FFF: 'direct_user',
};

/** Returns the type of customer for analytics, for example "card_user". */
export function getUserStatus(customer: { eligible: Flag; scoreUser: Flag; existing: Flag }): string {
  const { eligible, scoreUser, existing } = customer;
  return labels[[scoreUser, existing, eligible].map((flag) => (flag ? 'T' : 'F')).join('')] ?? 'invalid';
}
