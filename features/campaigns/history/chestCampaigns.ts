/*
 * Queries the campaigns requested as `CHEST` and reduces the answer to a flat list of campaign
 * objects.
 */
import { dataValidator } from '../../../core/errors/basicValidators';
import { objectAt, objectsAt } from '../../../core/helpers/lookups';
import { createQuery } from '../../../core/requests/createQuery';
import { fetchCampaigns } from '../../../shared/rewards/exclusives/prizeCampaigns';

/**
 * Entries without a `campaign` object are dropped, and a missing list gives an empty array.
 */
const campaignsIn = (answer: unknown): Record<string, unknown>[] =>
  (objectsAt('campaignList', dataValidator(answer)) ?? [])
    .map((entry) => objectAt('campaign', entry))
    .filter((campaign) => campaign !== undefined);

export const chestCampaigns = createQuery({ request: () => fetchCampaigns(campaignsIn, 'CHEST') });
