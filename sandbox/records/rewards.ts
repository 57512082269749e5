import { daysFromNow } from './dates';
import { type Deal, deal } from './deal';
import type { FiveX } from './fiveX';
import type { CampaignJourney } from './journey';
import { type League, league, newLeague } from './league';
import { bonanza, type PrizeCampaign, spinAndWin } from './prizeCampaign';

/** Points that the customer has redeemed, in the format of the points history. */
interface UsedPoints {
  displayText: string;
  redemptionDate: string;
  rewardPoints: number;
  credit: boolean;
  category: string;
  cardHolderName: string;
}

export interface Rewards {
  /** Add-on card holders. The main card holder can redeem their points. */
  members: { firstName: string; realId: string; rewardPointsBalance: number }[];
  /** Points that the customer has redeemed, latest first. */
  used: UsedPoints[];
  bonuses: { bonusType: string; description: string; date: string; rewardPoints: number; status: string }[];
  referrals: { activityType: string; points: number; referredUserName: string; date: string }[];
  /** True if the backend has offers, campaigns and deals for this customer. */
  hasOffers: boolean;
  deals: Deal[];
  leagues: League[];
  journeys: CampaignJourney[];
  /** Ids of the campaigns, leagues and campaign journeys that the customer has joined. */
  joinedCampaigns: string[];
  campaigns: PrizeCampaign[];
  /** Sample spending for the 5X bonus. If undefined, the spending is calculated from the customer's purchases. */
  fiveX?: FiveX;
  hasPass: boolean;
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

export const rewards = (details: Partial<Rewards> = {}): Rewards => ({
  members: [],
  used: [],
  bonuses: [],
  referrals: [],
  hasOffers: true,
  deals: [
    deal(),
    deal({
      offerUuid: 'td-2',
      enterpriseId: 'ent-2',
      merchantName: 'Blue Lantern Cafe',
      offerShortTitle: '60 points with your next coffee',
      categoryCode: 'DINING',
      rewardPoints: 60,
    }),
  ],
  leagues: [league({ benefit: 'ASSIGNED' }), newLeague()],
  journeys: [],
  joinedCampaigns: ['lg-1'],
  campaigns: [bonanza(), spinAndWin()],
  hasPass: false,
  ...details,
});
