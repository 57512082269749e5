/** A merchant's limited-time deal, and its state for one customer. */
export interface Deal {
  offerUuid: string;
  enterpriseId: string;
  merchantName: string;
  glyph: string;
  offerShortTitle: string;
  categoryCode: string;
  rewardPoints: number;
  /** Duration of the deal after activation, in minutes. */
  minutes: number;
  state: 'OFFERED' | 'ACTIVE' | 'COMPLETED' | 'EXPIRED';
  /** End of an activated deal, as a timestamp in milliseconds. */
  expiry?: number;
  /** True after the app has shown the customer the result of the deal. */
  isTold: boolean;
}

export const deal = (details: Partial<Deal> = {}): Deal => ({
  offerUuid: 'td-1',
  enterpriseId: 'ent-1',
  merchantName: 'Sahyadri Books',
  glyph: 'store-blue',
  offerShortTitle: '250 points on purchases above ₹ 1,000',
  categoryCode: 'SHOPPING',
  rewardPoints: 250,
  minutes: 45,
  state: 'OFFERED',
  isTold: false,
  ...details,
});

/** Returns the state of a deal. Activated deals expire automatically. */
export function stateOf(of: Deal): Deal['state'] {
  if (of.state === 'ACTIVE' && of.expiry !== undefined && of.expiry <= Date.now()) of.state = 'EXPIRED';
  return of.state;
}
