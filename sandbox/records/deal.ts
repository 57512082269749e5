/** A merchant's deal for a short time, and where it stands for one customer. */
export interface Deal {
  offerUuid: string;
  enterpriseId: string;
  merchantName: string;
  glyph: string;
  offerShortTitle: string;
  categoryCode: string;
  rewardPoints: number;
  /** How long it holds once it is activated. */
  minutes: number;
  state: 'OFFERED' | 'ACTIVE' | 'COMPLETED' | 'EXPIRED';
  /** In milliseconds, once it is activated. */
  expiry?: number;
  /** The customer has been told what it brought. */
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

/** Nobody has to end a deal: its time does. */
export function stateOf(of: Deal): Deal['state'] {
  if (of.state === 'ACTIVE' && of.expiry !== undefined && of.expiry <= Date.now()) of.state = 'EXPIRED';
  return of.state;
}
