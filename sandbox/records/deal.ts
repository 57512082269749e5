/** Limited-time deal of a merchant, and its state for one customer. */
export interface Deal {
  offerUuid: string;
  enterpriseId: string;
  merchantName: string;
  offerShortTitle: string;
  categoryCode: string;
  rewardPoints: number;
  /** Number of minutes that the customer has for the purchase after activating the deal. */
  minutes: number;
  state: 'OFFERED' | 'ACTIVE' | 'COMPLETED' | 'EXPIRED';
  /**
   * Time at which the activated deal expires, as a timestamp in milliseconds. Undefined until the customer has
   * activated the deal.
   */
  expiry?: number;
  isResultShown: boolean;
}

export const deal = (details: Partial<Deal> = {}): Deal => ({
  offerUuid: 'td-1',
  enterpriseId: 'ent-1',
  merchantName: 'Sahyadri Books',
  offerShortTitle: '250 points on purchases above ₹ 1,000',
  categoryCode: 'SHOPPING',
  rewardPoints: 250,
  minutes: 45,
  state: 'OFFERED',
  isResultShown: false,
  ...details,
});

/** Returns the current state of a deal. An activated deal expires when its time is over. */
export function stateOf(of: Deal): Deal['state'] {
  if (of.state === 'ACTIVE' && of.expiry !== undefined && of.expiry <= Date.now()) of.state = 'EXPIRED';
  return of.state;
}
