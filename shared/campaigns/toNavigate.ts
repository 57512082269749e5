import type { RouteName } from '../../core/navigation/Routes';

interface Standing {
  type?: string;
  status?: string;
  /** Not told by who lists only joined campaigns. */
  optIn?: boolean;
  blacklisted?: boolean;
}

/** The page of a campaign for this customer; an empty text where it has none. */
export function toNavigate({ type, status, optIn, blacklisted }: Standing): RouteName | '' {
  if (type === 'JOURNEY') return 'InsuranceEngage';
  if (type !== 'LEAGUE') return '';
  if (blacklisted) return 'Revoked';
  if (status === 'ACTIVE') return optIn === false ? 'CampaignInformation' : 'CampaignDashboard';
  return status === 'FROZEN' || status === 'SETTLED' ? 'CampaignBenefits' : '';
}
