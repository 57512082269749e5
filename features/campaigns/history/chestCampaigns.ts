import { dataValidator } from '../../../core/errors/basicValidators';
import { recordAt, recordsAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';

const campaignsIn = (answer: unknown): Record<string, unknown>[] =>
  (recordsAt('campaignList', dataValidator(answer)) ?? [])
    .map((entry) => recordAt('campaign', entry))
    .filter((campaign) => campaign !== undefined);

/** The campaigns whose chests can be opened now. */
export const chestCampaigns = createReading({
  request: () =>
    new APIService(`${API_URLS.festCampaign}?type=CHEST`, { validator: campaignsIn }).sendRequest(),
});
