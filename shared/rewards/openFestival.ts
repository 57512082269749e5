import { checkInNested, recordAt, textAt } from '../../core/helpers/lookups';
import type { AppNavigator } from '../../core/navigation/AppNavigator';
import { CAMPAIGN_DATA } from '../../core/records/CAMPAIGN_DATA';

/** Opens the game or the details of a campaign, by its entry in the list. */
export function openFestival(
  navigation: Pick<AppNavigator, 'navigate'>,
  entry: Record<string, unknown>,
): void {
  if (checkInNested('campaign.winningType', entry, true) === 'JACKPOT') {
    navigation.navigate('Jackpot', { jackpot: entry });
    return;
  }
  const selectedExclusiveCamp = recordAt('campaign', entry) ?? null;
  const uid = textAt('uid', selectedExclusiveCamp) ?? null;
  Object.assign(CAMPAIGN_DATA, { completeData: entry, selectedExclusiveCamp, uid });
  navigation.navigate('CampaignDetails');
}
