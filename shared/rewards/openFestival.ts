import { checkInNested } from '../../core/helpers/lookups';
import type { AppNavigator } from '../../core/navigation/AppNavigator';

/** Opens the game or the details of a campaign, by its entry in the list. */
export function openFestival(
  navigation: Pick<AppNavigator, 'navigate'>,
  entry: Record<string, unknown>,
): void {
  if (checkInNested('campaign.winningType', entry, true) === 'JACKPOT')
    navigation.navigate('Jackpot', { jackpot: entry });
  else navigation.navigate('CampaignDetails', { entry });
}
