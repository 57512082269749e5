import type { Campaign } from '../../../shared/campaigns/visibleCampaigns';

/** Returns true if the customer can join the campaign now. */
export const mayJoin = ({ status, customerStatus: { optIn, blacklisted } }: Campaign): boolean =>
  status === 'ACTIVE' && !optIn && !blacklisted;
