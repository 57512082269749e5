import { required } from '../../../core/errors/basicValidators';
import { services } from '../../../core/errors/QuorvelError';
import { arrayAt, idAt, numberAt, objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { memoize } from '../../../core/helpers/memoize';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService, type Validator } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { extractFirstName } from './extractFirstName';

const fetchParsed = <Valid>(address: string, validator: Validator<Valid>) =>
  new APIService(address, { validator, service: services.VynEngage }).sendRequest();

const urlOf = (campaignUUId: string) => `${API_URLS.getVisibleCampaign}/${encodeURIComponent(campaignUUId)}`;

/**
 * Action that earns medals in a league, such as a purchase. `leaguePoints` is the number of medals that the customer
 * has earned with this action.
 */
interface CampaignAction {
  title: string;
  subtitle: string;
  leaguePoints: number;
}

interface LeagueStanding {
  score?: number;
  rank?: number;
  message: string;
  campaignActions: readonly CampaignAction[];
}

function pointsRankValidator(answer: unknown): LeagueStanding {
  const standing = required(objectAt('campaign.customerStatus.leagueStanding', answer), 'leagueStanding');
  return {
    score: numberAt('score', standing),
    rank: numberAt('rank', standing),
    message: stringAt('message', standing) ?? '',
    campaignActions: required(objectsAt('campaignActions', answer), 'campaignActions')
      .filter((action) => objectAt('metaData', action))
      .map((action) => ({
        title: stringAt('metaData.screens.VISIBLE_SCREEN.title', action) ?? '',
        subtitle: stringAt('metaData.screens.VISIBLE_SCREEN.subtitle', action) ?? '',
        leaguePoints: numberAt('customerStatus.leaguePoints', action) ?? 0,
      })),
  };
}

export const leagueStanding = memoize((campaignUUId: string) =>
  createQuery({ request: () => fetchParsed(urlOf(campaignUUId), pointsRankValidator) }),
);

/**
 * Prizes that the customer has won in a league, by prize id. Each value is a list, of which only the first entry is
 * valid.
 */
export type BenefitHistory = Readonly<Record<string, unknown>>;

/**
 * Parses the customer's prizes. The backend returns either an empty object or an empty list if the customer has won
 * nothing.
 */
const readBenefits = (answer: unknown): BenefitHistory =>
  required(objectAt('', answer) ?? (arrayAt('', answer)?.length === 0 ? {} : undefined), 'benefits');

export const benefitHistory = memoize((campaignUUId: string) =>
  createQuery({ request: () => fetchParsed(`${urlOf(campaignUUId)}/benefits`, readBenefits) }),
);

interface Competitor {
  /** Name on the leaderboard: "You" for the customer, or the first name of another customer. */
  name: string;
  isCustomer: boolean;
  score: number;
}

const readCompetitors = (answer: unknown): Competitor[] =>
  required(objectsAt('', answer), 'list').map((record) => {
    const isCustomer = idAt('customerNo', record) === String(GLOBAL_DATA.customerNo[0]);
    return {
      name: isCustomer ? 'You' : extractFirstName(stringAt('name', record)),
      isCustomer,
      score: numberAt('score', record) ?? 0,
    };
  });

/** Query for the leaderboard of a league, sorted by rank. */
export const leaderBoard = memoize((campaignUUId: string) =>
  createQuery({
    request: () =>
      fetchParsed(`${API_URLS.leaderBoard}/${encodeURIComponent(campaignUUId)}`, readCompetitors),
  }),
);
