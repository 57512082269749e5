/*
 * Reads three things about a league: the customer's standing, the prizes won and the leaderboard.
 * The exported functions take a campaign id and create a reading whose `request` builds the
 * address and passes it to `ask` with a validator. The validator turns the untyped answer into the
 * declared type, so callers don't handle the backend's nested paths. `oncePer` wraps the three
 * functions, with the campaign id as the argument.
 */
import { needed } from '../../../core/errors/basicValidators';
import { services } from '../../../core/errors/QuorvelError';
import { idAt, listAt, numberAt, recordAt, recordsAt, textAt } from '../../../core/helpers/lookups';
import { oncePer } from '../../../core/helpers/oncePer';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService, type Validator } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { extractFirstName } from './extractFirstName';

const ask = <Valid>(address: string, validator: Validator<Valid>) =>
  new APIService(address, { validator, service: services.VynEngage }).sendRequest();

/**
 * The id is percent-encoded so that it stays one path segment: "a/b" becomes "a%2Fb" instead of
 * adding a level to the path.
 */
const addressOf = (campaignUUId: string) =>
  `${API_URLS.getVisibleCampaign}/${encodeURIComponent(campaignUUId)}`;

/** What brings medals, and how many it has brought. */
interface CampaignAction {
  title: string;
  subtitle: string;
  leaguePoints: number;
}

/** Where the customer stands in a league. */
interface LeagueStanding {
  score?: number;
  rank?: number;
  message: string;
  campaignActions: readonly CampaignAction[];
}

/**
 * Absent texts become '' and absent points 0, but `score` and `rank` stay undefined, so a customer
 * without a rank differs from one with rank 0. Actions without a `metaData` record are dropped
 * first, because their title and subtitle would come from there.
 */
function pointsRankValidator(answer: unknown): LeagueStanding {
  const standing = needed(recordAt('campaign.customerStatus.leagueStanding', answer), 'leagueStanding');
  return {
    score: numberAt('score', standing),
    rank: numberAt('rank', standing),
    message: textAt('message', standing) ?? '',
    campaignActions: needed(recordsAt('campaignActions', answer), 'campaignActions')
      .filter((action) => recordAt('metaData', action))
      .map((action) => ({
        title: textAt('metaData.screens.VISIBLE_SCREEN.title', action) ?? '',
        subtitle: textAt('metaData.screens.VISIBLE_SCREEN.subtitle', action) ?? '',
        leaguePoints: numberAt('customerStatus.leaguePoints', action) ?? 0,
      })),
  };
}

export const leagueStanding = oncePer((campaignUUId: string) =>
  createReading({ request: () => ask(addressOf(campaignUUId), pointsRankValidator) }),
);

/** By the benefit's id; the first entry of each is the one that counts. */
export type BenefitHistory = Readonly<Record<string, unknown>>;

/** A customer who has won nothing gets an empty answer, of either kind. */
const readBenefits = (answer: unknown): BenefitHistory =>
  needed(recordAt('', answer) ?? (listAt('', answer)?.length === 0 ? {} : undefined), 'benefits');

export const benefitHistory = oncePer((campaignUUId: string) =>
  createReading({ request: () => ask(`${addressOf(campaignUUId)}/benefits`, readBenefits) }),
);

interface Competitor {
  /** "You", or the first name. */
  name: string;
  isCustomer: boolean;
  score: number;
}

const readCompetitors = (answer: unknown): Competitor[] =>
  needed(recordsAt('', answer), 'list').map((record) => {
    // `String` is needed because the strict comparison with a text id would be false for a number.
    const isCustomer = idAt('customerNo', record) === String(GLOBAL_DATA.customerNo[0]);
    return {
      name: isCustomer ? 'You' : extractFirstName(textAt('name', record)),
      isCustomer,
      score: numberAt('score', record) ?? 0,
    };
  });

/** Everybody in a league, the best first. */
export const leaderBoard = oncePer((campaignUUId: string) =>
  createReading({
    // Entries keep the order of the backend's answer; nothing here sorts them.
    request: () => ask(`${API_URLS.leaderBoard}/${encodeURIComponent(campaignUUId)}`, readCompetitors),
  }),
);
