/** The campaign of the home tab's first banner. Everybody takes part. */
export const MONSOON_FAIR = 'U1';

interface CampaignDetails {
  uid: string;
  name: string;
  /** What its own page says of it. */
  description?: string;
  /** The route of the screen whose strip shows it. */
  screenName: string;
  outerBannerUrl: string;
  redirectType: string;
  redirectValue: string;
  winningType: 'JACKPOT' | 'FIXED';
}

/** An entry of the campaign list; its banner leads to the campaign itself unless it says otherwise. */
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
