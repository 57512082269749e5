import { required } from '../../core/errors/basicValidators';
import { checkInNested, objectAt, objectsAt, stringAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';

/** Campaign that the backend offers to this customer. Its type is "LEAGUE" or "JOURNEY". */
export interface Campaign {
  campaignUUId: string;
  /** Title of the campaign's page. */
  name?: string;
  type?: string;
  status?: string;
  bannerURL?: string;
  customerStatus: { optIn?: boolean; blacklisted?: boolean };
  /** The backend's complete data, which the pages of the campaign parse. */
  record: Record<string, unknown>;
}

/** Returns true for a campaign, and false for a festival. Lists can contain both. */
export const isCampaign = (item: object): item is Campaign => 'campaignUUId' in item;

/** Returns true for `true`, 1 and "1", because the backend sends all of them. */
const isYes = (value: unknown) => (value === undefined ? undefined : Number(value) === 1);

const nameIn = (record: object) => {
  const page = objectAt('appMetaData.screens.DASHBOARD_SCREEN', record);
  const heading = objectsAt('header.components', page)?.find(({ type }) => type === 'HEADING');
  return stringAt('title', page) ?? stringAt('text', heading);
};

/** Parses the campaigns. Campaigns without an id are left out, because they can't be opened. */
const campaignsIn = (answer: unknown): Campaign[] =>
  required(objectsAt('', answer), 'list').flatMap((record) => {
    const campaignUUId = stringAt('campaignUUId', record);
    if (!campaignUUId) return [];
    return {
      campaignUUId,
      name: nameIn(record),
      type: stringAt('type', record),
      status: stringAt('status', record),
      bannerURL: stringAt('bannerURL', record),
      customerStatus: {
        optIn: isYes(checkInNested('customerStatus.optIn', record, true)),
        blacklisted: isYes(checkInNested('customerStatus.blacklisted', record, true)),
      },
      record,
    };
  });

const getVisibleCampaign = () =>
  new APIService(`${API_URLS.getVisibleCampaign}/visible`, { validator: campaignsIn }).sendRequest();

export const visibleCampaigns = createQuery({ request: getVisibleCampaign });
