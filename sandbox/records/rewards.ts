import { daysFromNow } from './dates';

/** Points that were spent, as the histories list them. */
export interface UsedPoints {
  displayText: string;
  redemptionDate: string;
  rewardPoints: number;
  credit: boolean;
  category: string;
  cardHolderName: string;
}

export interface Rewards {
  /** Add-on members, whose points the card holder may spend. */
  members: { firstName: string; realId: string; rewardPointsBalance: number }[];
  /** The latest first. */
  used: UsedPoints[];
}

export const usedPoints = (details: Partial<UsedPoints> = {}): UsedPoints => ({
  displayText: 'Paid for Sahyadri Books',
  redemptionDate: `${daysFromNow(-12)}T10:00:00`,
  rewardPoints: 500,
  credit: false,
  category: 'SHOPPING',
  cardHolderName: 'Asha',
  ...details,
});

export const rewards = (details: Partial<Rewards> = {}): Rewards => ({ members: [], used: [], ...details });
