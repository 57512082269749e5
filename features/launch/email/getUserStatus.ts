type Flag = boolean | null | undefined;

/** By whether the customer is a score user, exists and is eligible. */
const labels: Record<string, string> = {
  TTT: 'card_user',
  TTF: 'intermediate',
  TFF: 'score_without_offer',
  TFT: 'score_with_offer',
  FFF: 'direct_user',
};

/** What analytics call this kind of customer. */
export function getUserStatus(customer: { eligible: Flag; scoreUser: Flag; existing: Flag }): string {
  const { eligible, scoreUser, existing } = customer;
  return labels[[scoreUser, existing, eligible].map((flag) => (flag ? 'T' : 'F')).join('')] ?? 'invalid';
}
