type Flag = boolean | null | undefined;

/**
 * Names of the customer types in analytics. The letters of a key are the values of `scoreUser`, `existing` and
 * `eligible`, in this order. T means true; F means false, null or undefined.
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
