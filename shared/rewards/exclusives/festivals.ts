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

/** Campaign for the customer, such as a festival, a chest or a game. */
export interface Festival {
  uid?: string;
  name: string;
  isJackpot: boolean;
  isActive: boolean;
  bannerUrl?: string;
  randomImageIndex?: number;
  /** Reward points that the customer must pay to join. 0 if joining is free. */
  entryCost: number;
  isPaid: boolean;
  campaign: Details;
  /** Campaign's list entry as the backend sent it, for the pages of the campaign. */
  entry: Details;
}

const appData = 'additionalData.appAdditionalData';

/** Returns true if the customer has paid the entry cost, or if there is none. */
function isPaid(campaign: Details): boolean {
  const paid = checkInNested(`${appData}.entryCostPaid`, campaign, true) ?? '';
  return paid === '' || paid === true;
}

/** Returns the campaigns in a response. Entries without an id are left out, except games. */
const festivalsIn = (answer: unknown): Festival[] =>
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

export const runningIn = (all: readonly Festival[] = []): Festival[] =>
  all.filter(({ isActive }) => isActive);

/** Returns the active games that the customer can play. */
export const jackpotsIn = (all?: readonly Festival[]): Festival[] =>
  runningIn(all).filter(({ isJackpot, isPaid }) => isJackpot && isPaid);

export const BONANZA = 'CHRISTMAS_BONANZA';

/** Fetches the campaigns. `type` "B" returns only banners, "CHEST" only chests. */
export const fetchCampaigns = <Valid>(validator: Validator<Valid>, type?: 'B' | 'CHEST'): Promise<Valid> =>
  new APIService(API_URLS.festCampaign, { validator, queryParams: type && { type } }).sendRequest();

export const festivals = createQuery({ request: () => fetchCampaigns(festivalsIn) });
