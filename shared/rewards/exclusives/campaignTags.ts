import { checkInNested, numberAt, objectAt, stringAt } from '../../../core/helpers/lookups';
import { serverTime } from '../../../core/helpers/serverTime';
import type { IconName } from '../../../ui/icons/Icon';
import { THEME } from '../../../ui/theme/THEME';

const timeAt = (path: string, entry: unknown) => new Date(stringAt(path, entry) ?? Number.NaN).getTime();
const startOf = (entry: unknown) => timeAt('campaign.startAt', entry);
const endOf = (entry: unknown) => timeAt('campaign.endAt', entry);

/**
 * Returns a tag for the customer's rewards in a campaign. If the rewards have different statuses, "credited" wins over
 * "pending", and "pending" wins over "claim".
 */
export function offerTagType(entry: unknown): 'credited' | 'pending' | 'claim' | 'new' | '' {
  const counts = objectAt('statusWiseCount', entry) ?? {};
  if ('CREDITED' in counts) return 'credited';
  if ('PENDING' in counts) return 'pending';
  if ('HIDDEN' in counts) return 'claim';
  return serverTime() <= startOf(entry) && startOf(entry) < endOf(entry) ? 'new' : '';
}

interface CampaignTag {
  text: string | null;
  color: string;
  icon?: IconName;
}

/**
 * Returns a label that says whether the campaign is running, such as "Upcoming". `text` is null if there is no label.
 */
export function returnTextForCampaign(entry: unknown): CampaignTag {
  const now = serverTime();
  if (now > endOf(entry)) {
    const hasNoRewards = (checkInNested('wonRewards', entry, true) ?? null) === null;
    if (hasNoRewards) return { text: 'Offer Expired', color: THEME.waitlist_blue, icon: 'error-outline' };
    const won = numberAt('wonRewards', entry) ?? 0;
    if (won > 0 || won === -1) return { text: 'Offer Ended', color: '#000', icon: 'check' };
  } else if (now < startOf(entry)) return { text: 'Upcoming', color: '#ffa700', icon: 'schedule' };
  else if (now > startOf(entry) && now < endOf(entry))
    return { text: 'Live Now', color: THEME.state_success, icon: 'brightness-1' };
  return { text: null, color: 'transparent' };
}
