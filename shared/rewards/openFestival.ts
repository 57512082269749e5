import { checkInNested } from '../../core/helpers/lookups';
import type { AppNavigation } from '../../core/navigation/AppNavigation';

/** Opens the game or the details of a campaign, by its entry in the list. */
export function openFestival(
  navigation: Pick<AppNavigation, 'navigate'>,
  entry: Record<string, unknown>,
): void {
  if (checkInNested('campaign.winningType', entry, true) === 'JACKPOT')
    navigation.navigate('Jackpot', { jackpot: entry });
  else navigation.navigate('CampaignDetails', { entry });
}
