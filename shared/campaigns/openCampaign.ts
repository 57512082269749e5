import type { AppNavigation } from '../../core/navigation/AppNavigation';
import { toast } from '../../platform/toast';
import { toNavigate } from './toNavigate';
import type { Campaign } from './visibleCampaigns';

/**
 * Opens the page of a campaign. Shows a message if this app version has no page for the campaign. If `toOptin` is true,
 * the customer joins a journey campaign as soon as its page opens.
 */
export function openCampaign(
  navigation: Pick<AppNavigation, 'navigate'>,
  { campaignUUId: campuid, type, status, customerStatus }: Campaign,
  toOptin = false,
): void {
  const page = toNavigate({ type, status, ...customerStatus });
  if (page === '') toast.show('Please try after some time', 'long');
  else navigation.navigate(page, { campuid, type, toOptin });
}
