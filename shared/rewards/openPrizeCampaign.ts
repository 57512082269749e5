import { checkInNested } from '../../core/helpers/lookups';
import type { AppNavigation } from '../../core/navigation/AppNavigation';

/**
 * Opens the slot machine or the details page of a campaign. `entry` is an untyped entry of the backend's campaign list.
 */
export function openPrizeCampaign(
  navigation: Pick<AppNavigation, 'navigate'>,
  entry: Record<string, unknown>,
): void {
  if (checkInNested('campaign.winningType', entry, true) === 'JACKPOT')
    navigation.navigate('Jackpot', { jackpot: entry });
  else navigation.navigate('CampaignDetails', { entry });
}
