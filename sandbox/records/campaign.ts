interface CampaignDetails {
  uid: string;
  name: string;
  /** The route of the screen whose strip shows it. */
  screenName: string;
  outerBannerUrl: string;
  redirectType: string;
  redirectValue: string;
  winningType: 'JACKPOT' | 'FIXED';
}

/** An entry of the campaign list; its banner leads to the campaign itself unless it says otherwise. */
export function campaign({
  uid = 'U1',
  name = 'Monsoon fair',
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
      winningType,
      additionalData: { appAdditionalData: { screenName, outerBannerUrl, actionButton } },
    },
  };
}
