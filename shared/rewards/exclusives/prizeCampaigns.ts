import { required } from '../../../core/errors/basicValidators';
import {
  booleanAt,
  checkInNested,
  numberAt,
  objectAt,
  objectsAt,
  stringAt,
} from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService, type Validator } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';

type Details = Record<string, unknown>;

/** Campaign in which customers win prizes, such as a festival, a slot machine or prize chests. */
export interface PrizeCampaign {
  uid?: string;
  name: string;
  isJackpot: boolean;
  isActive: boolean;
  bannerUrl?: string;
  randomImageIndex?: number;
  /** Reward points that the customer must pay to take part. 0 if the campaign is free. */
  entryCost: number;
  isPaid: boolean;
  campaign: Details;
  /** Untyped entry of the backend's campaign list. Pass it to the pages of the campaign. */
  entry: Details;
}

const appData = 'additionalData.appAdditionalData';

/** Returns true if the customer has paid the entry cost, or if the campaign is free. */
function isPaid(campaign: Details): boolean {
  const paid = checkInNested(`${appData}.entryCostPaid`, campaign, true) ?? '';
  return paid === '' || paid === true;
}

/** Parses the campaigns in a response. Campaigns without an id are left out, except slot machines. */
const prizeCampaignsIn = (answer: unknown): PrizeCampaign[] =>
  (objectsAt('campaignList', required(objectAt('', answer), 'record')) ?? []).flatMap((entry) => {
    const campaign = objectAt('campaign', entry);
    const uid = stringAt('uid', campaign);
    const isJackpot = stringAt('winningType', campaign) === 'JACKPOT';
    if (!campaign || (!uid && !isJackpot)) return [];
    return {
      uid,
      name: stringAt('name', campaign) ?? '',
      isJackpot,
      isActive: booleanAt('active', campaign) ?? false,
      bannerUrl: stringAt(`${appData}.bannerUrl`, campaign),
      randomImageIndex: numberAt('randomImageIndex', campaign),
      entryCost: numberAt(`${appData}.entryCost`, campaign) ?? 0,
      isPaid: isPaid(campaign),
      campaign,
      entry,
    };
  });

export const runningIn = (all: readonly PrizeCampaign[] = []): PrizeCampaign[] =>
  all.filter(({ isActive }) => isActive);

/** Returns the slot machine campaigns that are running and that the customer may play. */
export const jackpotsIn = (all?: readonly PrizeCampaign[]): PrizeCampaign[] =>
  runningIn(all).filter(({ isJackpot, isPaid }) => isJackpot && isPaid);

export const BONANZA = 'CHRISTMAS_BONANZA';

/**
 * Fetches the campaigns. With the type "B", the backend returns only campaigns with banners, and with "CHEST" only
 * campaigns with prize chests.
 */
export const fetchCampaigns = <Valid>(validator: Validator<Valid>, type?: 'B' | 'CHEST'): Promise<Valid> =>
  new APIService(API_URLS.festCampaign, { validator, queryParams: type && { type } }).sendRequest();

export const prizeCampaigns = createQuery({ request: () => fetchCampaigns(prizeCampaignsIn) });
