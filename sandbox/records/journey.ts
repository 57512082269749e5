/** A campaign that leads a customer from step to step. */
export interface CampaignJourney {
  id: string;
  status: 'PUBLISHED' | 'ACTIVE';
  /** In how many days it begins. */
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
