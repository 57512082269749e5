import type { AppNavigation } from '../../core/navigation/AppNavigation';
import { toast } from '../../platform/toast';
import { toNavigate } from './toNavigate';
import type { Campaign } from './visibleCampaigns';

/** Opens a campaign's page; one of a kind that this app doesn't know has none. `toOptin`: the customer joins it there. */
export function openCampaign(
  navigation: Pick<AppNavigation, 'navigate'>,
  { campaignUUId: campuid, type, status, customerStatus }: Campaign,
  toOptin = false,
): void {
  const page = toNavigate({ type, status, ...customerStatus });
  if (page === '') toast.show('Please try after sometime', 'long');
  else navigation.navigate(page, { campuid, type, toOptin });
}
