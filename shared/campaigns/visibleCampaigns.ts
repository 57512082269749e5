import { required } from '../../core/errors/basicValidators';
import { checkInNested, objectAt, objectsAt, stringAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';

/**
 * Campaign that the customer can see. `type` is "LEAGUE" (customers compete for prizes) or "JOURNEY" (the customer
 * completes tasks step by step).
 */
export interface Campaign {
  campaignUUId: string;
  /** Title of the campaign's page. */
  name?: string;
  type?: string;
  status?: string;
  bannerURL?: string;
  customerStatus: { optIn?: boolean; blacklisted?: boolean };
  /**
   * Complete campaign data from the backend, as untyped data. The pages of the campaign parse the parts that they need.
   */
  record: Record<string, unknown>;
}

/** Returns true for a `Campaign`, and false for a `PrizeCampaign`. Some lists contain both. */
export const isCampaign = (item: object): item is Campaign => 'campaignUUId' in item;

/**
 * Returns true for `true`, 1 and "1", because the backend uses all three. Returns undefined if the value is missing.
 */
const isYes = (value: unknown) => (value === undefined ? undefined : Number(value) === 1);

const nameIn = (record: object) => {
  const page = objectAt('appMetaData.screens.DASHBOARD_SCREEN', record);
  const heading = objectsAt('header.components', page)?.find(({ type }) => type === 'HEADING');
  return stringAt('title', page) ?? stringAt('text', heading);
};

/** Parses the campaigns in the response. Campaigns without an id are left out, because the app can't open them. */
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
