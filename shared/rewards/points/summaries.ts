import { recordValidator } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { isUnanswered } from '../../../core/errors/isUnanswered';
import { booleanAt, numberAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { memoize } from '../../../core/helpers/memoize';
import { type MonthSpan, monthBack } from '../../../core/helpers/monthsBack';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { createQuery } from '../../../core/requests/createQuery';
import { pointsBalance } from './pointsBalance';

const fetchSummary = (url: string) => new APIService(url, { validator: recordValidator }).sendRequest();
const queryOf = ({ month, year }: MonthSpan) => `/?month=${month}&year=${year}`;

/** Query for the reward points that the customer has earned in a month. */
export const monthSummary = memoize((span: MonthSpan) =>
  createQuery({ request: () => fetchSummary(API_URLS.rewardPointsSummary + queryOf(span)) }),
);

const fetchRange = (range: 'CURRENT' | 'PREVIOUS') =>
  fetchSummary(`${API_URLS.categoryWiseRewards}?range=${range}`);

/**
 * Query for the reward points of the current and the previous month by spending category. Only used for customers whose
 * 5X bonus depends on the amount spent in each category. `previous` is undefined if the backend has refused the request
 * for the previous month.
 */
export const rangeSummaries = createQuery({
  request: async () => {
    const [current, previous] = await Promise.all([
      fetchRange('CURRENT'),
      fetchRange('PREVIOUS').catch((error) => {
        if (isUnanswered(error) || isSessionExpired(error)) throw error;
        sendErrorToFirebase(error);
        return undefined;
      }),
    ]);
    return { current, previous };
  },
  onData({ previous }): void {
    // Fetches both months again on the next visit.
    if (!previous) rangeSummaries.invalidate();
  },
});

/** Returns all queries that have to be refetched if the customer's reward points change. */
export const pointsQueries = () => [pointsBalance, rangeSummaries, monthSummary(monthBack(0))];

/** Invalidates the cached reward points. Call this function if points may have been spent or earned. */
export function invalidatePoints(): void {
  for (const query of pointsQueries()) query.invalidate();
}

/** Reward points that the customer has earned in one spending category in a month. */
export interface CategoryPointDetail {
  category?: string;
  iconLink?: string;
  rewardPoints?: number;
  /** Part of `rewardPoints` that counts for the 5X bonus. */
  actualPoints?: number;
  /**
   * Amount that the customer has spent in the category, in rupees. Negative if the refunds are higher than the
   * purchases.
   */
  totalTxnAmount: number;
  /** Amount in rupees that the customer must spend in the category to earn the 5X bonus. */
  minimumThresholdAmount: number;
  milestoneAchieved: boolean;
  /** Maximum number of reward points in the category. 0 if there is no maximum. */
  maximumCappingPoints: number;
}

/** Parses the spending categories of a month. The backend sends the customer's top category first. */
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

/** HTTP statuses with which the backend says that the customer got no bonus. */
const NONE: readonly number[] = [204, 226];

/** Query for last month's bonus points. The data is null if the customer got no bonus. */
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
