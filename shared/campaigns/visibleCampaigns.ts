import { required } from '../../core/errors/basicValidators';
import { checkInNested, objectAt, objectsAt, stringAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';

/** A league or a journey, as the backend offers it to this customer. */
export interface Campaign {
  campaignUUId: string;
  /** As its own page is headed. */
  name?: string;
  type?: string;
  status?: string;
  bannerURL?: string;
  customerStatus: { optIn?: boolean; blacklisted?: boolean };
  /** The whole record, for the campaign's own pages. */
  record: Record<string, unknown>;
}

/** Tells it from a festival, which may stand beside it. */
export const isCampaign = (item: object): item is Campaign => 'campaignUUId' in item;

/** The backend also writes 1 and "1". */
const isYes = (value: unknown) => (value === undefined ? undefined : Number(value) === 1);

const nameIn = (record: object) => {
  const page = objectAt('appMetaData.screens.DASHBOARD_SCREEN', record);
  const heading = objectsAt('header.components', page)?.find(({ type }) => type === 'HEADING');
  return stringAt('title', page) ?? stringAt('text', heading);
};

/** One without an id can't be opened. */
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

/** The campaigns that the customer may see. */
export const visibleCampaigns = createQuery({ request: getVisibleCampaign });
