import { dataValidator } from '../../../core/errors/basicValidators';
import { recordAt, recordsAt } from '../../../core/helpers/lookups';
import { createReading } from '../../../core/requests/createReading';
import { askCampaigns } from '../../../shared/rewards/exclusives/festivals';

const campaignsIn = (answer: unknown): Record<string, unknown>[] =>
  (recordsAt('campaignList', dataValidator(answer)) ?? [])
    .map((entry) => recordAt('campaign', entry))
    .filter((campaign) => campaign !== undefined);

/** The campaigns whose chests can be opened now. */
export const chestCampaigns = createReading({ request: () => askCampaigns(campaignsIn, 'CHEST') });
