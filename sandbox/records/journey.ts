/** Campaign that guides a customer through several steps. */
export interface CampaignJourney {
  id: string;
  status: 'PUBLISHED' | 'ACTIVE';
  /** Number of days until the campaign starts. */
  startsIn: number;
  step: number;
}

export const journey = (details: Partial<CampaignJourney> = {}): CampaignJourney => ({
  id: 'jr-1',
  status: 'ACTIVE',
  startsIn: -3,
  step: 0,
  ...details,
});
