/** Campaign journey: a campaign that the customer completes in several steps. */
export interface CampaignJourney {
  id: string;
  status: 'PUBLISHED' | 'ACTIVE';
  /** Number of days until the campaign journey starts. Negative if it has already started. */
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
