import { stringAt } from '../../../core/helpers/lookups';
import { prizeCampaigns } from '../../../shared/rewards/exclusives/prizeCampaigns';
import { chestCampaigns } from '../history/chestCampaigns';
import { nextChest, nextSpin } from './nextPrize';

type Campaign = Record<string, unknown>;

export interface GameKind {
  /**
   * Returns the prize that the game's main button opens next: either a prize that the customer has already won, or a
   * new prize that the customer buys with points.
   */
  choose: typeof nextChest;
  /** Hook that returns the cached data of the campaign. */
  useCampaign: (uid: string) => Campaign | undefined;
  /** Refetches the campaign. Returns undefined if the backend no longer lists the campaign. */
  read: (uid: string) => Promise<Campaign | undefined>;
}

const named = (uid: string, campaigns: readonly Campaign[] = []) =>
  campaigns.find((campaign) => stringAt('uid', campaign) === uid);

export const chests: GameKind = {
  choose: nextChest,
  useCampaign: (uid) => chestCampaigns.useData(({ data }) => named(uid, data)),
  read: async (uid) => named(uid, await chestCampaigns.refetch()),
};

export const jackpots: GameKind = {
  choose: nextSpin,
  useCampaign: (uid) =>
    prizeCampaigns.useData(({ data }) => data?.find((each) => each.uid === uid)?.campaign),
  read: async (uid) => (await prizeCampaigns.refetch()).find((each) => each.uid === uid)?.campaign,
};
