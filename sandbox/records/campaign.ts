/**
 * Id of the campaign "Points fair", whose banner is the first one on the home tab. All customers take part in this
 * campaign.
 */
export const POINTS_FAIR = 'U1';

interface CampaignDetails {
  uid: string;
  name: string;
  description?: string;
  /** Route name of the page that shows the campaign's banner. */
  screenName: string;
  outerBannerUrl: string;
  redirectType: string;
  redirectValue: string;
  winningType: 'JACKPOT' | 'FIXED';
}

/** Returns a campaign for the backend's campaign list. By default, a tap on its banner opens the campaign. */
export function campaign({
  uid = POINTS_FAIR,
  name = 'Points fair',
  description,
  screenName = 'HomeScreen',
  outerBannerUrl = '',
  redirectType = 'EXCLUSIVE',
  redirectValue = uid,
  winningType = 'FIXED',
}: Partial<CampaignDetails> = {}) {
  const actionButton = { redirectType, redirectValue };
  return {
    campaign: {
      uid,
      name,
      description,
      winningType,
      additionalData: { appAdditionalData: { screenName, outerBannerUrl, actionButton } },
    },
  };
}
