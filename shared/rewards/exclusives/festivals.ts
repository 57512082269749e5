import { needed } from '../../../core/errors/basicValidators';
import { checkInNested, flagAt, numberAt, recordAt, recordsAt, textAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService, type Validator } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';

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
  (recordsAt('campaignList', needed(recordAt('', answer), 'record')) ?? []).flatMap((entry) => {
    const campaign = recordAt('campaign', entry);
    const uid = textAt('uid', campaign);
    const isJackpot = textAt('winningType', campaign) === 'JACKPOT';
    if (!campaign || (!uid && !isJackpot)) return [];
    return {
      uid,
      name: textAt('name', campaign) ?? '',
      isJackpot,
      isActive: flagAt('active', campaign) ?? false,
      bannerUrl: textAt(`${appData}.bannerUrl`, campaign),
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

export const festivals = createReading({ request: () => askCampaigns(festivalsIn) });
