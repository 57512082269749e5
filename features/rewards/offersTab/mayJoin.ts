import type { Campaign } from '../../../shared/campaigns/visibleCampaigns';

/** Whether the customer can join it now. */
export const mayJoin = ({ status, customerStatus: { optIn, blacklisted } }: Campaign): boolean =>
  status === 'ACTIVE' && !optIn && !blacklisted;
