/** Id of the campaign in the first banner of the home tab. All customers take part. */
export const MONSOON_FAIR = 'U1';

interface CampaignDetails {
  uid: string;
  name: string;
  description?: string;
  /** Route name of the screen that shows the campaign's banner. */
  screenName: string;
  outerBannerUrl: string;
  redirectType: string;
  redirectValue: string;
  winningType: 'JACKPOT' | 'FIXED';
}

/** Returns an entry of the campaign list. By default, its banner opens the campaign. */
export function campaign({
  uid = MONSOON_FAIR,
  name = 'Monsoon fair',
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
