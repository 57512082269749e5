import type { AppNavigator } from '../../core/navigation/AppNavigator';
import { toast } from '../../platform/toast';
import { toNavigate } from './toNavigate';
import { useCampaignStore } from './useCampaignStore';
import type { Campaign } from './visibleCampaigns';

/** Opens a campaign's page; one of a kind that this app doesn't know has none. */
export function openCampaign(
  navigation: Pick<AppNavigator, 'navigate'>,
  campaign: Campaign,
  all: readonly Campaign[],
): void {
  const { campaignUUId, type, status, customerStatus } = campaign;
  const page = toNavigate({ type, status, optIn: customerStatus.optIn });
  if (page === '') {
    toast.show('Please try after sometime', 'long');
    return;
  }
  const others = all.filter((each) => each.campaignUUId !== campaignUUId);
  useCampaignStore.setState({ visibleCampaignData: [campaign, ...others] });
  navigation.navigate(page, { campuid: campaignUUId, type });
}
