import type { Campaign } from '../../../shared/campaigns/visibleCampaigns';

/**
 * Returns true if the campaign is running and the customer can join it. Returns false for customers who have already
 * joined.
 */
export const mayJoin = ({ status, customerStatus: { optIn, blacklisted } }: Campaign): boolean =>
  status === 'ACTIVE' && !optIn && !blacklisted;
