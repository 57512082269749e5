import type { Campaign } from './visibleCampaigns';

export type CampaignRoute =
  'InsuranceEngage' | 'Revoked' | 'CampaignInformation' | 'CampaignDashboard' | 'CampaignBenefits';

interface Standing extends Pick<Campaign, 'type' | 'status'> {
  optIn?: boolean;
  blacklisted?: boolean;
}

/**
 * Returns the route name of the campaign's page, which depends on whether the customer has joined. Returns "" if the
 * campaign has no page.
 */
export function toNavigate({ type, status, optIn, blacklisted }: Standing): CampaignRoute | '' {
  if (type === 'JOURNEY') return 'InsuranceEngage';
  if (type !== 'LEAGUE') return '';
  if (blacklisted) return 'Revoked';
  if (status === 'ACTIVE') return optIn === false ? 'CampaignInformation' : 'CampaignDashboard';
  return status === 'FROZEN' || status === 'SETTLED' ? 'CampaignBenefits' : '';
}
