import { recordValidator } from '../../../core/errors/basicValidators';
import { booleanAt, numberAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { memoize } from '../../../core/helpers/memoize';
import { type MonthSpan, monthBack } from '../../../core/helpers/monthsBack';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { createQuery } from '../../../core/requests/createQuery';
import { pointsBalance } from './pointsBalance';

const fetchSummary = (url: string) => new APIService(url, { validator: recordValidator }).sendRequest();
const queryOf = ({ month, year }: MonthSpan) => `/?month=${month}&year=${year}`;

/** Query for the reward points that the customer earned in a month. */
export const monthSummary = memoize((span: MonthSpan) =>
  createQuery({ request: () => fetchSummary(API_URLS.rewardPointsSummary + queryOf(span)) }),
);

/**
 * Query for the reward points of the current and the previous period, for customers who earn five times the points in
 * some categories.
 */
export const rangeSummaries = createQuery({
  request: async () => {
    const [current, previous] = await Promise.all(
      ['CURRENT', 'PREVIOUS'].map((range) => fetchSummary(`${API_URLS.categoryWiseRewards}?range=${range}`)),
    );
    return { current, previous };
  },
});

/** Returns all queries that contain the number of reward points. */
export const pointsQueries = () => [pointsBalance, rangeSummaries, monthSummary(monthBack(0))];

/** Invalidates all reward points after points were spent, or may have been. */
export function invalidatePoints(): void {
  for (const query of pointsQueries()) query.invalidate();
}

/** Reward points of a spend category in a month. */
export interface CategoryPointDetail {
  category?: string;
  iconLink?: string;
  rewardPoints?: number;
  /** Points that can be multiplied by five. */
  actualPoints?: number;
  /** Total amount of purchases in rupees. Negative if refunds exceed the purchases. */
  totalTxnAmount: number;
  /** Minimum amount that the customer must spend in the category to earn the points. */
  minimumThresholdAmount: number;
  milestoneAchieved: boolean;
  /** Maximum points for the category. 0 if there is no maximum. */
  maximumCappingPoints: number;
}

/** Returns the categories in a summary, in the backend's order, which is their rank. */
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

/** Status codes that mean "no bonus". */
const NONE: readonly number[] = [204, 226];

/** Query for last month's bonus. Null if there is none. */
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
