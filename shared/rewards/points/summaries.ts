import { recordValidator } from '../../../core/errors/basicValidators';
import { booleanAt, numberAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { memoize } from '../../../core/helpers/memoize';
import { type MonthSpan, monthBack } from '../../../core/helpers/monthsBack';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { createQuery } from '../../../core/requests/createQuery';
import { pointsBalance } from './pointsBalance';

const ask = (url: string) => new APIService(url, { validator: recordValidator }).sendRequest();
const queryOf = ({ month, year }: MonthSpan) => `/?month=${month}&year=${year}`;

/** What the customer earned in one month. */
export const monthSummary = memoize((span: MonthSpan) =>
  createQuery({ request: () => ask(API_URLS.rewardPointsSummary + queryOf(span)) }),
);

/** The same by ranges, for customers whose categories earn five times the points. */
export const rangeSummaries = createQuery({
  request: async () => {
    const [current, previous] = await Promise.all(
      ['CURRENT', 'PREVIOUS'].map((range) => ask(`${API_URLS.categoryWiseRewards}?range=${range}`)),
    );
    return { current, previous };
  },
});

/** All that says how many points there are. */
export const pointsQueries = () => [pointsBalance, rangeSummaries, monthSummary(monthBack(0))];

/** Points were spent, or may have been: a page that shows them asks again. */
export function invalidatePoints(): void {
  for (const query of pointsQueries()) query.invalidate();
}

/** What one kind of purchases has brought in a month. */
export interface CategoryPointDetail {
  category?: string;
  iconLink?: string;
  rewardPoints?: number;
  /** Those that can count five times. */
  actualPoints?: number;
  /** In rupees; what was given back can outweigh it. */
  totalTxnAmount: number;
  /** So much must be spent on it until it counts. */
  minimumThresholdAmount: number;
  milestoneAchieved: boolean;
  /** The most points that it can bring; 0 where there is no end. */
  maximumCappingPoints: number;
}

/** The categories of a summary in the backend's order, which is their rank. */
export const categoriesIn = (summary: unknown): CategoryPointDetail[] =>
  (objectsAt('categoryPointDetails', summary) ?? []).map((record) => ({
    category: stringAt('category', record),
    iconLink: stringAt('iconLink', record),
    rewardPoints: numberAt('rewardPoints', record),
    actualPoints: numberAt('actualPoints', record),
    totalTxnAmount: numberAt('totalTxnAmount', record) ?? 0,
    minimumThresholdAmount: numberAt('minimumThresholdAmount', record) ?? 0,
    milestoneAchieved: booleanAt('milestoneAchieved', record) === true,
    maximumCappingPoints: numberAt('maximumCappingPoints', record) ?? 0,
  }));

interface Bonus {
  bonusPoints?: number;
  status?: string;
}

/** With these the backend says that there is none. */
const NONE: readonly number[] = [204, 226];

/** The bonus of last month; null where there is nothing to show. */
export const lastBonus = createQuery({
  request: async (): Promise<Bonus | null> => {
    const { status, data } = await apiFetchInstance(
      API_URLS.rewardBonusDetails + queryOf(monthBack(1)),
      'GET',
    );
    if (NONE.includes(status)) return null;
    if (status !== 200 && status !== 201)
      throw new Error(`Response ${status} in getRewardBonusDetails in BalanceAndOffers`);
    return { bonusPoints: numberAt('bonusPoints', data), status: stringAt('status', data) };
  },
});
