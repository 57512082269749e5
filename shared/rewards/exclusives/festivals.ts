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

/** A festival, a chest or a game among the customer's campaigns. */
export interface Festival {
  uid?: string;
  name: string;
  isJackpot: boolean;
  isActive: boolean;
  bannerUrl?: string;
  randomImageIndex?: number;
  /** Points that it takes to join, until they are paid. */
  entryCost: number;
  isPaid: boolean;
  campaign: Details;
  /** The list's entry, which the campaign's own pages read. */
  entry: Details;
}

const appData = 'additionalData.appAdditionalData';

/** One that says nothing of a cost is paid. */
function isPaid(campaign: Details): boolean {
  const paid = checkInNested(`${appData}.entryCostPaid`, campaign, true) ?? '';
  return paid === '' || paid === true;
}

/** An entry that names no campaign is left out; a game needs no id. */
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

/** The games that can be played now: the first one has a banner of its own. */
export const jackpotsIn = (all?: readonly Festival[]): Festival[] =>
  runningIn(all).filter(({ isJackpot, isPaid }) => isJackpot && isPaid);

export const BONANZA = 'CHRISTMAS_BONANZA';

/** The company's campaigns; with `type` "B" those that are banners, with "CHEST" those with chests. */
export const askCampaigns = <Valid>(validator: Validator<Valid>, type?: 'B' | 'CHEST'): Promise<Valid> =>
  new APIService(API_URLS.festCampaign, { validator, queryParams: type && { type } }).sendRequest();

export const festivals = createQuery({ request: () => askCampaigns(festivalsIn) });
